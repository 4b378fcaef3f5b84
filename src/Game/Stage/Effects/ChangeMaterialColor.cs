/*
 * Sets a random entry of the colours on the material when a clip or other code calls ChangeColor.
 * Each draw is independent, so a colour may come twice running; without colours or a material
 * nothing changes.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>Gives a material one of several colours, and with it everything that wears it.</summary>
public sealed class ChangeMaterialColor : Component, IClipTarget
{
    private static readonly ClipCalls<ChangeMaterialColor> Calls =
        new ClipCalls<ChangeMaterialColor>().On(
            nameof(ChangeColor),
            static one => one.ChangeColor()
        );

    public Material? targetMaterial;
    public SKColorF[] colors = [];

    ClipCalls IClipTarget.ClipCalls => Calls;

    public void ChangeColor()
    {
        if (colors.Length > 0)
            targetMaterial?.SetColor(colors[World.Random.Next(colors.Length)]);
    }
}
