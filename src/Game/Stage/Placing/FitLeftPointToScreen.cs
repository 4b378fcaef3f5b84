using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>Scales its object so that a point on its left reaches the left edge of the screen.</summary>
public sealed class FitLeftPointToScreen : Component
{
    public GameObject? leftPoint;

    /// <summary>Kept free at the edge, in units of the stage.</summary>
    public float padding;

    protected override void OnFirstFrame()
    {
        if (leftPoint == null || Camera.Main is not { } camera)
            return;
        float reach = MathF.Abs(leftPoint.Transform.Position.X) + padding;
        var screen = World.Screen.Size;
        float shape =
            PresentPlay.ins?.Traits.IsLandscape == true ? screen.Y / screen.X : screen.X / screen.Y;
        if (reach > 0)
            Transform.LocalScale *= camera.size * shape / reach;
    }
}
