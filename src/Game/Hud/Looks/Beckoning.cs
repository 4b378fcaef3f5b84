using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Hud.Looks;

/// <summary>Moves a sign up and down over its note, or under it where notes rise.</summary>
internal sealed class Beckoning : Component
{
    private const float Height = 0.12f;
    private const float Pace = 7;

    private Vector2 place;

    protected override void OnFirstFrame()
    {
        place = Transform.LocalPosition;
        if (GameStatic.ins?.gameController is { isNoteDownToUp: true })
            place.Y = -place.Y;
    }

    protected override void OnFrame() =>
        Transform.LocalPosition =
            place + new Vector2(0, Height * MathF.Sin((float)Clock.RealTime * Pace));
}
