/*
 * Chooses the ways on from a result and carries out the presses on them. ShowButtons goes by the
 * WayOn of the mode, and a next song that is locked puts the unlock buttons in place of the plain
 * one. Home and next are handed to the scene. Both kinds of replay end in Replay, which starts the
 * song again behind the loading icon.
 */
using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>The ways on.</summary>
public partial class GameResultPopup
{
    /// <summary>
    /// A field may stay null where there is no such button; the code here then skips it.
    /// </summary>
    public GameObject? btnHome;
    public GameObject? btnNext;
    public GameObject? btnReplay;
    public GameObject? btnReplayPractice;

    /// <summary>Take an advert, or coins, for a song that is locked.</summary>
    public GameObject? btnUnlockAndNext;

    /// <inheritdoc cref="btnUnlockAndNext"/>
    public GameObject? btnUnlockAndReplay;

    /// <inheritdoc cref="btnUnlockAndNext"/>
    public GameObject? btnUnlockByCoinAndNext;
    public Label? txtNumAdsRemainCurrentSong;
    public Label? txtNumAdsRemainNextSong;
    public Label? txtNumCoinNeedNextSong;

    public virtual void ShowButtons()
    {
        bool isWin = Last.IsWin();
        // The last branch below takes the remaining kind of WayOn: a win shows only next, a loss
        // only home and replay.
        var mode = Level.Play.Traits;
        // Has to come first: the branches only switch on what they offer, so unlock buttons from
        // an earlier call would stay.
        HideUnlocking();
        if (mode.WayOn == WayOn.AfterWin)
            ShowFreePlayButtons(isWin);
        else if (mode.WayOn == WayOn.Always)
            ShowWays(home: true, replay: true, next: !OfferNextSong());
        else if (mode.WayOn == WayOn.Never)
            ShowWays(home: true, replay: true, next: false);
        else
            ShowWays(home: !isWin, replay: !isWin, next: isWin);
        btnReplayPractice?.SetActive(
            !isWin && mode.LeadsToPractice && GameConfig.PRACTICE_MODE_ENABLE >= 1
        );
    }

    public void OnClickBtnHome()
    {
        // Done before the scene is left, so that choices made for this song do not outlast it.
        if (Level.Play.Start.IsCustomised)
            Level.Play.ForgetChoices();
        Scene?.OnBtnHomeClick();
    }

    /// <summary>
    /// The scene is looked up when the answer comes, not at the press, as the notice may call back
    /// later.
    /// </summary>
    public virtual void OnClickBtnNext() =>
        AskAboutNewerGame(Level.Play.NextSong, static () => Scene?.OnBtnNextClick());

    public virtual void OnClickBtnReplay()
    {
        if (CanGoOn)
            AskAboutNewerGame(Level.Play.Song, Replay);
    }

    public virtual void OnClickBtnReplayPractice()
    {
        if (!CanGoOn)
            return;
        // Set before Replay, so that the song starts again in this mode, and after the check, so
        // that a refused press leaves the mode alone.
        Level.Play.SetMode(GameMode.PracticeFreePlay);
        Replay();
    }

    /// <summary>The song may have changed in a newer game: then the player chooses which he wants.</summary>
    private static void AskAboutNewerGame(Song? song, Action goOn)
    {
        if (NoticeNewVersionController.ins is { } notice)
            notice.CheckAndShowNewGameVersionPopup(song, GameConfig.NEW_VERSION_GAME_URL, goOn);
        else
            goOn();
    }

    private void ShowFreePlayButtons(bool isWin)
    {
        var song = Level.Play.Song;
        // Without a song there is nothing to unlock, so replay stays open.
        bool isOpen = song == null || LocalProgressStore.IsSongUnlocked(Level.Play.Mode, song);
        btnUnlockAndReplay?.SetActive(!isOpen);
        if (song != null && !isOpen)
            txtNumAdsRemainCurrentSong?.Text = "x" + CountAdsLeft(song);
        // After a loss or a customised start this is false, and OfferNextSong is not even called:
        // neither next nor an unlock button for it appears.
        bool canGoOn = isWin && !Level.Play.Start.IsCustomised;
        ShowWays(home: true, replay: isOpen, next: canGoOn && !OfferNextSong());
    }

    private void ShowWays(bool home, bool replay, bool next)
    {
        btnHome?.SetActive(home);
        btnReplay?.SetActive(replay);
        btnNext?.SetActive(next);
    }

    private void HideUnlocking()
    {
        btnUnlockAndNext?.SetActive(false);
        btnUnlockAndReplay?.SetActive(false);
        btnUnlockByCoinAndNext?.SetActive(false);
    }

    /// <summary>Answers whether the next song is locked, so that it can only be had for an advert or coins.</summary>
    private bool OfferNextSong()
    {
        // No next song counts as not locked, so the answer is false and no unlock button is
        // touched.
        if (
            Level.Play.NextSong is not { } next
            || LocalProgressStore.IsSongUnlocked(Level.Play.Mode, next)
        )
            return false;
        // Type 0 can be had either way, 1 only for an advert, 2 only for coins. With the coin
        // system off, type 0 leaves just the advert.
        btnUnlockAndNext?.SetActive(next.unlockType is 0 or 1);
        btnUnlockByCoinAndNext?.SetActive(
            GameConfig.IS_COIN_SYSTEM_ENABLED >= 1 && next.unlockType is 0 or 2
        );
        txtNumAdsRemainNextSong?.Text = "x" + CountAdsLeft(next);
        txtNumCoinNeedNextSong?.Text = next.GetNumCoinUnlock()
            .ToString(CultureInfo.InvariantCulture);
        return true;
    }

    private void Replay()
    {
        // Needs a scene, and marks it before the routine starts, so the mark is there throughout
        // the loading.
        Scene!.isReplayPress = true;
        StartRoutine(ReplayAfterLoad());
    }

    private static IEnumerator ReplayAfterLoad()
    {
        SceneLoadingIcon.Instance.StartLoading();
        Scene?.StartLoadNextLevel();
        // Gives the icon's animation its time before the level is replaced. The scene is looked up
        // anew afterwards, as it may be gone by then.
        yield return Wait.Seconds(SceneLoadingIcon.Instance.animTime);
        Scene?.ReplayLevel();
    }
}
