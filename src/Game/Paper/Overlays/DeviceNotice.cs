using Lanternfall.Engine.Platform;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>Tells the player what his machine lacks, where a press would seem to do nothing.</summary>
public sealed class DeviceNotice : SingletonComponent<DeviceNotice>
{
    private Device? device;

    protected override void OnWake()
    {
        if (!CheckInstance())
            return;
        device = World.Device;
        device.LinkFailed += TellOfLink;
        device.ChoosingFailed += TellOfChoosing;
    }

    protected override void OnDestroyed()
    {
        device?.LinkFailed -= TellOfLink;
        device?.ChoosingFailed -= TellOfChoosing;
    }

    /// <summary>The page can still be read elsewhere: the player gets its address.</summary>
    private void TellOfLink(Uri link)
    {
        World.Device.Clipboard = link.AbsoluteUri;
        ToastManager.Instance.Refuse(
            "No browser could be opened. The page's address is copied.".Translated()
        );
    }

    private static void TellOfChoosing() =>
        CommonPopup.ins.Show(
            "A program is missing".Translated(),
            "To choose files here, install the program “zenity” and try again.".Translated(),
            "OK".Translated(),
            CommonPopup.ins.Hide,
            close: true
        );
}
