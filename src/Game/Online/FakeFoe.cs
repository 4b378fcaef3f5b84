using Lanternfall.Engine.Scenes;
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

/// <summary>The computer, to train with.</summary>
public sealed class TrainerFoe : FakeFoe
{
    internal const string Name = "Trainer";

    /// <summary>The later the week, the more it slips. It is kindest on easy.</summary>
    /// <param name="isSwapCharacter">The player sings the opponent's part.</param>
    public static TrainerFoe Create(Song song, GameDifficulty difficulty, bool isSwapCharacter)
    {
        float form = 0.7f + 0.3f * World.Current.Random.NextSingle();
        float stumbles = Math.Clamp(song.week * 0.01f, 0.01f, 0.3f);
        float kindness = difficulty switch
        {
            GameDifficulty.easy => 0.2f,
            GameDifficulty.hard => -0.1f,
            _ => 0,
        };
        return new TrainerFoe
        {
            name = Name,
            difficulty = difficulty,
            character = isSwapCharacter ? 0 : 1,
            touchAccuracy = form - stumbles - kindness,
        };
    }
}
