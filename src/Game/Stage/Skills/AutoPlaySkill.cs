/*
 * Switches a target's automatic play on and off: SetTarget keeps the object, then Activate and
 * Deactivate pass the call on to it. The skill does no timing itself; SkillItemController reads
 * the two durations and decides when to call.
 */
using Lanternfall.Engine;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Plays the player's notes for some seconds.</summary>
public sealed class AutoPlaySkill : BaseSkill, IActiveSkill
{
    /// <summary>Some such skill is at work.</summary>
    public static bool TRIGGERED_AUTO_PLAY;

    public int refillTimeInSeconds = 30;
    public int autoPlayInSeconds = 5;
    private IAutoPlaySkillObject? targetObject;

    static AutoPlaySkill() => ProcessState.OnReset(() => TRIGGERED_AUTO_PLAY = false);

    public AutoPlaySkill() => skillName = "Auto Play";

    public int RefillTimeInSeconds => refillTimeInSeconds;
    public int EffectionDuration => autoPlayInSeconds;
    public override string Information =>
        string.Format(
            "Auto play game in {0} seconds. Refill in {1} seconds.".Translated(),
            autoPlayInSeconds,
            refillTimeInSeconds
        );

    public void SetTarget(object target)
    {
        Log.Info($"targetObject is IAutoPlaySkillObject: {target is IAutoPlaySkillObject}");
        // An object of another kind leaves the earlier target in place.
        if (target is IAutoPlaySkillObject player)
            targetObject = player;
    }

    public void Activate()
    {
        Log.Info("TARGET OBJECT: " + targetObject?.GetType().Name);
        targetObject?.AutoPlay();
    }

    /// <summary>
    /// SkillItemController calls this on every frame of the refill, so StopAutoPlay has to bear
    /// repeated calls.
    /// </summary>
    public void Deactivate() => targetObject?.StopAutoPlay();
}
