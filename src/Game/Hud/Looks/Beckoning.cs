using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>Moves a sign up and down between its note and the key, which are both seen, or over the note where notes rise.</summary>
internal sealed class Beckoning : Component
{
    private const float Height = 0.05f;
    private const float Pace = 7;

    /// <summary>From the line of its note.</summary>
    private float distance;

    protected override void OnFirstFrame() => distance = Transform.LocalPosition.Y;

    protected override void OnFrame()
    {
        if (GameStatic.Game is not { } game)
            return;
        float line = game.GetPerfectAreaPosition(game.isNoteDownToUp).Y;
        float place = game.isNoteDownToUp ? -distance : distance;
        float swing = Height * MathF.Sin((float)Clock.RealTime * Pace);
        Transform.Position = Transform.Position with { Y = line + place + swing };
    }
}
