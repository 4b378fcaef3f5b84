using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Settings;

/// <summary>Tells those who have sung through the story that there is more of it in a newer game.</summary>
public sealed class NoticeForceUpdateController : Component
{
    public required GameObject container;

    public void OnUpdateNow() =>
        World.Device.OpenLink(GameConfig.NEW_VERSION_GAME_URL_FORCE_UPDATE);

    protected override void OnFirstFrame()
    {
        if (GameConfig.IS_SHOW_FORCE_UPDATE_WHEN_CLEAR_WEEK != 0 && HasClearedEnough())
            container.SetActive(true);
    }

    /// <summary>The number is that of the last week needed, from 0 on; -1 asks for all.</summary>
    private static bool HasClearedEnough()
    {
        var weeks = LevelController.ins?.Catalogue.Weeks ?? [];
        int last = GameConfig.NUM_WEEK_CLEARED_WILL_SHOW_FORCE_UPDATE;
        int count = last == -1 ? weeks.Count : last + 1;
        return count <= weeks.Count
            && weeks
                .Take(count)
                .All(week => LocalProgressStore.IsWeekComplete(GameMode.StoryMode, week.weekId));
    }
}
