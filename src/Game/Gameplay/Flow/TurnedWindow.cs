using Lanternfall.Engine;
using Lanternfall.Engine.Platform;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.WordGame;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// A scene keeps its shape. When the player turns the window in mid-song, the song pauses, and is counted in again in a new
/// scene: with the same notes on their way, as if nothing had happened. Where others play along, it goes on as it is.
/// </summary>
internal sealed class TurnedWindow(GameController game)
{
    private static readonly string[] Scenes =
    [
        SceneController.SCENE_GAME,
        SceneController.SCENE_GAME_NOTE_UP,
        SceneController.SCENE_CLOUD_GAME,
        SceneController.SCENE_GAME_CHALLENGE,
        SceneController.SCENE_GAME_CHALLENGE_NOTE_UP,
        SceneController.SCENE_GAME_TWO_BRAWLER,
        SceneController.SCENE_GAME_BATTLE,
        SceneController.SCENE_GAME_SHOTTING_GAME,
        SceneController.SCENE_GAME_CHALLENGE_SHOOTING_GAME,
    ];

    /// <summary>Whoever drags the window's edge may turn it back at once.</summary>
    private const float SecondsToTurnBack = 0.5f;

    /// <summary>On its way from one scene to the next.</summary>
    private static SongSoFar? moving;

    static TurnedWindow() => ProcessState.OnReset(() => moving = null);

    private float turnedFor;

    /// <summary>None for a song that began in this scene.</summary>
    public SongSoFar? Before { get; private set; }

    private Screen Screen => game.World.Screen;

    private bool IsTurned =>
        Screen.WindowOrientation != Screen.Orientation
        && Scenes.Contains(game.World.Scenes.Active.Name)
        && game.Loading.IsDone
        && game.NoteClock.IsRunning
        // The word that the player looks for would be gone.
        && TextGameController.ins is not { IsOpen: true };

    public void Arrive()
    {
        if (moving?.Game?.songID == game.songID)
            Before = moving;
        moving = null;
        if (Before is { Game: { } before })
            game.TakeOver(before);
    }

    /// <summary>To be called in each frame of a running song.</summary>
    public void Watch(float frameTime)
    {
        turnedFor = IsTurned ? turnedFor + frameTime : 0;
        if (turnedFor > SecondsToTurnBack && game.gameUI is { pauseScreen: { } screen } hud)
            hud.OnPauseButtonClick(screen);
    }

    /// <param name="from">In which state the song has to be.</param>
    /// <returns>Whether the song goes on elsewhere.</returns>
    public bool Follow(GameState from)
    {
        if (!IsTurned || game.gameState != from)
            return false;
        game.Jumps.LetJudgedNotesGo();
        game.StageChoice.ChooseAgain();
        moving = new(
            game,
            game.musicController!.GetCurrentTimePlay(),
            game.Clock.RealTime,
            IsLost: from == GameState.GAME_OVER,
            game.Spawner.FindWaiting()
        );
        // The player has paid for it.
        ActiveBoosts.luckyStar |=
            LuckyItemManager.ins?.IsWaiting(LuckyItemType.LuckyStarItemBoost) == true;
        game.Leave();
        SceneLoading.Instance.StartLoading();
        game.World.Scenes.LoadInBackground(game.World.Scenes.Active.Name);
        return true;
    }

    /// <summary>To be called when the new scene has begun to count.</summary>
    public void Restore()
    {
        if (Before is not { Game: { } before })
            return;
        // The stage has just caught up with the song: what was said in it stays said.
        game.mapData!.DisableAllInGameTextAnimation();
        ChatOverlayManager.ClearAllChats();
        game.PlayRecord = before.PlayRecord;
        game.Score.GoOn(before.Score);
        game.RankingPoints.GoOn(before.RankingPoints);
        game.healthBar!.SetPlayerHealth(before.healthBar!.currentHealth);
        game.musicController!.GoOn(before.musicController!);
        if (before.skillContainer is { } skills)
            game.skillContainer?.GoOn(skills);
    }

    /// <summary>Counts the song in where it was.</summary>
    /// <returns>False for a song that begins here.</returns>
    public bool GoOn()
    {
        if (Before is not { Game: { } before } song)
            return false;
        // It would keep all of its scene.
        Before = song with
        {
            Game = null,
        };
        // The hit line has to be in its place when the notes move on.
        game.gameUI!.EndAnimation();
        game.NoteClock.GoOn(before.NoteClock);
        game.Travel.Carry();
        game.Spawner.GoOn(before.Spawner, song.Waiting);
        game.GenerateNextNotes(mirror: false);
        if (song.IsLost)
            game.Jumps.GoBack();
        else
            game.Countdown.Start(
                isResume: true,
                passed: game.IsCountedInWithOthers ? game.Clock.RealTime - song.LeftAt : 0
            );
        return true;
    }
}

/// <param name="Game">As it was left; none any more when the song goes on.</param>
/// <param name="Time">In the music.</param>
/// <param name="LeftAt">On the clock's real time.</param>
/// <param name="IsLost">The player was revived.</param>
/// <param name="Waiting">The notes on their way.</param>
internal sealed record SongSoFar(
    GameController? Game,
    float Time,
    double LeftAt,
    bool IsLost,
    IReadOnlyList<WaitingNote> Waiting
);
