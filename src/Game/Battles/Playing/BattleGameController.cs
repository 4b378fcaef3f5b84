using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>
/// Song against song: the player sings one part, a foe the other. What both hit and miss moves one health, and whoever has
/// more of it at the end has won. Nobody can lose before, nobody can pause, and leaving costs crowns.
/// </summary>
public sealed partial class BattleGameController : GameController
{
    public TapScoreCenterController tapScoreCenterController = null!;
    public TimerController timerController = null!;
    internal EmojiCollectionController foeEmojiController = null!;
    internal EmojiCollectionController playerEmojiController = null!;

    internal FoeGamePlay foeGamePlay = null!;
    internal BattleStatistics battleStatistics = null!;
    private SongDetail songDetail = null!;

    private static BattleGameConfiguration Battle => BattleGameConfiguration.Instance;

    /// <summary>None while online mode is off: then nothing is won or lost but the battle itself.</summary>
    private static IApplicationServer? Server => ApplicationMonoServer.Instance?.Server;

    private static IMatchMakingService? MatchMaking => Server?.MatchMaking;

    /// <summary>Somebody plays on another device.</summary>
    private static bool IsLive => Battle.Foe is FoundMatchInfo;

    internal override bool HasLooseNotes => false;

    /// <summary>Over what the players tell each other with their faces.</summary>
    internal override float WordsWhenWide => 0.26f;

    public override void OnMapDataLoaded()
    {
        songDetail = musicController!.GetSongDetail(
            Spawner.IsOnOtherSide,
            Travel.Speed,
            mapData!.noteMappingData,
            Spawner.Spacing.minTimeBetweenTwoNote,
            Spawner.Spacing.minTimeBetweenTwoSpecialNote
        );
        Log.Info(
            $"SONG DETAIL: {songDetail.TotalPlayerNotes}, {songDetail.TotalPlayerUncombinedNotes}, "
                + $"{songDetail.TotalFoeNotes}, {songDetail.TotalFoeUncombinedNotes}, box speed: {Travel.Speed}"
        );
        BattleScore.TotalNotes = songDetail.TotalPlayerNotes;
        BattleScore.TotalUncombinedNotes = songDetail.TotalPlayerUncombinedNotes;
        foeGamePlay.TotalNotes = songDetail.TotalFoeNotes;
        foeGamePlay.TotalUncombinedNotes = songDetail.TotalFoeUncombinedNotes;
        UpdateHealthBar();
        gameUI!.UpdateScoreInfo();
        foreach (var icon in new[] { healthBar!.myIcon!, healthBar.opIcon! })
            musicController.Add(icon.GameObject);
        MatchMaking?.SendReadyToStartGame(Battle.Room.gameId, Battle.Player.playerId);
    }

    /// <summary>He counts it in at once when one of the two comes back.</summary>
    internal override bool IsCountedInWithOthers => IsLive;

    /// <summary>Both sides have sung a part of the song already.</summary>
    internal override void TakeOver(GameController before)
    {
        var battle = (BattleGameController)before;
        (foeGamePlay, battleStatistics) = (battle.foeGamePlay, battle.battleStatistics);
        BattleScore = battle.BattleScore;
        BattleScore.GoOnIn(this);
        missedNoteIds.UnionWith(battle.missedNoteIds);
        crownsAtStart = battle.crownsAtStart;
        isFoesTimeUp = battle.isFoesTimeUp;
        if (IsLive)
            foePauseTimer!.GoOn(battle.foePauseTimer!);
    }

    /// <summary>Both sing at the speed of the song, whatever the player likes elsewhere.</summary>
    public override float GetStartSpeed() => Travel.SpeedOfSong;

    /// <summary>Where one side of the song has nothing to sing, both sing the same.</summary>
    public override void GenerateNextNotes(bool mirror) =>
        base.GenerateNextNotes(songDetail.GenerateSameNote);

    internal override void PrepareBox(BoxBase box) => box.isBattleBox = true;

    /// <summary>A bar that the player or the stage brings shows the shares too.</summary>
    public override void ReplaceHealthBar(GameObject bar)
    {
        bar.BecomeBattleBar((BattleHealthBar)healthBar!);
        base.ReplaceHealthBar(bar);
    }

    protected override void OnFirstFrame()
    {
        // Whoever comes here without a foe finds one to train with.
        if (Battle.Foe is not (FakeFoe or FoundMatchInfo))
            Battle.Foe = MakeTrainer();
        Battle.Player.RefreshFavoriteCharacter();
        DebugLog.Log("Favorite character: " + Battle.Player.favoriteCharacter);
        playerEmojiController.GameObject.SetActive(!Battle.IsTrainingMatch);
        foeGamePlay = Battle.Foe switch
        {
            FoundMatchInfo live => new LiveFoeGamePlay(live),
            var recorded => new FakeFoeGamePlay((FakeFoe)recorded),
        };
        battleStatistics = new BattleStatistics(foeGamePlay, BattleScore);
        if (IsLive)
            SubscribeMatchEvents();
        base.OnFirstFrame();
        AdsManager.ins?.hideBannerView(force: true);
        AlphaLoading.Instance.EndLoading();
        if (IsLive)
            SendCharacterInfo();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        OnUpdateScoreFromCloud();
        StopWaitingForFoe();
        if (battleStatistics.PickFoeEmoji() is not NoEmojiReaction and var reaction)
            foeEmojiController.ShowEmoji(reaction.emojiName);
    }

    private static TrainerFoe MakeTrainer()
    {
        var play = PresentPlay.ins;
        return TrainerFoe.Create(
            play?.Song ?? new Song(),
            play?.Difficulty ?? GameDifficulty.normal,
            play?.IsSwapped == true
        );
    }

    private OneShotTimer AddTimer(float seconds, TimeOutHandler onTimeOut)
    {
        var timer = new OneShotTimer(seconds);
        timer.onTimeOut += onTimeOut;
        timerController.AddTimer(timer);
        return timer;
    }
}
