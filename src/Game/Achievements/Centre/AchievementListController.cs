/*
 * Rebuilds the rows of the goal list each time the component is enabled. Show replaces a running
 * routine, and the new one clears the old rows, scrolls to the top, loads the collection and binds
 * three goals a frame, so that a long list spreads over several frames.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Achievements;

/// <summary>Fills the list anew whenever it opens, some rows a frame.</summary>
public sealed class AchievementListController : Component
{
    private const int RowsAFrame = 3;

    public string collectionResourcePath = AchievementCollection.Path;
    public required GameObject achievementContainer;

    /// <summary>Stands above all rows.</summary>
    public required GameObject head;

    private Routine? showing;

    public void Show()
    {
        // Two routines at once would both add rows, so the older one ends first.
        showing?.Stop();
        showing = StartRoutine(ShowRoutine());
    }

    public AchievementItemController BindToUI(IAchievement achievement)
    {
        var row = AchievementItemController.Add(achievementContainer);
        row.Show(achievement);
        return row;
    }

    protected override void OnEnabled() => Show();

    /// <summary>What is reached comes first.</summary>
    private IEnumerator ShowRoutine()
    {
        foreach (var row in achievementContainer.Children.ToArray())
            if (row != head)
                row.Destroy();
        achievementContainer.Parent!.Get<ScrollArea>()!.Position = default;
        if (World.Resources.Load<AchievementCollection>(collectionResourcePath) is not { } goals)
            yield break;
        // False sorts before true, so collected goals lead; the sort is stable and keeps the
        // collection's order within both groups.
        var shown = goals.AllAchievements.Where(one => one.Show).OrderBy(one => !one.Collected);
        int rows = 0;
        foreach (var one in shown)
        {
            BindToUI(one);
            if (++rows % RowsAFrame == 0)
                yield return null;
        }
    }
}
