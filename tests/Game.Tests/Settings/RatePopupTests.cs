/*
 * Checks when the menu asks the player to rate the game: after a win in the top 10 percent, at
 * least 24 hours since the last time, with a store address set and not after the tutorial. The
 * last result is put into the shared DataTransaction, from which the popup learns of it.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Settings;

public sealed class RatePopupTests : GameTest
{
    /// <summary>It comes one time in three.</summary>
    private const int Visits = 60;

    [Theory]
    [InlineData("marrowbeat", 10, 24, true)]
    [InlineData("marrowbeat", 10, 24, false, "")]
    [InlineData("marrowbeat", 11, 24, false)]
    [InlineData("marrowbeat", 10, 23, false)]
    [InlineData("tutorial", 10, 24, false)]
    public void AsksAfterAGoodWinAndNotAgainSoon(
        string song,
        int top,
        int hours,
        bool isAsked,
        string store = "https://store.example.org"
    )
    {
        GameConfig.STORE_URL = store;
        SettingController.CurrentLanguage = GameConfig.LANGUAGES_CODE.IndexOf("vi");
        var last = DataTransaction.Instance;
        (last.gameResult, last.topPercent) = (SongResult.WIN, top);
        last.matchRecorder = new GamePlayRecord { songId = song };
        LocalProgressStore.SetLastTimeShowRateGame(GameTimeUtils.Now.AddHours(-hours));
        // At one chance in three, sixty visits without a popup are about as likely as 3 in 100
        // billion. The first popup ends the search.
        Assert.Equal(isAsked, Enumerable.Range(0, Visits).Any(_ => IsAskedOnMenu()));
    }

    private bool IsAskedOnMenu()
    {
        var popup = RateLook.Add(Screens.AddCanvas("menu"));
        Play();
        return popup.isShow;
    }
}
