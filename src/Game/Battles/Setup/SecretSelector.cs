using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Battles;

/// <summary>A choice that stays hidden as long as it is left to chance.</summary>
public abstract class SecretSelector : CustomBattleSelector
{
    /// <summary>What is chosen.</summary>
    public GameObject? selection;

    /// <summary>Stands in its place while it is hidden.</summary>
    public GameObject? unknown;

    public void AllowManualChange(bool isAllowed)
    {
        AllowSelectionButton(isAllowed);
        Show(isAllowed);
    }

    /// <summary>What is shown stays.</summary>
    public void AllowSelectionButton(bool isAllowed) => ShowArrows(isAllowed);

    public override void ShowSelection() => Show(true);

    public override void HideSelection() => Show(false);

    private void Show(bool isShown)
    {
        selection?.SetActive(isShown);
        unknown?.SetActive(!isShown);
    }
}
