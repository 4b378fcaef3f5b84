using Lanternfall.Engine;

namespace Lanternfall.Game.Notes.Skills;

/// <summary>Plays the player's notes for some seconds.</summary>
public sealed class AutoPlaySkill
{
    /// <summary>It runs.</summary>
    public static bool TRIGGERED_AUTO_PLAY;

    static AutoPlaySkill() => ProcessState.OnReset(() => TRIGGERED_AUTO_PLAY = false);
}
