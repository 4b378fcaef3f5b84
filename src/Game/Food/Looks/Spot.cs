using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Food;

/// <summary>A place in the kitchen.</summary>
/// <param name="X">From the middle.</param>
/// <param name="Down">From the upper edge.</param>
/// <param name="Size">How large it looks there.</param>
/// <param name="Aside">Where X begins, as a share of the window's width from its middle.</param>
internal readonly record struct Spot(float X, float Down, float Size, float Aside = 0)
{
    private Vector2 Position => new(X, -Down);

    public void Take(Rectangle part)
    {
        part.World.Tweens.Kill(part.GameObject);
        HangOnTop(part);
        part.AnchoredPosition = Position;
        part.Transform.LocalScale = new(Size);
    }

    /// <summary>Leads a part that is in the kitchen already.</summary>
    public void Lead(Rectangle part, float seconds, Easing ease = Easing.InOutCubic)
    {
        part.World.Tweens.Kill(part.GameObject);
        HangOnTop(part);
        part.MoveTo(Position, seconds).Ease(ease);
        part.Transform.ScaleTo(Size, seconds).Ease(ease);
    }

    /// <summary>It keeps its width, and does not move yet.</summary>
    private void HangOnTop(Rectangle part)
    {
        float way = 0.5f + Aside - (part.AnchorMin.X + part.AnchorMax.X) / 2;
        float half = (part.AnchorMax.X - part.AnchorMin.X) / 2;
        part.AnchorMin = new(0.5f + Aside - half, 1);
        part.AnchorMax = new(0.5f + Aside + half, 1);
        part.AnchoredPosition -= new Vector2(
            way * part.GameObject.Parent!.Transform.Rectangle!.Width,
            0
        );
    }
}
