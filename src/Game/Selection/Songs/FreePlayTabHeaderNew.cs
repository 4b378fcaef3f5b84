/*
 * A cell of the tab bar: SetInfo ties it to a tab's data and to the bar, and clicks are passed
 * back to that bar. The open state is read from the data's active mark, so the bar changes the
 * mark first and then has the visible cells refreshed.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Selection;

/// <summary>Shows a tab of free play.</summary>
public sealed class FreePlayTabHeaderNew : ListCell
{
    /// <summary>Seen while the tab is open, and while it is not.</summary>
    public List<GameObject> listObjectsEnable = [];

    /// <inheritdoc cref="listObjectsEnable"/>
    public List<GameObject> listObjectsDisable = [];
    public Image? icon;

    /// <summary>
    /// None until SetInfo has run; a click before that does nothing.
    /// </summary>
    private FreePlayTabHeaderControllerNew? tabBar;

    public FreePlayTabHeaderData? data { get; private set; }

    public void SetInfo(FreePlayTabHeaderControllerNew bar, FreePlayTabHeaderData shown)
    {
        (tabBar, data) = (bar, shown);
        if (icon != null)
            icon.Sprite = shown.icon ?? icon.Sprite;
        SetTabEnable(shown.active);
    }

    public void SetTabEnable(bool isOpen)
    {
        listObjectsEnable.ForEach(one => one.SetActive(isOpen));
        listObjectsDisable.ForEach(one => one.SetActive(!isOpen));
        Get<Button>()?.IsSelected = isOpen;
    }

    public void OnClickTabHeader() => tabBar?.OnClickTabHeader(this);

    /// <summary>
    /// A cell without data counts as closed.
    /// </summary>
    public override void RefreshCellView() => SetTabEnable(data?.active == true);
}
