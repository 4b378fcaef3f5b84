using Lanternfall.Game.Settings.Analytics;

namespace Lanternfall.Game.Selection.Songs;

/// <summary>The entry of a song for a game of another kind. Its starts are counted under the game's own name.</summary>
public abstract class SideGameSongUI : SongUI
{
    protected abstract override string ReportName { get; }

    protected override void ReportStart() =>
        AnalyticsService.Instance.SendDesignEvent($"{ReportName}:PlaySong:{songID}");
}
