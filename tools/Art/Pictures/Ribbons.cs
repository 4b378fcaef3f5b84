namespace Lanternfall.Art.Pictures;

/// <summary>What a long note draws behind it: a ribbon of paper that lies below its head.</summary>
public static class Ribbons
{
    private const float Half = 31;
    private const float Rim = 9;

    /// <summary>From so far above 0 down to the round end so far below.</summary>
    public static void Draw(SKCanvas canvas, int lane, float above, float below)
    {
        using var paper = Shapes.Between(-Half, -above, Half, below, Half);
        using var ribbon = Shapes.Between(-Half + Rim, -above, Half - Rim, below - Rim, Half - Rim);
        using var fill = Paints.Fill(Palette.Mix(Palette.LaneLight[lane], Palette.Lane[lane], .8f));
        canvas.Sheet(paper, Palette.Paper, Palette.Paper, lift: 7, shadow: .55f, lip: 0);
        canvas.DrawPath(ribbon, fill);
        canvas.Inside(
            ribbon,
            () =>
            {
                using var shade = Paints.Fill(Palette.LaneDark[lane].Opacity(.45f));
                using var gleam = Paints.Fill(SKColors.White.Opacity(.4f));
                canvas.DrawRect(10, -above, 30, above + below, shade);
                canvas.DrawRect(-14, -above, 6, above + below, gleam);
            }
        );
    }
}
