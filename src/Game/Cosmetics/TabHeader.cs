using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

/// <summary>A tab that shows whether it is the open one of its strip.</summary>
public class TabHeader : Component
{
    private static readonly SKColorF Closed = new(1, 1, 1);

    public bool active;

    /// <summary>Seen while the tab is open.</summary>
    public List<GameObject> listObjActive = [];
    public Label? text;

    /// <summary>Opening a tab closes the others of its strip.</summary>
    public void SetActive(bool isOpen)
    {
        if (isOpen && !active)
            GameObject.InParents<TabController>(includeInactive: true)?.DisableAllTab();
        active = isOpen;
        listObjActive.ForEach(one => one.SetActive(isOpen));
        text?.color = isOpen ? GameConfig.mainColor : Closed;
    }
}
