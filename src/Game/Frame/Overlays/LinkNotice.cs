using Lanternfall.Engine.Platform;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Frame;

/// <summary>A page that no browser shows can still be read elsewhere: the player gets its address.</summary>
public sealed class LinkNotice : SingletonComponent<LinkNotice>
{
    private Device? device;

    protected override void OnWake()
    {
        if (!CheckInstance())
            return;
        device = World.Device;
        device.LinkFailed += Tell;
    }

    protected override void OnDestroyed() => device?.LinkFailed -= Tell;

    private void Tell(Uri link)
    {
        World.Device.Clipboard = link.AbsoluteUri;
        ToastManager.Instance.showToast(
            "No browser could be opened. The page's address is copied.".Translated()
        );
    }
}
