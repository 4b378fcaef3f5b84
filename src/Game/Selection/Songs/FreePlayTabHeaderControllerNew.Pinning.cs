/*
 * Pins the open pack or unpins it, and shows the button for that while a pack is open. The pin
 * number in LocalProgressStore is both the mark (0 means not pinned) and the order in which
 * GetPinned sorts at the next load; the tab list is changed here to match without a new load.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Profile;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>Packs that the player wants at hand.</summary>
public sealed partial class FreePlayTabHeaderControllerNew
{
    private static readonly SKColorF Pinned = new(71 / 255f, 1, 237 / 255f);
    private static readonly SKColorF Unpinned = new(1, 1, 1);

    public Button? pinModButton;
    public Graphic? pinModIcon;

    /// <summary>Pins the open pack behind those that are pinned, or takes it from among them.</summary>
    public void OnClickPinModButton()
    {
        if (selectedTab is not { } pack)
            return;
        if (LocalProgressStore.GetModPinStatus(Mode, pack.modId) != 0)
        {
            LocalProgressStore.SetModPinStatus(Mode, pack.modId, 0);
            allTabs.RemoveAll(tab => tab.isPinned && tab.modId == pack.modId);
        }
        else
        {
            // Unpinning does not lower this counter, so a pack pinned again goes behind the
            // others.
            int number = LocalProgressStore.GetModPinnedIndex(Mode) + 1;
            LocalProgressStore.SetModPinnedIndex(Mode, number);
            LocalProgressStore.SetModPinStatus(Mode, pack.modId, number);
            // The last separator closes the pinned group. With separators at 4 and 7 the copy goes
            // in at 7 and pushes the second one to 8. It keeps the active mark, so it is lit at
            // once.
            int end = allTabs.FindLastIndex(tab => tab.type == TAB_SEPARATE);
            allTabs.Insert(end, pack with { isPinned = true });
        }
        World.Preferences.Save();
        shownTabs = [.. allTabs];
        scroller.Reload(keepPosition: true);
        ShowPin();
    }

    private void ShowPin()
    {
        bool isPack = selectedTab?.type == ListSongController.MOD_SONGS;
        // Asked before the button is switched on below; afterwards it could not be told whether
        // the tabs have just lost room.
        if (isPack && pinModButton is { GameObject.IsSwitchedOn: false })
            StartRoutine(MakeRoomForPin());
        pinModButton?.GameObject.SetActive(isPack);
        if (isPack && pinModIcon != null)
            pinModIcon.color =
                LocalProgressStore.GetModPinStatus(Mode, selectedTab!.modId) > 0
                    ? Pinned
                    : Unpinned;
    }

    /// <summary>It takes its place from the tabs, of which the open one may be the last.</summary>
    private IEnumerator MakeRoomForPin()
    {
        // Waits a frame, so that the button is there before the place is sought.
        yield return null;
        if (selectedTab is { } open)
            BringIntoSight(open, seconds: 0.2f);
    }
}
