using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Shakes the stage and the lanes' camera. Each text has seconds and strength, with a comma between.</summary>
public partial class GameController
{
    private const int ShakeVibrato = 10;
    private const float ShakeRandomness = 90;
    private const float DegreesOfFullStrength = 90;

    public void ScreenShakePosition(string stage, string camera) =>
        ScreenShake(stage, camera, position: true, rotation: false, scale: false);

    public void ScreenShakeRotation(string stage, string camera) =>
        ScreenShake(stage, camera, position: false, rotation: true, scale: false);

    public void ScreenShakeScale(string stage, string camera) =>
        ScreenShake(stage, camera, position: false, rotation: false, scale: true);

    public void ScreenShake(string stage, string camera, bool position, bool rotation, bool scale)
    {
        Shake("ScreenShake0", mapData?.Transform, stage, position, rotation, scale);
        Shake("ScreenShake1", mainCamera.OrNone()?.Transform, camera, position, rotation, scale);
    }

    private void Shake(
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
            World.Tweens.Kill(tag + kind, complete: true);
            // In a sequence it goes on when a zoom ends all that moves the stage, and so brings it back to its place.
            World.Tweens.Sequence().Append(shake()).Tagged(tag + kind);
        }
    }
}
