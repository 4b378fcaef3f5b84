using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Settings.Analytics;

namespace Lanternfall.Game.Frame;

public partial class SceneController
{
    /// <summary>A song cannot be had. There is nothing to play, so the player's way leads home.</summary>
    public static void DownloadSongFailPopup(Song song)
    {
        AnalyticsService.Instance.SendDesignEvent("DownloadSongFail:" + song.id, 1);
        World.Current.Scenes.Load(SCENE_HOME);
    }
}
