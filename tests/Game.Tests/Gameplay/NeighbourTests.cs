using Lanternfall.Engine.Interface;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Tests.Gameplay;

/// <summary>Who listens to a song where a banner would be elsewhere.</summary>
public sealed class NeighbourTests : SongTest
{
    [Theory]
    [InlineData(9, false)]
    [InlineData(10, true)]
    public void WhoeverLooksInOnOneComesBackToTheSongAndMayHaveEarnedAStar(
        int seconds,
        bool isLucky
    )
    {
        Driver.World.Preferences.SetInt("number_time_play_game", 20);
        Driver.Scene("Home", 1);
        Driver.WaitFor(() => AdsManager.ins!.IsBannerDisplayed(), "a banner", 5);
        Start();
        AdsManager.ins!.showBannerView(checkInGame: false);
        Driver.See("listener", 1);
        Assert.False(AdsManager.ins.IsBannerDisplayed());

        Driver.Tap("listener");
        Driver.See("Back", 1);
        float left = Music;
        Driver.Wait(seconds - 0.5);
        if (!isLucky)
            Driver.Tap("Back");
        Driver.See("PAUSE TIME", 2);
        Driver.Wait(3);
        Assert.InRange(Music, left - 3, left);

        Driver.Tap("OK");
        Driver.WaitFor(() => Game.isPlaying() && Music > left, "the song to go on", 10);
        Assert.Equal(isLucky, Driver.World.FindFirst<LuckyStarBoostItem>() != null);
    }

    [Theory]
    [InlineData("")]
    [InlineData("bellows")]
    public void NobodyLooksOnWhoStandsOnTheStage(string guest)
    {
        Driver.World.Preferences.SetInt("number_time_play_game", 20);
        Driver.Scene("Home", 1);
        Driver.WaitFor(() => AdsManager.ins!.IsBannerDisplayed(), "a banner", 5);
        Driver.Set("InUseCharacter", guest);
        for (int song = 0; song < 20; song++)
        {
            Start(song: "salt-and-candles");
            AdsManager.ins!.showBannerView(checkInGame: false);
            Driver.See("listener", 1);
            var face = Driver.World.Find("listener")!.InChildren<Image>()!.Sprite!;
            Assert.DoesNotContain(face.Name, new[] { "tallow", "nell", guest });
        }
    }
}
