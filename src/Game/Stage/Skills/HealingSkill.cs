/*
 * Restores a percentage of health in a single call to the target that SetTarget has kept. Nothing
 * needs undoing afterwards, so only the refill time matters to the button that drives it.
 */
using Lanternfall.Engine;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Gives back a part of the health at once.</summary>
public sealed class HealingSkill : BaseSkill, IActiveSkill
{
    public int refillTimeInSeconds = 30;

    /// <summary>In percent of the whole health.</summary>
    public int refillRate = 50;
    private IHealingSkillObject? targetObject;

    public HealingSkill() => skillName = "Healing";

    public int RefillTimeInSeconds => refillTimeInSeconds;
    /// <summary>
    /// With -1, the button's elapsed + 1 is above 0 on the first frame, so the refill begins
    /// without a countdown.
    /// </summary>
    public int EffectionDuration => -1;
    public override string Information =>
        string.Format(
            "Restore {0}% HP. Refill in {1} seconds.".Translated(),
            refillRate,
            refillTimeInSeconds
        );

    public void SetTarget(object target)
    {
        if (target is not IHealingSkillObject patient)
            return;
        targetObject = patient;
        Log.Info("targetObject is IHealingSkillObject healingSkillObject: True");
    }

    public void Activate()
    {
        Log.Info("TARGET OBJECT: " + targetObject?.GetType().Name);
        // Without a target this does nothing, yet the button still starts its refill.
        targetObject?.RefillHealth(refillRate);
    }

    /// <summary>What is healed stays healed.</summary>
    public void Deactivate() { }
}
