using Lanternfall.Engine;
using Lanternfall.Engine.Platform;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// A scene keeps its shape, and no song is interrupted for another one. But when it is counted in again, it goes on in a new
/// scene if the player has turned the window meanwhile.
/// </summary>
internal sealed class TurnedWindow(GameController game)
{
    private static readonly string[] Scenes =
    [
        SceneController.SCENE_GAME,
        SceneController.SCENE_GAME_NOTE_UP,
        SceneController.SCENE_CLOUD_GAME,
    ];

    /// <summary>On its way from one scene to the next.</summary>
    private static SongSoFar? moving;

    static TurnedWindow() => ProcessState.OnReset(() => moving = null);

    /// <summary>None for a song that began in this scene.</summary>
    public SongSoFar? Before { get; private set; }

    private Screen Screen => game.World.Screen;

    private bool IsTurned =>
        Screen.WindowOrientation != Screen.Orientation
        && Scenes.Contains(game.World.Scenes.Active.Name)
        && game.Loading.IsDone;

    public void Arrive()
    {
        Before = moving?.Record.songId == game.songID ? moving : null;
        moving = null;
    }

    /// <param name="from">In which state the song has to be.</param>
    /// <returns>Whether the song goes on elsewhere.</returns>
    public bool Follow(GameState from)
    {
        if (!IsTurned || game.gameState != from || !game.NoteClock.IsRunning)
            return false;
        float time = game.musicController!.GetCurrentTimePlay();
        var ranking = game.RankingPoints.Counted;
        moving = new(
            time,
            game.PlayRecord,
            game.Score.Combo,
            game.Score.Passed,
            game.healthBar!.currentHealth,
            (ranking.notesSpawned, ranking.maxCombo)
        );
        game.Leave();
        SceneLoading.Instance.StartLoading();
        game.World.Scenes.LoadInBackground(SongScenes.Game);
        return true;
    }

    /// <summary>The player would not wait for it.</summary>
    public static void GiveUp() => moving = null;

    /// <summary>To be called when the new scene has begun to count.</summary>
    public void Restore()
    {
        if (Before is not { } before)
            return;
        game.PlayRecord = before.Record;
        game.Score.GoOn(before.Combo, before.Passed);
        var ranking = game.RankingPoints.Counted;
        (ranking.notesSpawned, ranking.maxCombo) = before.Ranking;
        game.healthBar!.SetPlayerHealth(before.Health);
        game.Health.Protect(before.Time);
    }
}

/// <param name="Time">In the music.</param>
/// <param name="Ranking">The notes that came, and the longest run of hits.</param>
internal sealed record SongSoFar(
    float Time,
    GamePlayRecord Record,
    int Combo,
    int Passed,
    float Health,
    (int Notes, int Combo) Ranking
);
