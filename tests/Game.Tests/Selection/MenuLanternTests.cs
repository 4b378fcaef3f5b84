/*
 * Tests the lanterns of the menu: whether the one for the login bonus is hung at all, and when a
 * lantern asks its MenuWay if something is waiting. The second test builds a lantern by hand and
 * counts the questions.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Selection;

public sealed class MenuLanternTests : MenuTest
{
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void OneForComingBackHangsOnlyWhileSomethingIsGivenForIt(int isOn)
    {
        // Set before the menu is opened, as the base class has switched the bonus off.
        GameConfig.IS_LOGIN_BONUS_ENABLED = isOn;
        Open(ModeSelectSubScreen.FreePlay);
        Assert.Equal(isOn > 0, Menu.menu!.SafeArea().Find("Login bonus") != null);
    }

    [Fact]
    public void BurnsAtOnceButLooksNoMoreWhileTheLoadingScreenIsThere()
    {
        int looks = 0;
        // Counts each question and answers yes from the first on, so one look is enough to light
        // the lantern.
        var way = new MenuWay(Icon.Gear, Skin.Sky, "", _ => { }) { IsWaiting = () => ++looks > 0 };
        var garland = new GameObject("garland");
        var lantern = garland.AddPiece("lantern", new(66), null);
        SceneLoading.Instance.StartLoading();
        garland.Add(
            new MenuLantern
            {
                way = way,
                lantern = lantern,
                swaying = garland.Add(new Swaying()),
            }
        );
        Play(200);
        // The first look is taken even under the loading screen, and the other steps add none.
        Assert.Equal(1, looks);
        Assert.True(((LanternSign)lantern.Artwork!).IsLit);
        SceneLoading.Instance.EndLoading();
        Play(200);
        Assert.True(looks > 1);
    }
}
