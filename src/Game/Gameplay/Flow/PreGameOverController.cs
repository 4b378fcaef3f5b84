using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Shows the player in slow motion what the song was lost by.</summary>
public partial class PreGameOverController : Component
{
    private static PreGameOverController? instance;

    public GameOverReason gameOverReason;

    /// <summary>The note that was missed.</summary>
    internal BoxBase? missNoteTarget;

    /// <summary>The harmful note that was touched.</summary>
    internal BoxBase? touchNoteTarget;

    /// <summary>The lane that was pressed without a note.</summary>
    internal int wrongTouchedLane;

    static PreGameOverController() => ProcessState.OnReset(() => instance = null);

    /// <summary>None in scenes that end without it.</summary>
    public static PreGameOverController? Instance => instance.OrNone();

    protected override void OnWake() => instance = this;
}
