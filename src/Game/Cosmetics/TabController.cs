using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Cosmetics;

/// <summary>A strip of tabs, of which at most one is open.</summary>
public class TabController : Component
{
    /// <summary>All below it, in their order.</summary>
    protected List<TabHeader> Tabs { get; private set; } = [];

    /// <summary>Finds the tabs, also those that are not seen. Call it again when some were added.</summary>
    public void Init() => Tabs = GameObject.AllInChildren<TabHeader>(includeInactive: true);

    public void DisableAllTab() => Tabs.ForEach(tab => tab.SetActive(false));

    protected override void OnFirstFrame() => Init();
}
