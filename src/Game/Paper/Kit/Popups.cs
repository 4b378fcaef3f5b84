using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Questions and news over a darkened screen.</summary>
public static class Popups
{
    /// <summary>Of an answer, wide as the popup lets it be.</summary>
    public static readonly Vector2 Answer = new(300, Space.Button);

    private const float Rosette = 76;

    /// <summary>
    /// The darkened screen around a popup of its own, switched off until it is wanted. A press beside the popup or the back
    /// key switches it off again.
    /// </summary>
    public static GameObject AddPopupLayer(this GameObject canvas)
    {
        var layer = new GameObject("popup", canvas);
        layer.Add<Rectangle>().Fill();
        layer.SetActive(false);
        var outside = Veil.Add(layer, "outside");
        outside.GameObject.Add<Button>().TakesBackKey().Clicked.Bind(() => layer.SetActive(false));
        return layer;
    }

    /// <summary>
    /// A sheet under a rosette that grows with what is put on it, from the top down: texts first, then the answers. The
    /// first answer is the one that most players want; it alone is amber.
    /// </summary>
    public static GameObject AddPopup(
        this GameObject parent,
        Icon icon,
        Skin skin,
        float width = 380
    )
    {
        var popup = parent.AddCard(new(width, 0)).At(Anchor.Middle);
        var sheet = popup.Transform.Rectangle!;
        sheet.FitHeight = true;
        popup.Add(
            new Column
            {
                Padding = new(Space.Inset, Space.Inset, Space.Inset, Rosette / 2 + 14),
                Spacing = new(0, 12),
                FillAcross = true,
            }
        );
        var rosette = popup.AddRosette(icon, skin, Rosette).At(Anchor.Top, 0, 4 - Rosette / 2);
        rosette.Transform.Rectangle!.IsFree = true;
        popup.SettlesIn().Add<KeyAnswer>();
        return popup;
    }
}
