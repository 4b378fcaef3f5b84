/*
 * Animates the map's cells when a week is cleared or opens others. Both animations are tagged with
 * this object, so starting one first ends whatever still runs under that tag.
 */
using Lanternfall.Engine.Animation;

namespace Lanternfall.Game.Selection;

/// <summary>What the player sees of the map after a week.</summary>
public sealed partial class WeekProgressionUI
{
    private const float Step = 0.2f;

    /// <summary>The current week is done, and the locks of those that it opens disappear.</summary>
    public void PlayAnimUnlockNextWeek()
    {
        World.Tweens.Kill(GameObject);
        var current = weekItems.Find(cell => cell.week == Level.Play.Week);
        var opened = Level.Story.GetOpenedBy(Level.Play.Week);
        var next = weekItems.FindAll(cell => opened.Contains(cell.week));
        // The fades run one after another: with a current week and two opened ones, four steps of
        // 0.2 make 0.8 seconds.
        var sequence = World.Tweens.Sequence().Tagged(GameObject);
        if (current != null)
        {
            sequence.Append(current.lockIcon!.FadeTo(0, Step));
            sequence.Append(current.clearIcon!.FadeTo(1, Step));
        }
        foreach (var cell in next)
            sequence.Append(cell.lockIcon!.FadeTo(0, Step));
        // Waits for the fades, because SetInfo sets the locks' alpha at once and would cut them
        // short.
        sequence.OnComplete(() => ShowWayOn(current, next));
    }

    public void PlayAnimClearWeek(int week)
    {
        World.Tweens.Kill(GameObject);
        if (weekItems.Find(cell => cell.week == week)?.weekIcon is not { } icon)
            return;
        var grow = icon.Transform.ScaleTo(1.5f, Step);
        var sequence = World.Tweens.Sequence().Tagged(GameObject).Append(grow);
        sequence.Append(icon.Transform.ScaleTo(1, Step));
    }

    private static void ShowWayOn(WeekProgressionItem? current, List<WeekProgressionItem> next)
    {
        foreach (var cell in next)
        {
            cell.SetInfo(cell.weekInfo!, isUnlocked: true, isCleared: false);
            cell.SetScale(WeekProgressionItem.SelectedScale);
        }
        if (current == null)
            return;
        current.SetScale(1);
        var links = Level.Catalogue.WeekLinks.Find(one => one.weekId == current.weekId);
        foreach (var id in links?.nextWeeksIdCanUnlock ?? [])
            current.SetLineColor(Array.IndexOf(links!.nextWeeksId, id), isReachable: true);
    }
}
