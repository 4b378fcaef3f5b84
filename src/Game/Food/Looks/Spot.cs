using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Food;

/// <summary>A place in the kitchen.</summary>
/// <param name="X">From the middle.</param>
/// <param name="Down">From the upper edge.</param>
/// <param name="Size">How large it looks there.</param>
internal readonly record struct Spot(float X, float Down, float Size)
{
    private Vector2 Position => new(X, -Down);

    public void Take(Rectangle part)
    {
        part.World.Tweens.Kill(part.GameObject);
        part.AnchorMin = part.AnchorMax = Anchor.Top;
        part.AnchoredPosition = Position;
        part.Transform.LocalScale = new(Size);
    }

    /// <summary>Leads a part that is in the kitchen already.</summary>
    public void Lead(Rectangle part, float seconds, Easing ease = Easing.InOutCubic)
    {
        part.World.Tweens.Kill(part.GameObject);
        part.MoveTo(Position, seconds).Ease(ease);
        part.Transform.ScaleTo(Size, seconds).Ease(ease);
    }
}
