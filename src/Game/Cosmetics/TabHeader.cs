using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

/// <summary>A strip of tabs, of which at most one is open.</summary>
public class TabController : Component
{
    /// <summary>All below it, in their order.</summary>
    protected List<TabHeader> Tabs { get; private set; } = [];

    /// <summary>The one that was asked for last. It may still wait for an answer before it opens.</summary>
    internal TabHeader? wanted;

    /// <summary>Finds the tabs, also those that are not seen. Call it again when some were added.</summary>
    public void Init() => Tabs = GameObject.AllInChildren<TabHeader>(includeInactive: true);

    public void DisableAllTab() => Tabs.ForEach(tab => tab.SetActive(false));

    protected override void OnFirstFrame() => Init();
}

/// <summary>A tab that shows whether it is the open one of its strip.</summary>
public class TabHeader : Component
{
    private static readonly SKColorF Closed = new(1, 1, 1);

    public bool active;

    /// <summary>Seen while the tab is open.</summary>
    public List<GameObject> listObjActive = [];

    /// <summary>Seen while it is closed.</summary>
    public GameObject? objInActive;
    public Label? text;

    [Setting]
    public Signal onActive { get; private set; } = new();

    [Setting]
    public Signal onInActive { get; private set; } = new();

    /// <summary>What the tab shows has come from the network.</summary>
    public Signal OnLoadedResourceEvent { get; } = new();

    private protected TabController? Strip =>
        GameObject.InParents<TabController>(includeInactive: true);

    /// <summary>Opening a tab closes the others of its strip.</summary>
    public virtual void SetActive(bool isOpen)
    {
        if (isOpen)
            Strip?.wanted = this;
        if (isOpen && !active)
            Strip?.DisableAllTab();
        active = isOpen;
        listObjActive.ForEach(one => one.SetActive(isOpen));
        objInActive?.SetActive(!isOpen);
        text?.color = isOpen ? GameConfig.mainColor : Closed;
        (isOpen ? onActive : onInActive).Raise();
    }
}
