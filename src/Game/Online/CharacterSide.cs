namespace Lanternfall.Game.Online;

/// <summary>Which of a song's two parts somebody sings.</summary>
public enum CharacterSide
{
    Boyfriend = 0,
    Opponent = 1,
}
