namespace Lanternfall.Game.Notes.Skills;

/// <summary>Something that a skill can act on.</summary>
public interface ISkillTarget;

public interface IHealingSkillObject : ISkillTarget
{
    void RefillHealth(int percent);
}
