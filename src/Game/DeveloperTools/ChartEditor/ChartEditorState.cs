using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using SkiaSharp;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>
/// The state of a chart editor. It knows its controls, counts what can be undone and keeps the time.
/// </summary>
[Promised]
public sealed partial class ChartEditorState : EditorState
{
    public const int GRID_COLUMNS_PER_PLAYER = 4;
    public const int GRID_PLAYERS = 2;
    public const float GRID_SIZE = 40;
    public const bool SHOW_EVENT_COLUMN = true;
    private const int SecondsAMinute = 60;

    public static readonly IReadOnlyList<Key> keysArray =
    [
        Key.Alpha1,
        Key.Alpha2,
        Key.Alpha3,
        Key.Alpha4,
        Key.Alpha5,
        Key.Alpha6,
        Key.Alpha7,
        Key.Alpha8,
    ];

    public static readonly IReadOnlyList<IReadOnlyList<string>> defaultEvents = EditorEvents.All;

    /// <summary>Into how many parts of a bar the grid can be cut.</summary>
    public List<int> quantizations = [4, 8, 12, 16, 20, 24, 32, 48, 64, 96, 192];

    /// <summary>One for each of <see cref="quantizations"/>.</summary>
    public List<SKColor> quantColors =
    [
        new(223, 0, 0),
        new(64, 64, 207),
        new(175, 0, 175),
        new(255, 175, 0),
        new(255, 255, 255),
        new(255, 160, 255),
        new(255, 96, 48),
        new(0, 207, 207),
        new(0, 207, 0),
        new(159, 159, 159),
        new(63, 63, 63),
    ];
    public int intervalMinutes = 2;

    private readonly List<UndoStruct> undoActions = [];

    public int CurQuant { get; set; } = 16;
    public EditorTheme theme { get; private set; } = EditorTheme.DEFAULT;

    /// <summary>What was done, and can be done again after it was undone.</summary>
    public IReadOnlyList<UndoStruct> UndoActions => undoActions;

    /// <summary>How many of them are done.</summary>
    public int undoCursor { get; private set; }
    public float playbackRate { get; private set; } = 1;

    /// <summary>Seconds since the last interval ended.</summary>
    public float intervalTimer { get; private set; }
    public bool songComplete { get; private set; }
    public List<EditorNote> selectedNotes { get; } = [];
    public SpriteRenderer? editorSprite { get; private set; }

    public void Create()
    {
        editorSprite = Get<SpriteRenderer>();
        BindControls();
    }

    public void UpdateChartEditorState(float elapsed)
    {
        intervalTimer += elapsed;
        if (intervalTimer >= intervalMinutes * SecondsAMinute)
            intervalTimer = 0;
    }

    /// <summary>What was undone before cannot be done again after it.</summary>
    public void AddUndoAction(UndoAction action, object? data)
    {
        undoActions.RemoveRange(undoCursor, undoActions.Count - undoCursor);
        undoActions.Add(new(action, data));
        undoCursor++;
    }

    public void Undo()
    {
        if (undoCursor >= 1)
            undoCursor--;
    }

    public void Redo()
    {
        if (undoCursor < undoActions.Count)
            undoCursor++;
    }

    public void ShowOutput(string text, bool isError) =>
        Log.Info((isError ? "Error: " : "Info: ") + text);

    /// <param name="rate">How fast the game runs; none leaves it as it is.</param>
    public void SetPitch(float? rate = null)
    {
        if (rate is { } wanted)
            Clock.TimeScale = playbackRate = wanted;
    }

    public void OnSongComplete() => songComplete = true;

    public void ResetSelectedNotes() => selectedNotes.Clear();

    protected override void OnFirstFrame() => Create();

    protected override void OnFrame() => UpdateChartEditorState(Clock.FrameTime);
}
