using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Shakes the stage and the lanes' camera.</summary>
internal static class ScreenShakes
{
    private const int ShakeVibrato = 10;
    private const float ShakeRandomness = 90;
    private const float DegreesOfFullStrength = 90;

    /// <param name="stage">Seconds and strength, with a comma between.</param>
    /// <param name="camera">The same for the lanes' camera.</param>
    public static void Run(
        GameController game,
        string stage,
        string camera,
        bool position,
        bool rotation,
        bool scale
    )
    {
        Shake(game, "ScreenShake0", game.mapData?.Transform, stage, position, rotation, scale);
        var lanes = game.mainCamera.OrNone()?.Transform;
        Shake(game, "ScreenShake1", lanes, camera, position, rotation, scale);
    }

    private static void Shake(
        GameController game,
        string tag,
        Transform? one,
        string text,
        bool position,
        bool rotation,
        bool scale
    )
    {
        var parts = text.Split(',');
        float seconds = TextFields.Number(parts[0], 0);
        float strength = TextFields.Number(parts.ElementAtOrDefault(1), 0);
        if (!one.Exists() || seconds <= 0 || strength == 0)
            return;
        // One that still runs jumps to its end first, so that the next one starts from rest.
        if (position)
            Begin(
                "position",
                () => one.ShakePosition(seconds, strength, ShakeVibrato, ShakeRandomness)
            );
        if (rotation)
            Begin(
                "rotation",
                () =>
                    one.ShakeRotation(
                        seconds,
                        strength * DegreesOfFullStrength,
                        ShakeVibrato,
                        ShakeRandomness
                    )
            );
        if (scale)
            Begin("scale", () => one.ShakeScale(seconds, strength, ShakeVibrato, ShakeRandomness));

        void Begin(string kind, Func<Tween> shake)
        {
            game.World.Tweens.Kill(tag + kind, complete: true);
            // In a sequence it goes on when a zoom ends all that moves the stage, and so brings it back to its place.
            game.World.Tweens.Sequence().Append(shake()).Tagged(tag + kind);
        }
    }
}
