using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>
/// Turns its object when a clip of the stage asks for it. A text has the angles about three axes, of which only the last
/// can be seen, then seconds and how many times.
/// </summary>
public sealed class StageObjectAnimation : Component, IClipTarget
{
    private static readonly ClipCalls<StageObjectAnimation> Calls =
        new ClipCalls<StageObjectAnimation>()
            .OnText(nameof(RotateObject), static (one, text) => one.RotateObject(text))
            .OnText(
                nameof(RotateObjectByValue),
                static (one, text) => one.RotateObjectByValue(text)
            )
            .OnObject(
                nameof(SetLogicTrigger),
                static (one, trigger) => one.SetLogicTrigger(trigger?.Get<LogicTrigger>())
            );

    private LogicTrigger? logicTrigger;

    ClipCalls IClipTarget.ClipCalls => Calls;

    /// <summary>Set off at the end of every turn.</summary>
    public void SetLogicTrigger(LogicTrigger? trigger) => logicTrigger = trigger;

    /// <summary>To an angle in the world.</summary>
    public void RotateObject(string text)
    {
        if (Read(text) is var (degrees, seconds, times))
            Turn(() => Transform.RotateTo(degrees, seconds), times);
    }

    /// <summary>By an angle.</summary>
    public void RotateObjectByValue(string text)
    {
        if (Read(text) is not var (degrees, seconds, times))
            return;
        float start = (Transform.Rotation + 360) % 360;
        Turn(() => Transform.LocalRotateTo(start + degrees, seconds), times);
    }

    private static (float Degrees, float Seconds, int Times)? Read(string text)
    {
        var fields = new TextFields(text);
        return
            fields.TryTriple(0, out var angles)
            && fields.TryNumber(1, out float seconds)
            && fields.TryInteger(2, out int times)
            ? (angles.Z, seconds, times)
            : null;
    }

    private void Turn(Func<Tween> turn, int times)
    {
        World.Tweens.Kill(Transform);
        World
            .Tweens.Sequence()
            .Append(turn())
            .Call(() => logicTrigger.OrNone()?.Trigger())
            .Loop(times)
            .Tagged(Transform);
    }
}
