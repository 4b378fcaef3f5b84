/*
 * Sets the two names under which the shooting mode's song list reports; they are not the same
 * string.
 */
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Shooting;

public sealed class ShottingGameSongUI : SideGameSongUI
{
    protected override string ReportName => "ShottingGameFreePlay";

    protected override string StartReportName => "ShootingGameFreePlay";
}
