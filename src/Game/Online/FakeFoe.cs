using Lanternfall.Game.Chart;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Online;

/// <summary>An opponent whose play was recorded.</summary>
public class FakeFoe : BaseUser
{
    public string id = "";

    /// <summary>The part of the notes that it hits.</summary>
    public float touchAccuracy;
    public GameDifficulty difficulty;
    public int character;
    public NoteMilestone[] noteMilestones = [];
    public RecordingNote[] recordingNotes = [];

    public FakeFoe() => name = "Fake Foe";

    public override string Id => id;
    public override string Type => Foe;
}
