using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Selection;

/// <summary>A newer catalogue came while the player looks at the songs of the last one.</summary>
internal static class NewSongsQuestion
{
    public static void Ask(Action onAccepted) =>
        CommonPopup.ins.Show(
            "",
            "New song data is downloaded, do you want to refresh list song now?".Translated(),
            "Yes".Translated(),
            () =>
            {
                onAccepted();
                CommonPopup.ins.Hide();
            },
            "No".Translated(),
            CommonPopup.ins.Hide,
            close: true
        );
}
