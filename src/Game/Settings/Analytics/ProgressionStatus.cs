/*
 * Says whether a progression event marks a start, a completion or a failure.
 */
namespace Lanternfall.Game.Settings;

public enum ProgressionStatus
{
    Start,
    Complete,
    Fail,
}
