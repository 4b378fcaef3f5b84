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
            .Where(singer => singer.Exists())
            .Select(singer => ReachOf(singer!))
            .DefaultIfEmpty()
            .Max();

    private float ReachOf(Character singer)
    {
        if (singer.spriteRenderer.OrNone() is not { } body)
            return 0;
        var place = body.Transform.World * Affine.Inverse(Transform.World);
        var poses = singer.animator?.Animation?.Clips.SelectMany(clip => clip.Pictures) ?? [];
        return poses
            .Append(body.sprite)
            .OfType<Sprite>()
            .Select(pose => pose.Bounds.Placed(place))
            .Select(room => MathF.Max(-room.Min.X, room.Max.X))
            .DefaultIfEmpty()
            .Max();
    }
}
