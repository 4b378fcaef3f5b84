using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>A part of a dish. All parts lie on each other, drawn 300 high, with the plate's middle 62 above the lower edge.</summary>
internal abstract record DishPiece : PaperPiece
{
    public static readonly Vector2 Size = new(202, 178);

    /// <summary>From the lower edge to where somebody stands on the plate, in units of the canvas.</summary>
    public const float Standing = 36;

    /// <summary>Where the plate's middle is.</summary>
    public const float Floor = 238;
    private const float Height = 300;

    protected override Margins Margins => new(50);

    protected sealed override void Cut(SKCanvas canvas, SKRect box)
    {
        canvas.Translate(box.MidX, box.Top);
        canvas.Scale(box.Height / Height);
        Cut(canvas);
    }

    /// <summary>Around the middle of the upper edge.</summary>
    protected abstract void Cut(SKCanvas canvas);
}

internal sealed record Plate : DishPiece
{
    protected override void Cut(SKCanvas canvas) => Draw(canvas);

    /// <summary>With its middle <see cref="DishPiece.Floor"/> below the origin.</summary>
    public static void Draw(SKCanvas canvas)
    {
        using (var foot = Shapes.Between(-56, Floor + 10, 56, Floor + 50, 14))
            canvas.Sheet(foot, "#E4873A", "#8E3A4A", lift: 6, shadow: 0.5f, lip: 0);
        using (var rim = Shapes.Oval(0, Floor, 168, 40))
            canvas.Sheet(
                rim,
                Palette.AmberLight,
                Palette.Hex("#E0782F"),
                lift: 10,
                shadow: 0.5f,
                lip: 0.6f
            );
        using (var plate = Shapes.Oval(0, Floor - 4, 154, 32))
            canvas.Sheet(plate, Palette.Hex("#F3DDC4"), Palette.Paper, lift: 0, shadow: 0, lip: 0);
        using var well = Shapes.Oval(0, Floor - 1, 108, 19);
        canvas.Fill(well, Palette.Hex("#E9CDB0"));
    }
}
