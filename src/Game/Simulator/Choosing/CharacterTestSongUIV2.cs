using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Simulator;

/// <summary>The entry of a song that is sung without its band. It is always the hard one. Analytics count it with the shooting mode.</summary>
public sealed class CharacterTestSongUIV2 : SideGameSongUI
{
    protected override string ReportName => "ShottingGameFreePlay";

    protected override string StartReportName => "ShootingGameFreePlay";

    public override void StartSong()
    {
        LevelController.ins!.gameDifficultMode = GameDifficulty.hard;
        base.StartSong();
    }
}
