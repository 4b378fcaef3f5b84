using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>How much room the singers take.</summary>
public partial class MapData
{
    /// <summary>From the stage's middle to the farthest hand that a singer ever stretches out, in units of the stage.</summary>
    internal float SingersReach =>
        new[] { myPlayer, opPlayer }
            .Concat(myPlayers)
            .Concat(opPlayers)
            .Where(one => one.Exists())
            .Max(one => ReachOf(one!) as float?)
        ?? 0;

    private float ReachOf(Character singer)
    {
        var poses = singer.animator?.Animation?.Clips.SelectMany(clip => clip.Pictures) ?? [];
        if (singer.spriteRenderer.OrNone() is not { } body)
            return 0;
        var place = body.Transform.World * Affine.Inverse(Transform.World);
        return poses
                .Append(body.sprite)
                .OfType<Sprite>()
                .Select(pose => pose.Bounds.Placed(place))
                .Max(room => MathF.Max(-room.Min.X, room.Max.X) as float?)
            ?? 0;
    }
}
