using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using SkiaSharp;

namespace Lanternfall.Game.Shooting;

/// <summary>
/// Lights the notes that the beam falls on. The others are dim, but keep their colours, and the player's stand out from the
/// rival's.
/// </summary>
internal sealed class BeamLight(ShottingGameController game) : Component
{
    /// <summary>How near to the middle of the beam a note is lit.</summary>
    private const float Reach = 0.9f;
    private const float Edge = 0.6f;

    private static readonly SKColorF Dim = new(0.9f, 0.87f, 0.98f);
    private static readonly SKColorF RivalsDim = new(0.46f, 0.42f, 0.72f);

    protected override void OnLateFrame()
    {
        foreach (var box in game.notes)
            Shade(box, game.currentGun.OrNone() is { } gun ? LightAt(gun, box) : 0);
    }

    private static float LightAt(GunController gun, BoxBase box)
    {
        if (box.isTouched)
            return 1;
        var way = gun.Aim - gun.gunTrans.Position;
        float middle =
            gun.gunTrans.Position.X
            + way.X * (box.boxPosition.Y - gun.gunTrans.Position.Y) / Math.Max(way.Y, 0.1f);
        float light = 1 + Edge - Math.Abs(box.boxPosition.X - middle) / Reach;
        return Math.Clamp(light, 0, 1) * gun.beam.color.Alpha;
    }

    private static void Shade(BoxBase box, float light)
    {
        var own = box.customColors[box.lane % box.customColors.Length];
        var dim = box.isOpponent ? RivalsDim : Dim;
        var color = new SKColorF(
            own.Red * float.Lerp(dim.Red, 1, light),
            own.Green * float.Lerp(dim.Green, 1, light),
            own.Blue * float.Lerp(dim.Blue, 1, light)
        );
        box.icon.color = color.WithAlpha(box.icon.color.Alpha);
        box.line?.color = color.WithAlpha(box.line.color.Alpha);
        box.lineEnd?.color = color.WithAlpha(box.lineEnd.color.Alpha);
    }
}
