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

public enum AudioTrack
{
    INST,
    PLAYER,
    OPPONENT,
}

public sealed class CharacterFile;

public sealed class EditorSubState;

public sealed class EditorSound;

public sealed class EditorSong;

/// <summary>A note on the grid.</summary>
public sealed class EditorNote;

/// <summary>A note as it is pushed and removed.</summary>
public sealed class EditorNoteData;
