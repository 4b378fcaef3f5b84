using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Duel;

/// <summary>
/// Two players on one screen. Each has lanes of his own, in one half of it, and every note of the song belongs to one of them.
/// Nobody can lose before the end: then the higher score wins.
/// </summary>
public sealed partial class TwoBrawlerGameController : GameController
{
    /// <summary>The two sit opposite each other, with the screen between them.</summary>
    public bool isFaceToFace;

    /// <summary>None in an upright window.</summary>
    internal SideBySide? aside;

    /// <summary>What the upper player reads stands on its head for the other one, or for the camera of the lower half.</summary>
    private bool IsUpperTurned => isFaceToFace || IsWide;

    /// <summary>Of both players; none until the song is loaded.</summary>
    internal DuelResultCalculator? duelGamePlay;

    /// <summary>The one at the lower edge of the screen plays the notes that are the player's in other ways to play.</summary>
    private static bool IsSelectPlayer1 => PresentPlay.ins?.Start.IsFirstLower == true;

    internal override bool HasLooseNotes => false;

    public override IEnumerator LoadMapData(Song song)
    {
        yield return base.LoadMapData(song);
        if (!Loading.IsDone)
            yield break;
        var chart = new DuelLevelSummary(musicController!.levelData!);
        var (first, second) = IsSelectPlayer1 ? ("1", "2") : ("2", "1");
        duelGamePlay ??= new DuelResultCalculator(
            new DuelPlayerState(
                "Player " + first,
                "P" + first,
                chart.playerNotes,
                chart.playerBoxes,
                mapData!.myPlayer?.icon,
                chart.playerScoreMultiplier
            )
            {
                worth = chart.playerWorth,
            },
            new DuelPlayerState(
                "Player " + second,
                "P" + second,
                chart.opponentNotes,
                chart.opponentBoxes,
                mapData.opPlayer?.icon,
                chart.opponentScoreMultiplier
            )
            {
                worth = chart.opponentWorth,
            }
        );
        Bar.UpdateScoreRatioText(chart.playerScoreMultiplier, chart.opponentScoreMultiplier);
        if (chart.playerScoreMultiplier != chart.opponentScoreMultiplier)
            DuelHud.AddRules(this);
        UpdateDuelBar();
        if (IsWide)
            yield break;
        ShowSinger(mapData!.myPlayer, isUpper: !IsSelectPlayer1);
        ShowSinger(mapData.opPlayer, isUpper: IsSelectPlayer1);
    }

    internal override void TakeOver(GameController before) =>
        duelGamePlay = ((TwoBrawlerGameController)before).duelGamePlay;

    /// <summary>The lanes are there from the start: nothing else is to be seen.</summary>
    public override IEnumerator SetupTapAreas()
    {
        yield return base.SetupTapAreas();
        foreach (var area in TapAreas.Both)
            area.Row!.GameObject.SetActive(true);
    }

    /// <summary>Two who want to play wait for no story.</summary>
    public override void PlayStartAnimations() => ClearStageAnimationLists();

    /// <summary>What a stage does to the one who hits or misses would be unfair to one of two.</summary>
    public override void OnMapDataLoaded()
    {
        Notes.EventHandler.ins?.Forget(EventItemType.TOUCHED_NOTE);
        Notes.EventHandler.ins?.Forget(EventItemType.MISS_NOTE);
    }

    /// <summary>Stages may have judgements of their own, which only their camera sees.</summary>
    public override void OnMapInstantiated(MapData stage) => stage.textScoreBonusEffect = null;

    /// <summary>The scores have its place.</summary>
    public override IEnumerator LoadCustomHealthBar(MapData stage)
    {
        yield return null;
    }

    public override void SetupCustomTimeBar() { }

    public override void OnStartAnimationFinished()
    {
        base.OnStartAnimationFinished();
        if (HasBanner)
            AdsManager.ins?.showBannerView(checkInGame: false);
        else
            AdsManager.ins?.hideBannerView(force: true);
    }

    public override void ResumeGame()
    {
        base.ResumeGame();
        AdsManager.ins?.hideBannerView(force: !HasBanner);
    }

    public override GamePlayRecord CreateGamePlayRecord(
        string songId,
        int week,
        string weekId,
        GameDifficulty difficulty
    ) =>
        new DuelGamePlayRecord
        {
            songId = songId,
            week = week,
            weekId = weekId,
            difficulty = difficulty,
        };

    private protected override SongOutcome MakeOutcome() => new DuelOutcome(this);

    protected override void ListenToKeys() => GameObject.Add(new DuelKeys { game = this });

    private static bool HasBanner => GameConfig.ENABLE_BANNER_IN_TWO_BRAWLER >= 1;

    private void ShowSinger(Character? singer, bool isUpper)
    {
        if (singer != null)
            DuelSinger.Add(GameObject, singer, isUpper, isTurned: isUpper && isFaceToFace);
    }
}
