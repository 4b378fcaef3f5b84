namespace Lanternfall.Game.Songs;

/// <summary>What the player prefers. Rising notes have modes of their own.</summary>
public enum NoteDirection
{
    UP_TO_DOWN = 0,
    DOWN_TO_UP = 1,
}
