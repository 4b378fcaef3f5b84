/*
 * Remembers when a banner was tapped during a song and, on the player's return, holds the song
 * behind a popup that tells how long he was away. SetTimeClickBanner stores the time in
 * LocalProgressStore; CheckAndShowPopupAfterClickBanner, which AdsManager queues on resume, uses
 * it up and hands the seconds to Welcome. The stored text is the only link between the two, and an
 * empty one means that there is nothing to tell. Once a long absence has been rewarded,
 * isGetReward keeps further popups away until the active scene changes.
 */
using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>A player who follows a banner out of a song, and stays away for a while, comes back to a lucky item.</summary>
public sealed class AdBannerRewardController : Singleton<AdBannerRewardController>
{
    /// <summary>Once a scene.</summary>
    private bool isGetReward;

    private static GameController? Game => GameStatic.Game;

    private bool CanBeRewarded =>
        SceneController.IsSceneCanGetRewardFromBannerAd(World.Scenes.Active.Name);

    /// <summary>The player taps a banner.</summary>
    public void SetTimeClickBanner()
    {
        bool isInSong =
            CanBeRewarded && Game is { } game && (game.isPlaying() || game.isPreparing());
        // Written and parsed in the invariant culture, so the device's language doesn't matter. A
        // tap outside a song wipes an older time.
        LocalProgressStore.SetLastTimeOutGame(
            isInSong ? GameTimeUtils.Now.ToString("G", CultureInfo.InvariantCulture) : ""
        );
    }

    /// <summary>The player is back.</summary>
    public void CheckAndShowPopupAfterClickBanner()
    {
        var left = LocalProgressStore.GetLastTimeOutGame();
        bool isNew =
            LocalProgressStore.GetNumberTimePlayGame()
            < GameConfig.NUMBER_TIME_PLAY_GAME_TO_SHOW_BANNER_REWARD;
        if (left == "" || isNew || !CanBeRewarded)
            return;
        // Cleared before anything is shown, so one tap is answered at most once, even if its text
        // can't be parsed.
        LocalProgressStore.SetLastTimeOutGame("");
        if (!isGetReward && DateTime.TryParse(left, CultureInfo.InvariantCulture, out var time))
            Welcome((int)(GameTimeUtils.Now - time).TotalSeconds);
    }

    protected override void Init() => World.Scenes.ActiveChanged += Forget;

    protected override void OnDestroyed() => World.Scenes.ActiveChanged -= Forget;

    private void Forget(Scene scene) => isGetReward = false;

    private void Welcome(int seconds)
    {
        // Reaching the limit exactly already counts as long.
        bool isLong = seconds >= GameConfig.TIME_OUT_GAME_AFTER_CLICK_BANNER;
        isGetReward = isLong;
        // Null if no song runs or it can't be held now: the popup still comes, but GoOn then only
        // hides it.
        var game = Game is { Flow.CanBeHeld: true } running ? running : null;
        if (game != null)
        {
            game.PauseGame();
            Clock.TimeScale = 0;
        }
        var message = isLong
            ? "\nYou are out game {0}\nYou are received a lucky star item!".Translated()
            : "\nYou are out game {0}\n".Translated();
        var time =
            $"<color=#ff0000>{seconds}/{GameConfig.TIME_OUT_GAME_AFTER_CLICK_BANNER}s</color>";
        CommonPopup.ins.Show(
            "PAUSE TIME".Translated(),
            string.Format(message, time),
            "OK".Translated(),
            GoOn,
            close: false
        );

        void GoOn()
        {
            CommonPopup.ins.Hide();
            if (game == null)
                return;
            // Time has to run again before the song is told to go on.
            Clock.TimeScale = 1;
            if (isLong)
                game.Interruptions.GoOnWithReward();
            else
                game.ResumeGame();
        }
    }
}
