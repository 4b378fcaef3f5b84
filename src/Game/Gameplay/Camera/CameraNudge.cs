/*
 * Pushes the stage's camera 0.1 units towards the hit lane and back. Begin and End both call Stop
 * first, so at most one nudge is running and the newest hit wins.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>Every hit gives the stage a little push.</summary>
internal sealed class CameraNudge(GameController game)
{
    /// <summary>In units and seconds.</summary>
    private const float laneNudgeDistance = 0.1f;
    private const float laneNudgeOutTime = 0.1f;
    private const float laneNudgeBackTime = 0.1f;
    private readonly Dictionary<int, Tween> laneNudgeTweens = [];

    /// <summary>Moves the stage's camera a little towards the lane, and back.</summary>
    public void Begin(int lane)
    {
        if (!SettingController.IsCameraMoveEffectEnable || game.mapCamera == null)
            return;
        Stop();
        Vector2 way = lane switch
        {
            0 => new(-1, 0),
            1 => new(0, -1),
            2 => new(0, 1),
            3 => new(1, 0),
            _ => default,
        };
        var place = game.mapCamera.Transform;
        // The way out starts wherever the camera is now, but the way back ends at
        // StageCamera.Place, so quick hits cannot add up to a drift. A lane outside 0 to 3 gets no
        // push, only the return.
        laneNudgeTweens[lane] = game
            .World.Tweens.Sequence()
            .Append(place.MoveTo(place.Position + way * laneNudgeDistance, laneNudgeOutTime))
            .Append(place.MoveTo(game.StageCamera.Place, laneNudgeBackTime).Ease(Easing.InOutQuad));
    }

    /// <summary>Brings the camera back to its place.</summary>
    public void End()
    {
        // Finished nudges stay listed until Stop, so this means that none has begun since the last
        // End.
        if (laneNudgeTweens.Count == 0)
            return;
        Stop();
        if (game.mapCamera.Exists())
            game.mapCamera.Transform.MoveTo(game.StageCamera.Place, laneNudgeBackTime)
                .Ease(Easing.InOutQuad);
    }

    private void Stop()
    {
        foreach (var running in laneNudgeTweens.Values)
            running.Kill();
        laneNudgeTweens.Clear();
    }
}
