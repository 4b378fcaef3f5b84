/*
 * Shows toasts through the one ToastManager and checks how they replace each other, fade, stand
 * beside the pressed button and report their end. Wait moves the time on, and the toasts are read
 * from the world: one that is done is inactive, and Texts leaves it out.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Tests.Paper;

public sealed class ToastTests : OverlayTest
{
    [Fact]
    public void GiveWayToNewerOnesAndAreUsedAgain()
    {
        var gone = new List<string>();
        // Toasts have to run on while the game's clock stands still.
        World.Clock.TimeScale = 0;
        Say("one");
        Say("two");
        Wait(1);
        Assert.Equal(["one", "two"], Texts());
        // After a second the older one is faded out but not yet done, so both texts are still
        // found.
        Assert.Equal([0, 1], World.FindAll<AlphaGroup>().Select(group => group.alpha));
        Wait(1.6f);
        Assert.Equal(["one", "two"], gone);
        Assert.Empty(Texts());
        Say("three");
        Assert.Equal(["three"], Texts());
        // Three were shown with two objects: the third took one that was done.
        Assert.Equal(2, World.FindAll<Toast>(includeInactive: true).Count);

        void Say(string text) =>
            ToastManager.Instance.showToast(text, onComplete: () => gone.Add(text));
    }

    [Fact]
    public void LeadNowhereOnceThePlayerHasGoneOn()
    {
        var button = Screens.AddCanvas("shop").AddButton("Buy", new(200, 60), Skin.Amber);
        int led = 0;
        Say();
        Wait(3);
        Assert.Equal(1, led);
        Say();
        Wait(1);
        // The toast belongs to the button: once that is hidden it fades early, and its action
        // isn't called even when its time is up.
        button.GameObject.SetActive(false);
        Wait(0.3f);
        Assert.Equal(0, Assert.Single(World.FindAll<AlphaGroup>()).alpha);
        Wait(2);
        Assert.Equal(1, led);

        void Say() =>
            ToastManager.Instance.showToast(
                "Not enough coin!",
                onComplete: () => led++,
                place: button.GameObject
            );
    }

    [Fact]
    public void ComeWithAnAnswerOfWhatWasPressedAndIsStillThere()
    {
        var canvas = Screens.AddCanvas("shop");
        var price = canvas.AddButton("120", new(200, 60), Skin.Amber);
        var answer = canvas.AddButton("Buy", new(200, 60), Skin.Amber);
        price.Press();
        answer.Press();
        // The last button pressed is gone, so the one pressed before it turns and later carries
        // the answer.
        answer.GameObject.SetActive(false);
        ToastManager.Instance.Refuse("Not enough coin!");
        Wait(0.06f);
        Assert.NotEqual(0, price.Transform.LocalRotation);
        Assert.Equal(0, answer.Transform.LocalRotation);
        Wait(1);
        Assert.Equal(0, price.Transform.LocalRotation, 3);

        ToastManager.Instance.Confirm("Successfully");
        Assert.NotNull(price.GameObject.Find("answer"));
        Wait(1);
        Assert.Null(price.GameObject.Find("answer"));
    }

    /// <summary>A little away from it: it may be pressed once more.</summary>
    [Theory]
    [InlineData(0, 0.5f, 1, 1)]
    [InlineData(1, 0, 1, 1)]
    [InlineData(1, 0, 1, 5)]
    [InlineData(0, 1, -1, 5)]
    public void StandBesideWhatWasPressedAndWhollyOnTheScreen(
        float x,
        float y,
        int side,
        int sentences
    )
    {
        var canvas = Screens.AddCanvas("shop");
        var button = canvas.AddButton("Buy", new(100, 60), Skin.Amber).At(new(x, y));
        button.Press();
        ToastManager.Instance.Refuse(
            string.Join(' ', Enumerable.Repeat("Nobody here sings that.", sentences))
        );
        Wait(2.4f);
        var toast = World.FindFirst<Toast>()!.paper!.WorldBounds;
        var pressed = button.Rectangle.WorldBounds;
        var screen = canvas.Transform.Rectangle!.WorldBounds;
        Assert.True(screen.Contains(toast.Min) && screen.Contains(toast.Max));
        // Y grows upwards: side 1 wants the toast above the button, and -1 below it, as for the
        // button at the top edge with a y of 1. A negative gap would be an overlap.
        float away = side > 0 ? toast.Min.Y - pressed.Max.Y : pressed.Min.Y - toast.Max.Y;
        Assert.InRange(away, 0, 100);
    }

    private IEnumerable<string> Texts() => World.FindAll<Toast>().Select(toast => toast.infoText);
}
