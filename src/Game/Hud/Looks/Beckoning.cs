using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Moves a sign up and down under the key of its note, or over it where notes rise. Where the window ends right there or has the
/// pause button, the sign has its place between the note and the key.
/// </summary>
internal sealed class Beckoning : Component
{
    private const float Height = 0.12f;
    private const float Pace = 7;
    private const float Radius = 0.42f;
    private const float Nearer = 0.41f;
    private const float Smaller = 0.64f;
    private const float Calmer = 0.4f;

    /// <summary>From the line of its note.</summary>
    private float distance;

    protected override void OnFirstFrame() => distance = Transform.LocalPosition.Y;

    protected override void OnFrame()
    {
        if (GameStatic.ins?.gameController is not { } game)
            return;
        float line = game.GetPerfectAreaPosition(game.isNoteDownToUp).Y;
        float place = game.isNoteDownToUp ? -distance : distance;
        bool hasRoom = !game.IsWide && MathF.Abs(line + place) + Radius <= game.mainCamera.size;
        Transform.LocalScale = new(hasRoom ? 1 : Smaller);
        float swing = Height * MathF.Sin((float)Clock.RealTime * Pace) * (hasRoom ? 1 : Calmer);
        float height = line + (hasRoom ? place : place * Nearer) + swing;
        Transform.Position = Transform.Position with { Y = height };
    }
}
