using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Selection;

/// <summary>The entry of a song that is played for practice.</summary>
public sealed class PracticeSongUI : SongUI
{
    protected override void ReportStart() =>
        AnalyticsService.Instance.SendDesignEvent("PracticeFreePlay:PlaySong:" + songID);
}
