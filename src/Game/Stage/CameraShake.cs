/*
 * Moves one transform at random around a remembered rest position while a timer runs down. Shake,
 * called directly or by name through Calls, only sets that timer; OnFrame does the moving and puts
 * the transform back when the time is up. The rest position is read on enabling, so camTransform
 * has to stand where it belongs by then.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Shakes the camera, less and less.</summary>
public sealed class CameraShake : Singleton<CameraShake>, IClipTarget
{
    private static readonly ClipCalls<CameraShake> Calls = new ClipCalls<CameraShake>().OnNumber(
        nameof(Shake),
        static (one, duration) => one.Shake(duration)
    );

    private const float ShareOfWay = 0.3f;

    /// <summary>What shakes; the main camera if nothing else is said.</summary>
    public Transform? camTransform;

    /// <summary>Seconds left.</summary>
    public float shakeDuration;

    /// <summary>How far it goes, in units, for each second that is left.</summary>
    public float shakeAmount = 0.7f;
    /// <summary>
    /// At 2, a shake of one second is over in half a second.
    /// </summary>
    public float decreaseFactor = 1;

    private Vector2 restLocalPosition;

    ClipCalls IClipTarget.ClipCalls => Calls;

    /// <summary>
    /// Replaces the time left, even by a shorter one.
    /// </summary>
    public void Shake(float duration) => shakeDuration = duration;

    protected override void OnWake()
    {
        base.OnWake();
        if (camTransform != null)
            return;
        Log.Warning(
            "[CameraShake] camTransform no assigned! Will be taken the MainCamera's transform."
        );
        camTransform = Camera.Main?.Transform;
    }

    protected override void OnEnabled() =>
        restLocalPosition = camTransform?.LocalPosition ?? default;

    protected override void OnFrame()
    {
        if (!camTransform.Exists())
            return;
        if (shakeDuration <= 0)
        {
            shakeDuration = 0;
            camTransform.LocalPosition = restLocalPosition;
            return;
        }
        // The reach shrinks with the time: 0.7 with 0.5 seconds left gives at most 0.35 units.
        var goal = restLocalPosition + PointInCircle() * shakeAmount * shakeDuration;
        camTransform.LocalPosition = Vector2.Lerp(camTransform.LocalPosition, goal, ShareOfWay);
        shakeDuration -= Clock.FrameTime * decreaseFactor;
    }

    private Vector2 PointInCircle()
    {
        var (y, x) = MathF.SinCos(World.Random.NextSingle() * MathF.Tau);
        // The root spreads the points evenly over the disc; without it they would crowd around the
        // middle.
        return new Vector2(x, y) * MathF.Sqrt(World.Random.NextSingle());
    }
}
