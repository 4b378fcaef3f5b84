namespace Lanternfall.Game.DeveloperTools;

public enum UndoAction
{
    ADD_NOTE = 0,
    DELETE_NOTE = 1,
    MOVE_NOTE = 2,
    SELECT_NOTE = 3,
}

/// <param name="Data">What the action was done to.</param>
public readonly record struct UndoStruct(UndoAction Action, object? Data);

public enum EditorTheme
{
    LIGHT,
    DARK,
    DEFAULT,
    CLASSIC,
}

[Promised]
public enum AudioTrack
{
    INST,
    PLAYER,
    OPPONENT,
}

public sealed class CharacterFile;

/// <summary>A note on the grid.</summary>
public sealed class EditorNote;
