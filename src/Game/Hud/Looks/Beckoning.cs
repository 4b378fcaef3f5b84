using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Hud.Looks;

/// <summary>Moves an object up and down around its place, so that it is seen.</summary>
internal sealed class Beckoning : Component
{
    private const float Height = 0.12f;
    private const float Pace = 7;

    private Vector2 place;

    protected override void OnFirstFrame() => place = Transform.LocalPosition;

    protected override void OnFrame() =>
        Transform.LocalPosition =
            place + new Vector2(0, Height * MathF.Sin((float)Clock.RealTime * Pace));
}
