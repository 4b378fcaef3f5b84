using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>Houses far away, with a light here and there.</summary>
/// <param name="Street">Where they stand.</param>
/// <param name="Lowest">From there to the eaves.</param>
/// <param name="Highest">The same.</param>
/// <param name="Foot">The colour that their walls fade to.</param>
internal sealed record TownRow(
    float Street,
    float Lowest,
    float Highest,
    SKColor Wall,
    SKColor Foot
)
{
    private const float Floor = 62;

    /// <summary>Nothing is seen of the walls below it.</summary>
    private const float Hidden = 300;

    public void Paint(SKCanvas canvas, float left, float right, Random chance)
    {
        var light = Palette.Mix(Wall, Palette.Amber, 0.6f);
        for (float x = left; x < right; )
        {
            float across = 110 + chance.NextSingle() * 80;
            float eaves = Street - Lowest - chance.NextSingle() * (Highest - Lowest);
            using (var front = Shapes.Between(x, eaves, x + across, Street))
            using (var roof = TownRoof.Cut(chance.Next(TownRoof.Kinds), x, eaves, across, 0.5f))
            using (var house = Scissors.Union(front, roof))
                canvas.Sheet(house, Wall, Foot, 4, 0.35f, 0.12f);
            for (float y = eaves + 40; y < Street - Hidden; y += Floor)
            {
                float middle = x + across * chance.Next(1, 3) / 3;
                using var pane = Shapes.RoundRect(middle - 9, y, 18, 28, 9);
                if (chance.Next(3) == 0)
                    canvas.Fill(pane, light);
            }
            x += across + 3;
        }
    }
}
