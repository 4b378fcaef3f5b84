using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>The buttons of a character's skills.</summary>
public sealed class SkillContainerController : Component
{
    public GameObject container = null!;
    public GameObject itemPrefab = null!;

    /// <param name="canTrigger">A click sets the skill off.</param>
    /// <param name="onClick">Hears of every click.</param>
    public void Show(IEnumerable<ISkill> skills, bool canTrigger, Action<ISkill>? onClick = null)
    {
        Clear();
        foreach (var skill in skills)
            itemPrefab.Copy(container).Get<SkillItemController>()!.Show(skill, canTrigger, onClick);
    }

    public void Clear()
    {
        foreach (var button in container.Children)
            button.Destroy();
    }

    [Promised]
    public void Hide() => container.SetActive(false);
}
