/*
 * Checks that a newer toast hides the older one, that both report their end, and that their
 * objects are used again.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Frame.Overlays;

public sealed class ToastTests : OverlayTest
{
    [Fact]
    public void GiveWayToNewerOnesAndAreUsedAgain()
    {
        var gone = new List<string>();
        // The toasts must run on time that ignores the scale, or they would never end here.
        World.Clock.TimeScale = 0;
        Say("one");
        Say("two");
        Wait(1);
        Assert.Equal(["one", "two"], Texts());
        // The first is faded out but still active, so both texts are found.
        Assert.Equal([0, 1], World.FindAll<AlphaGroup>().Select(group => group.alpha));
        Wait(1.6f);
        Assert.Equal(["one", "two"], gone);
        Assert.Empty(Texts());
        Say("three");
        Assert.Equal(["three"], Texts());
        // Counting inactive ones too shows that "three" took over one of the two existing toasts.
        Assert.Equal(2, World.FindAll<Toast>(includeInactive: true).Count);

        void Say(string text) =>
            ToastManager.Instance.showToast(text, onComplete: () => gone.Add(text));
    }

    private IEnumerable<string> Texts() => World.FindAll<Toast>().Select(toast => toast.infoText);
}
