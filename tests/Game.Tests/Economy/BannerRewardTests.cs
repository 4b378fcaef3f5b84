/*
 * Checks what a player is told on return from a banner. Visit loads a scene, ComeBackAfter stores
 * the moment of leaving, sets the clock the given seconds later and runs the check, and Told reads
 * the answer from CommonPopup. The outcome depends on the scene, the number of starts and the time
 * away.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Economy;

/// <summary>A player who left a song by a banner comes back.</summary>
public sealed class BannerRewardTests : GameTest
{
    private static readonly DateTime Left = new(2026, 5, 1, 12, 0, 0);

    [Theory]
    [InlineData("Game", 15, 10, "lucky")]
    [InlineData("Game", 15, 9, "welcome")]
    [InlineData("Game", 14, 10, "nothing")]
    [InlineData("GameTwoBrawler", 15, 10, "nothing")]
    public void ALongAbsenceIsRewarded(string scene, int starts, int seconds, string expected)
    {
        Visit(scene);
        World.Preferences.SetInt("number_time_play_game", starts);
        ComeBackAfter(seconds);
        Assert.Equal(expected, Told());
        // A reward uses up the stored moment of leaving; without one it stays.
        Assert.Equal(expected == "nothing", LocalProgressStore.GetLastTimeOutGame() != "");
    }

    [Fact]
    public void ThereIsOneRewardAScene()
    {
        World.Preferences.SetInt("number_time_play_game", 15);
        Visit("Game");
        ComeBackAfter(60);
        // Closes the popup, or Told would still read the first reward below.
        CommonPopup.ins.OnClickButton1();
        ComeBackAfter(60);
        Assert.Equal("nothing", Told());
        Visit("Game");
        ComeBackAfter(60);
        Assert.Equal("lucky", Told());
    }

    private void Visit(string scene)
    {
        World.Scenes.Define(new SceneDefinition(scene, _ => { }));
        World.Scenes.Load(scene);
        Play(2);
    }

    private static void ComeBackAfter(int seconds)
    {
        // The same moment as Left, month first; the two must be changed together.
        LocalProgressStore.SetLastTimeOutGame("05/01/2026 12:00:00");
        GameTimeManager.Instance.Initialize(Left.AddSeconds(seconds));
        AdBannerRewardController.Instance.CheckAndShowPopupAfterClickBanner();
    }

    private static string Told() =>
        !CommonPopup.ins.container!.IsActive ? "nothing"
        : CommonPopup.ins.messageText!.Text.Contains("lucky") ? "lucky"
        : "welcome";
}
