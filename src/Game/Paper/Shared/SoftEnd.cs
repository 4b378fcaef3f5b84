/*
 * Fades the ends of a scrolling row by laying a strip in the ground's own colours over each. Add
 * gives the row one strip and one component for each side. On the first frame a component brings
 * its strip in front of the row's members; after that it sets the strip's alpha from how much of
 * the row is hidden on its side.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>What is pulled over an end of a row is lost in the ground on which the row lies, and is not cut off.</summary>
internal sealed class SoftEnd : Component
{
    /// <summary>
    /// Both the width of a strip and the distance of scrolling over which it comes into full sight.
    /// </summary>
    private const float Width = 64;

    public required ScrollArea row;
    public required bool isRight;
    public required Painting veil;

    public static void Add(ScrollArea row, RowGround ground)
    {
        foreach (bool isRight in new[] { false, true })
        {
            var veil = row.GameObject.AddPiece("end", new(Width, 0), new Fading(ground, isRight));
            veil.Rectangle.AnchorMin = isRight ? Anchor.BottomRight : Anchor.BottomLeft;
            veil.Rectangle.AnchorMax = isRight ? Anchor.TopRight : Anchor.TopLeft;
            veil.Rectangle.Pivot = isRight ? Anchor.Right : Anchor.Left;
            var end = new SoftEnd
            {
                row = row,
                isRight = isRight,
                veil = veil,
            };
            row.GameObject.Add(end);
        }
    }

    /// <summary>The row has its members now, over which it lies.</summary>
    protected override void OnFirstFrame() =>
        veil.GameObject.SiblingIndex = row.GameObject.Children.Count - 1;

    protected override void OnFrame()
    {
        // With a range of 300 and a position of 284, the right side hides 16 and gets an alpha of
        // .25, while the left is held at 1. A negative amount gives 0.
        float hidden = isRight ? row.Range.X - row.Position.X : row.Position.X;
        veil.color = veil.color.WithAlpha(Math.Clamp(hidden / Width, 0, 1));
    }

    private sealed record Fading(RowGround Ground, bool IsRight) : PaperPiece
    {
        private static readonly SKColor[] Thinner =
        [
            SKColors.Black,
            SKColors.Black.Opacity(.8f),
            SKColors.Transparent,
        ];

        protected override void Cut(SKCanvas canvas, SKRect box)
        {
            // Mirrored about the middle of the strip, so that the steps below need to describe the
            // left end only.
            if (IsRight)
                canvas.Scale(-1, 1, box.MidX, 0);
            float top = box.Top - Ground.Beyond.Top * Unit;
            float bottom = box.Bottom + Ground.Beyond.Bottom * Unit;
            float left = box.Left - Ground.Beyond.Left * Unit;
            using var shape = Shapes.Between(
                left,
                top,
                box.Right * 4,
                bottom,
                Ground.Radius * Unit
            );
            // Runs over the height of the whole ground, not of the strip, so that the colours meet
            // those around it.
            using var ground = Paints.Vertical(top, bottom, Ground.Top, Ground.Bottom);
            using var thinner = Paints
                .Linear(box.Left, 0, box.Right, 0, Thinner)
                .Blend(SKBlendMode.DstIn);
            // DstIn thins whatever is already on its surface. In a layer of its own that is just
            // the ground drawn here, and Restore also ends the clip and the mirroring stays
            // outside it.
            canvas.SaveLayer();
            canvas.ClipRect(box);
            canvas.DrawPath(shape, ground);
            canvas.DrawRect(box, thinner);
            canvas.Restore();
        }
    }
}

/// <summary>The sheet or hole on which a row lies.</summary>
/// <param name="Beyond">How far it reaches beyond the row.</param>
/// <param name="Radius">Of its corners.</param>
internal sealed record RowGround(SKColor Top, SKColor Bottom, Margins Beyond, float Radius);
