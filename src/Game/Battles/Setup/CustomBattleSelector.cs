using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Battles;

/// <summary>One thing to choose for a battle, with a way to the previous and to the next.</summary>
public abstract class CustomBattleSelector : Component
{
    public Button? btnPrev;
    public Button? btnNext;

    /// <summary>Shows what is chosen.</summary>
    public Image? picture;

    public virtual void ShowSelection() => ShowArrows(true);

    public virtual void HideSelection() => ShowArrows(false);

    /// <summary>Whether the player may choose.</summary>
    protected void ShowArrows(bool isShown)
    {
        btnPrev?.GameObject.SetActive(isShown);
        btnNext?.GameObject.SetActive(isShown);
    }

    protected void ShowPicture(Engine.Drawing.Sprite? sprite)
    {
        picture?.Sprite = sprite;
        picture?.GameObject.SetActive(sprite != null);
    }
}
