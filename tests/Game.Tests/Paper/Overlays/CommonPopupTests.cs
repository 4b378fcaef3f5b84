/*
 * Opens the one shared CommonPopup in several forms and checks its answers, icon, closing, size
 * and place among the canvases. The popup keeps state from one Show to the next, and some of these
 * checks depend on that. Shown turns the visible buttons into a string such as "12".
 */
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Tests.Paper;

public sealed class CommonPopupTests : OverlayTest
{
    private static CommonPopup Popup => CommonPopup.ins;

    [Fact]
    public void ShowsTheAnswersThatAreNamed()
    {
        Popup.Show("", "?", "a", null, "b", null, "c", null, "d", null, false);
        Assert.Equal("1234", Shown());
        Popup.Show("", "?", "a", null, "b", null, false);
        Assert.Equal("12", Shown());
        // A Show without answers leaves the buttons of the call before as they were.
        Popup.Show("", "And?", false);
        Assert.Equal("12", Shown());
    }

    [Fact]
    public void KeepsTheIconUntilAnotherIsGiven()
    {
        Popup.ShowWithIcon("", "Lost", Popup.iconNoWifi, "OK", null, false);
        // Show leaves the icon alone; ShowWithIcon sets it, and null hides it.
        Popup.Show("", "And?", "OK", null, false);
        Assert.True(Popup.icon!.GameObject.IsActive);
        Popup.ShowWithIcon("", "?", null, false);
        Assert.False(Popup.icon.GameObject.IsActive);
    }

    [Fact]
    public void ClosesOnlyWhereItMay()
    {
        Popup.Show("", "?", "OK", null, close: false);
        Popup.OnClickButton1();
        Popup.OnClickOutContainer();
        Assert.True(Popup.container!.IsActive);
        // Changed on the open popup, this counts from the next click outside.
        Popup.closeWhenTouchOut = true;
        Popup.OnClickOutContainer();
        Assert.False(Popup.container.IsActive);
    }

    [Fact]
    public void StandsAboveTheBanner()
    {
        BannerArea.heightDevideWidth = 0.15f;
        Popup.Show("", "?", false);
        var dialog = Popup.container!.Transform.Rectangle!;
        // What is left for the banner is the canvas's height less the dialog's, compared to two
        // decimals.
        Assert.Equal(106, Popup.canvas!.Rectangle.Height - dialog.Height, 2);
    }

    [Fact]
    public void ReturnsToItsPlaceAmongTheCanvases()
    {
        int usual = Popup.canvas!.sortingOrder;
        Popup.SetSortingOrder(5000);
        Assert.Equal(5000, Popup.canvas.sortingOrder);
        Popup.ResetSortingOrder();
        Assert.Equal(usual, Popup.canvas.sortingOrder);
    }

    private static string Shown()
    {
        var buttons = new[] { Popup.button1, Popup.button2, Popup.button3, Popup.button4 };
        return string.Concat(
            Enumerable.Range(1, 4).Where(number => buttons[number - 1]!.GameObject.IsActive)
        );
    }
}
