using Lanternfall.Driving;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

/// <summary>A song of the game on its own stage, played without a window.</summary>
public abstract class SongTest(DriverOptions? options = null) : IDisposable
{
    protected Driver Driver { get; } = new(options);

    protected static GameController Game => GameStatic.Game!;

    /// <summary>In seconds, as the player hears it.</summary>
    protected static float Music => Game.musicController!.GetCurrentTimePlay();

    public virtual void Dispose()
    {
        Driver.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Starts a song and waits until its notes set out. Goals pay nothing: what comes in is the song's.</summary>
    protected void Start(
        GameMode mode = GameMode.FreePlay,
        string song = "marrowbeat",
        GameDifficulty difficulty = GameDifficulty.normal
    ) => Start(new SongStart(mode, song) { Difficulty = difficulty });

    /// <inheritdoc cref="Start(GameMode, string, GameDifficulty)"/>
    protected void Start(SongStart start)
    {
        GameConfig.IS_REWARD_ACHIEVEMENT_ENABLED = 0;
        Driver.Play(start);
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 10);
    }

    /// <summary>For ways to play that a new player does not have yet: his first song is the lesson.</summary>
    protected void SkipLesson()
    {
        Driver.Frame();
        LocalProgressStore.isTutorialGame = false;
    }

    /// <summary>Puts a finger down where the camera of the notes sees this place.</summary>
    protected void Touch(long finger, float x, float y) =>
        Driver.World.Input.Touches.Begin(finger, Game.mainCamera.WorldToScreen(new(x, y)));

    /// <summary>Replaces the song's own notes by others of the player, 1.5 seconds apart.</summary>
    protected static void Write(params (int Lane, float Length)[] notes)
    {
        float first = Music + 3;
        Game.musicController!.levelData!.boxes =
        [
            .. notes.Select(
                (note, i) =>
                    new BoxBaseData
                    {
                        note_id = note.Lane,
                        length = note.Length,
                        start_time = first + i * 1.5f,
                        mustHitSection = true,
                    }
            ),
        ];
        Game.musicController.DebugSeekNoteToTime(Music);
    }

    protected static List<BoxBase> Notes() =>
        [
            .. new[] { false, true }
                .SelectMany(isLong => Game.NotePools.Of("", isLong).usedObjects)
                .Select(used => used.Get<BoxBase>()!),
        ];
}
