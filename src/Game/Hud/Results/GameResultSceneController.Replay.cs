using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>The same song again. Its scene loads behind the result and waits there until the player has decided all.</summary>
public partial class GameResultSceneController
{
    private const float TurnTime = 1;

    /// <summary>Offers of a boost after a loss. Whatever the player answers, they end with <see cref="AllowActiveScene"/>.</summary>
    public GameObject? itemBoostUseAutoPopup;

    /// <inheritdoc cref="itemBoostUseAutoPopup"/>
    public GameObject? itemGhostTappingBoostUseAutoPopup;

    /// <inheritdoc cref="itemBoostUseAutoPopup"/>
    public GameObject? itemLuckyStarBoostUseAutoPopup;

    /// <summary>A replay was asked for; there is no other one.</summary>
    public bool isReplayPress;

    private SceneLoad? pendingSceneLoad;
    private string nextSceneName = "";

    /// <summary>Once a scene.</summary>
    public virtual void StartLoadNextLevel()
    {
        if (pendingSceneLoad != null)
            return;
        nextSceneName = SongScenes.Game;
        pendingSceneLoad = World.Scenes.LoadInBackground(nextSceneName, allowActivation: false);
    }

    /// <summary>Enters the scene that <see cref="StartLoadNextLevel"/> holds back.</summary>
    public void ReplayLevel() =>
        StartRoutine(PresentPlay.ins?.Repeat() != null ? Replay() : GoHome());

    public void NextLevelCorFinish()
    {
        bool isWin = DataTransaction.Instance.IsWin();
        DebugLog.Log($"NextLevelCorFinish :: isWin = {isWin} -- isReplayPress = {isReplayPress}");
        if (!isWin && isReplayPress && FindUnusedBoosts() is { Count: > 0 } boosts)
        {
            SceneLoading.Instance.EndLoading();
            SceneLoadingIcon.Instance.EndLoading();
            ShowBoostItemAutoUse(boosts[World.Random.Next(boosts.Count)]);
        }
        else
            AllowActiveScene();
    }

    public void ShowBoostItemAutoUse(BoostItemKind kind)
    {
        var offer = kind switch
        {
            BoostItemKind.Health => itemBoostUseAutoPopup,
            BoostItemKind.GhostTap => itemGhostTappingBoostUseAutoPopup,
            BoostItemKind.LuckyStar => itemLuckyStarBoostUseAutoPopup,
            _ => null,
        };
        offer?.SetActive(true);
    }

    public override void AllowActiveScene()
    {
        LevelController.ins?.SharedSong.ReadChartAgain();
        if (pendingSceneLoad == null)
            base.AllowActiveScene();
        else if (PresentPlay.ins?.Traits.IsLandscape == true)
        {
            SetScreenOrientation(nextSceneName);
            SceneLoading.Instance.StartLoading();
            StartRoutine(CoroutineUtils.WaitAndCall(TurnTime, Activate));
        }
        else
            Activate();
    }

    /// <summary>An offer lies on an open screen, but the song has to begin behind the overlay.</summary>
    internal void GoOnAfterOffer() => StartRoutine(CoverAndGoOn());

    private IEnumerator CoverAndGoOn()
    {
        yield return CoverScene();
        AllowActiveScene();
    }

    private void Activate() => pendingSceneLoad!.AllowActivation = true;

    private IEnumerator Replay()
    {
        SceneLoading.Instance.StartLoading();
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        AudioManager2.Instance.StopBGM();
        AdsManager.GoOnAfterAd(NextLevelCorFinish);
    }

    private static List<BoostItemKind> FindUnusedBoosts()
    {
        List<BoostItemKind> kinds = [BoostItemKind.Health];
        if (PresentPlay.ins?.PlayedTraits.HasGhostTaps == true)
            kinds.Add(BoostItemKind.GhostTap);
        if (PresentPlay.ins?.HasLuckyStars == true)
            kinds.Add(BoostItemKind.LuckyStar);
        return kinds.FindAll(kind => !ActiveBoosts.IsUsed(kind));
    }
}
