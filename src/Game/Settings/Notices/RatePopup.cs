using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Settings;

/// <summary>
/// Asks whether the player likes the game, and then for a word in the store. The texts are the same in every language.
/// </summary>
public sealed class RatePopup : Component
{
    private const string Rated = "Rated";
    private const string enjoy = "Bạn yêu quí có thích trò chơi này hay cần thêm bài hát không?";
    private const string like = "Hãy bình luận trên trang ứng dụng giúp mình nhé?";
    private const string dont_like = "Méo thích thì thôi :))";
    private const float Away = 0.2f;

    /// <summary>The sheet, and all that comes and goes with it.</summary>
    public required GameObject popup;
    public required Label status;
    public required Label yes;
    public required Label no;

    private Action onYes = static () => { };
    private Action onNo = static () => { };

    [Promised]
    public bool isShow => popup.IsActive;

    private static bool HasJustWonWell =>
        DataTransaction.Instance is { matchRecorder: { } song } last
        && last.IsWin()
        && last.topPercent <= GameConfig.RATE_APP_TOP_PERCENT
        && song.songId != Song.TutorialId;

    /// <summary>Only those are asked who can read it, and have just won well; and not again soon.</summary>
    protected override void OnFirstFrame()
    {
        var rest = GameTimeUtils.Now - LocalProgressStore.GetLastTimeShowRateGame();
        if (
            GameConfig.STORE_URL != ""
            && Language.Code == "vi"
            && HasJustWonWell
            && rest.TotalHours >= GameConfig.MIN_HOUR_TO_SHOW_RATE_APP
        )
            RandomShow();
    }

    /// <summary>One time in three, until the player has been to the store.</summary>
    public void RandomShow()
    {
        bool isRated = World.Preferences.GetInt(Rated) == 1;
        Log.Info(" Is rate " + isRated);
        if (isRated || World.Random.Next(3) != 0)
            return;
        LocalProgressStore.SetLastTimeShowRateGame(GameTimeUtils.Now);
        ShowLikeQuestion();
        popup.SetActive(true);
    }

    public void OnYes() => onYes();

    public void OnNo() => onNo();

    public void ShowLikeQuestion() => Ask(enjoy, "Có chứ <3", ShowLike, "Ghét vãi", Hide);

    public void ShowLike()
    {
        Ask(like, "Ngay và luôn", RateNow, "Biến !!!", Hide);
        StartRoutine(ReShow());
    }

    [Promised]
    public void showUnlike()
    {
        Ask(dont_like, "Ok, sure", RateNow, "No, thanks", Hide);
        StartRoutine(ReShow());
    }

    private void RateNow()
    {
        Hide();
        World.Device.OpenLink(GameConfig.GAME_URL);
        World.Preferences.SetInt(Rated, 1);
        World.Preferences.Save();
    }

    private void Hide() => popup.SetActive(false);

    private void Ask(
        string question,
        string yesText,
        Action yesAction,
        string noText,
        Action noAction
    )
    {
        (status.Text, yes.Text, no.Text) = (question, yesText, noText);
        (onYes, onNo) = (yesAction, noAction);
    }

    /// <summary>The next question comes on a sheet of its own.</summary>
    private IEnumerator ReShow()
    {
        Hide();
        yield return Wait.Seconds(Away);
        popup.SetActive(true);
    }
}
