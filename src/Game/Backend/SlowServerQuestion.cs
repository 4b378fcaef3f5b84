using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Backend;

/// <summary>Asks the player, once for a download, whether to change to another server.</summary>
internal sealed class SlowServerQuestion : IDisposable
{
    private bool isAsked;
    private bool isOpen;

    /// <summary>The player said yes.</summary>
    public bool IsChanging { get; private set; }

    public void Ask()
    {
        if (isAsked)
            return;
        isAsked = isOpen = true;
        CommonPopup.ins.Show(
            "",
            "The server is too slow, do you want to change to another server?".Translated(),
            "Yes".Translated(),
            () =>
            {
                Dispose();
                IsChanging = true;
            },
            "No".Translated(),
            Dispose,
            false
        );
        CommonPopup.ins.SetBGEnable(false);
    }

    /// <summary>The question needs no answer any more.</summary>
    public void Dispose()
    {
        if (isOpen)
            CommonPopup.ins.Hide();
        isOpen = false;
    }
}
