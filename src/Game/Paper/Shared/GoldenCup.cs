/*
 * Draws a golden cup with a note on its bowl, and builds a line in which that cup stands before a
 * count. The cup is drawn around the middle of its box in hundredths of the box height, so one set
 * of shapes serves any size. AddCups takes its measures from the size of the letters, so cup, gap
 * and line grow together.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>What a won battle brings.</summary>
internal sealed record GoldenCup : PaperPiece
{
    /// <summary>
    /// In a box 50 high one unit is 0.5, so the cup, from -42 to 44, comes out 43 high.
    /// </summary>
    protected override void Cut(SKCanvas canvas, SKRect box) =>
        canvas.At(box.MidX, box.MidY, box.Height / 100, () => Draw(canvas));

    private static void Draw(SKCanvas canvas)
    {
        using var handles = Shapes.Rope(
            "M -26,-34 C -52,-38 -50,2 -18,4 M 26,-34 C 52,-38 50,2 18,4",
            9
        );
        using var bowl = Shapes.Svg(
            "M -30,-42 L 30,-42 C 32,-4 20,16 6,20 L 6,30 L -6,30 L -6,20 C -20,16 -32,-4 -30,-42 Z"
        );
        using var foot = Shapes.Between(-24, 28, 24, 44, 6);
        using var flame = NoteShapes.Of(2).At(0, -13, .2f);
        // The handles go first, so that the bowl covers their inner ends.
        canvas.Fill(handles, "#E58A22");
        canvas.Sheet(bowl, "#FFE08A", "#FFAE2E", shadow: 0, lip: 0);
        canvas.Crescent(bowl, Palette.Hex("#D9731F").Opacity(.5f), -7, -3);
        canvas.Sheet(foot, "#F5A030", "#D9731F", shadow: 0, lip: 0);
        canvas.Fill(flame, "#D9631F");
    }
}

internal static class Cups
{
    /// <summary>How many cups somebody has, or needs.</summary>
    /// <param name="size">Of the letters.</param>
    public static GameObject AddCups(this GameObject parent, string count, float size)
    {
        var line = new GameObject("cups", parent);
        line.Add(new Row { Spacing = new(size * 0.25f, 0), Align = new(0, 0.5f) });
        var place = line.Transform.Rectangle!;
        (place.SizeOffset, place.FitWidth) = (new(0, size * 1.25f), true);
        line.AddPiece("cup", new(size * 1.15f), new GoldenCup());
        line.AddLabel(count, new(size, Palette.Ink, InterfaceFonts.Title));
        return line;
    }
}
