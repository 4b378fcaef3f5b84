using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Selection;

/// <summary>The entry of a song for a game of another kind. Its starts are counted under the game's own name.</summary>
public abstract class SideGameSongUI : SongUI
{
    protected abstract override string ReportName { get; }

    /// <summary>Some games have another name for their starts than for their adverts.</summary>
    protected virtual string StartReportName => ReportName;

    protected override void ReportStart() =>
        AnalyticsService.Instance.SendDesignEvent($"{StartReportName}:PlaySong:{songID}");
}
