using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

public enum BadgeShape
{
    /// <summary>With round ends, as wide as its words.</summary>
    Pill,

    /// <summary>For whatever is awarded or announced.</summary>
    Rosette,
}

/// <summary>A small sheet that informs and is not pressed.</summary>
public sealed record Badge(BadgeShape Shape, Skin Skin, bool OnPaper) : PaperPiece
{
    protected override Margins Margins => new(30, 36, 30, 26);

    protected override float? Ends(float height) => Shape == BadgeShape.Pill ? height + 60 : null;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var shape = Outline(box);
        using var fill = Skin.Paint(box);
        canvas.Sheet(
            shape,
            fill,
            lift: 5,
            shadow: .36f,
            lip: .45f,
            shade: OnPaper ? Palette.PaperShadow : Palette.Night0
        );
    }

    private SKPath Outline(SKRect box) =>
        Shape == BadgeShape.Pill
            ? Shapes.Pill(box)
            : Shapes
                .Star(MathF.Min(box.Width, box.Height) / 2, .84f, 10, .12f)
                .At(box.MidX, box.MidY);
}
