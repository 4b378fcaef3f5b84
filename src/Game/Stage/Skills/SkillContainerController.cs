using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>The buttons of a character's skills.</summary>
public sealed class SkillContainerController : Component
{
    public GameObject container = null!;
    public GameObject itemPrefab = null!;
    private readonly List<SkillItemController> items = [];

    /// <param name="canTrigger">A click sets the skill off.</param>
    /// <param name="onClick">Hears of every click.</param>
    public void Show(IEnumerable<ISkill> skills, bool canTrigger, Action<ISkill>? onClick = null)
    {
        Clear();
        foreach (var skill in skills)
        {
            var item = itemPrefab.Copy(container).Get<SkillItemController>()!;
            item.Show(skill, canTrigger, onClick);
            items.Add(item);
        }
    }

    /// <summary>The song that began with those other buttons of the same skills goes on with these.</summary>
    public void GoOn(SkillContainerController before)
    {
        foreach (var (item, earlier) in items.Zip(before.items))
            item.GoOn(earlier);
    }

    public void Clear()
    {
        foreach (var button in container.Children)
            button.Destroy();
        items.Clear();
    }

    [Promised]
    public void Hide() => container.SetActive(false);
}
