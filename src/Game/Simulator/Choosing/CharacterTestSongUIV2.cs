using Lanternfall.Game.Selection;
using Lanternfall.Game.Selection.Songs;
using Lanternfall.Game.Settings.Analytics;

namespace Lanternfall.Game.Simulator;

/// <summary>The entry of a song that is sung without its band. It is always the hard one.</summary>
public sealed class CharacterTestSongUIV2 : SideGameSongUI
{
    protected override string ReportName => "ShottingGameFreePlay";

    public override void StartSong()
    {
        LevelController.ins!.gameDifficultMode = GameDifficulty.hard;
        base.StartSong();
    }

    /// <summary>Analytics know its starts under another name than its adverts.</summary>
    protected override void ReportStart() =>
        AnalyticsService.Instance.SendDesignEvent("ShootingGameFreePlay:PlaySong:" + songID);
}
