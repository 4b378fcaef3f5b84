using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>What the player pressed answers him by itself: it lights up, or shakes its head.</summary>
internal static class Answers
{
    private const float LightSeconds = 0.7f;
    private const float LightGrowth = 0.06f;
    private const float ShakeSeconds = 0.4f;

    /// <summary>How far its ends go up and down, in units of the canvas, whatever its size.</summary>
    private const float ShakeHeight = 7;

    /// <summary>What it was pressed for is done.</summary>
    public static void LightUp(this GameObject thing)
    {
        if (!thing.IsActive)
            return;
        var light = thing.AddPiece("answer", default, new KeyFrame());
        light.Rectangle.IsFree = true;
        light.Rectangle.Fill(new(-2));
        var group = light.GameObject.Add<AlphaGroup>();
        light.Transform.ScaleTo(1 + LightGrowth, LightSeconds).Ease(Easing.OutQuad).Unscaled();
        group
            .FadeTo(0, LightSeconds)
            .Ease(Easing.InQuad)
            .Unscaled()
            .OnComplete(light.GameObject.Destroy);
    }

    /// <summary>It can't be had, or not now.</summary>
    public static void ShakeHead(this GameObject thing)
    {
        var (tweens, tilt) = (thing.World.Tweens, thing.Transform);
        if (!thing.IsActive || tweens.IsRunning(tilt))
            return;
        float degrees = ShakeHeight / (thing.Transform.Rectangle!.Width / 2) * (180 / MathF.PI);
        tilt.PunchRotation(degrees, ShakeSeconds, vibrato: 12).Unscaled().Tagged(tilt);
    }
}
