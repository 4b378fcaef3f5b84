using Lanternfall.Game.Settings.Analytics;

namespace Lanternfall.Game.Selection.Songs;

/// <summary>The entry of a song that is played for practice.</summary>
public sealed class PracticeSongUI : SongUI
{
    protected override void ReportStart() =>
        AnalyticsService.Instance.SendDesignEvent("PracticeFreePlay:PlaySong:" + songID);
}
