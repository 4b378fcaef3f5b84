using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Stage;

/// <summary>Something that a character can do for the player.</summary>
public interface ISkill
{
    Sprite? Icon { get; }
    string Name { get; }

    /// <summary>Explains it to the player.</summary>
    string Information { get; }
}

/// <summary>A skill that the player sets off during a song.</summary>
public interface IActiveSkill : ISkill
{
    int RefillTimeInSeconds { get; }

    /// <summary>In seconds; -1 when it is over at once.</summary>
    int EffectionDuration { get; }

    /// <summary>Offers something to act on; what it cannot act on, it ignores.</summary>
    void SetTarget(object target);
    void Activate();
    void Deactivate();
}

/// <summary>A skill that is always at work.</summary>
public interface IPassiveSkill : ISkill;

public interface ISkillExtraInfo : ISkill
{
    /// <summary>A few letters beside the icon.</summary>
    string ExtraInfo { get; }
}

/// <summary>Something that a skill can act on.</summary>
public interface ISkillTarget;

/// <summary>Can play the player's notes by itself for a while.</summary>
public interface IAutoPlaySkillObject : ISkillTarget
{
    void AutoPlay();
    void StopAutoPlay();
}

public interface IHealingSkillObject : ISkillTarget
{
    /// <param name="percent">Of the whole health.</param>
    void RefillHealth(int percent);
}
