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
        WaitForNeighbours();
        Start();
        LetOneLookOn();
        Assert.False(AdsManager.ins!.IsBannerDisplayed());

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
        WaitForNeighbours();
        Driver.Set("InUseCharacter", guest);
        for (int song = 0; song < 20; song++)
        {
            Start(song: "salt-and-candles");
            LetOneLookOn();
            var face = Driver.World.Find("listener")!.InChildren<Image>()!.Sprite!;
            Assert.DoesNotContain(face.Name, new[] { "tallow", "nell", guest });
        }
    }

    [Fact]
    public void NobodyLooksOnWhenTheLightsAreOut()
    {
        WaitForNeighbours();
        Start();
        LetOneLookOn();
        Game.healthBar!.Decrease(99, 0);
        Driver.Wait(0.1);
        Assert.Null(Driver.World.Find("listener"));
    }

    private void WaitForNeighbours()
    {
        Driver.World.Preferences.SetInt("number_time_play_game", 20);
        Driver.Scene("Home", 1);
        Driver.WaitFor(() => AdsManager.ins!.IsBannerDisplayed(), "a banner", 5);
    }

    private void LetOneLookOn()
    {
        AdsManager.ins!.showBannerView(checkInGame: false);
        Driver.See("listener", 1);
    }
}
