/*
 * Pushes the map camera one step towards the given lane and eases it back to its resting place.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>Every hit gives the stage a little push.</summary>
public partial class GameController
{
    /// <summary>Moves the stage's camera a little towards the lane, and back.</summary>
    public void NudgeMapCamera(int lane)
    {
        if (!SettingController.IsCameraMoveEffectEnable || mapCamera == null)
            return;
        // Nudges of other lanes end too, since they all move the same camera.
        foreach (var running in laneNudgeTweens.Values)
            running.Kill();
        laneNudgeTweens.Clear();
        Vector2 way = lane switch
        {
            0 => new(-1, 0),
            1 => new(0, -1),
            2 => new(0, 1),
            3 => new(1, 0),
            _ => default,
        };
        var place = mapCamera.Transform;
        // The way back ends at the fixed start position, not where this nudge began, so one cut
        // short leaves no lasting offset.
        laneNudgeTweens[lane] = World
            .Tweens.Sequence()
            .Append(place.MoveTo(place.Position + way * laneNudgeDistance, laneNudgeOutTime))
            .Append(place.MoveTo(mapCameraStartPosition, laneNudgeBackTime).Ease(Easing.InOutQuad));
    }
}
