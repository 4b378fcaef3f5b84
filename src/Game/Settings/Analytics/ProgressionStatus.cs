namespace Lanternfall.Game.Settings.Analytics;

public enum ProgressionStatus
{
    Start,
    Complete,
    Fail,
}
