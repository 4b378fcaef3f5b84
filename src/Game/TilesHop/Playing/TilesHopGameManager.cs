using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Hud;

namespace Lanternfall.Game.TilesHop;

/// <summary>Begins a run, lets the ball go with the music, and judges its landings.</summary>
public sealed class TilesHopGameManager : Component
{
    public Player player = null!;
    public LevelGenerator levelGenerator = null!;
    public Pool roundRingPool = null!;
    public HopRoad road = null!;
    public GameUI hud = null!;
    public TilesHopGameController gameController = null!;

    private Routine? start;

    static TilesHopGameManager() => ProcessState.OnReset(() => ins = null);

    /// <summary>The one of the scene that was opened last.</summary>
    public static TilesHopGameManager? ins { get; private set; }

    public GameTheme gameTheme => GameTheme.Instance;

    /// <summary>Puts the ball before a new row of platforms.</summary>
    public void InitGame()
    {
        start?.Stop();
        levelGenerator.Init();
        player.Reset();
    }

    /// <summary>The ball sets out as soon as the song has come to its start.</summary>
    public void StartGame()
    {
        start?.Stop();
        start = StartRoutine(SetOut());
    }

    /// <summary>The ball has landed.</summary>
    /// <param name="distance">From the middle of the platform.</param>
    public void AddScore(float distance)
    {
        var ring = roundRingPool.GetItem();
        ring.Get<RoundRingEffect>()!.Init(roundRingPool, gameTheme.currentGameColor);
        var landed = levelGenerator.GetSpecificPlatform(0);
        ring.Transform.Position = landed.Transform.Position;
        ring.Get<Depth>()!.along = landed.Along;
        gameController.PlaceWords(landed);
        var judgement = Judge(distance);
        int bonus = gameController.Score.BonusFor(judgement);
        gameController.updateScore(gameController.Score.Points + bonus);
        gameController.PlayBoxTouchedEffectTextByState(judgement);
    }

    /// <summary>How much of the song has gone by.</summary>
    public void ShowProgress()
    {
        hud.UpdateProgressStar(SongProgress.Part);
        hud.UpdateStarUI(gameController.musicController!.GetGameStarByNotePass(0));
    }

    public static JudgementState Judge(float distance) =>
        distance switch
        {
            <= HopLevelTuning.PerfectDistance => JudgementState.PERFECT,
            <= HopLevelTuning.GoodDistance => JudgementState.GOOD,
            <= HopLevelTuning.CoolDistance => JudgementState.COOL,
            _ => JudgementState.BAD,
        };

    protected override void OnWake() => ins = this;

    private IEnumerator SetOut()
    {
        var clock = gameController.musicController!;
        clock.PlayMusic();
        yield return Wait.Until(() => clock.GetCurrentTimePlay() > clock.currentSong.startTime);
        player.StartMoving();
    }
}
