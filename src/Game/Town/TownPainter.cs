using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>
/// Paints the town at one side of the scenes. x counts from their edge outwards; lengths are those of the scenes, which are
/// 1920 high.
/// </summary>
/// <param name="side">-1 for the left one, 1 for the right one.</param>
/// <param name="isBeside">Whether upright scenes stand next to it, and no wide one before it.</param>
internal sealed class TownPainter(
    SKCanvas canvas,
    float width,
    int side,
    bool isBeside,
    TownColours colours
)
{
    public const float Height = 1920;

    /// <summary>From the middle of the scenes to their edge.</summary>
    private const float Edge = Height * 3 / 8;
    private const float Street = 1806;

    /// <summary>How thick those are between which the scenes hang.</summary>
    private const float Post = 40;

    /// <summary>Of the lanterns on a wire.</summary>
    private static readonly SKColor[] Lights = [Palette.Amber, Palette.Rose, Palette.Teal];

    public List<TownLamp> Lamps { get; } = [];

    public void Paint()
    {
        PaintSky();
        PaintStars();
        PaintSkyLanterns();
        PaintRoofs();
        PaintHouses();
        PaintStreet();
        PaintStrollers();
        if (isBeside)
            PaintShadow();
        HangGarland();
        if (isBeside)
            RaisePost();
    }

    /// <summary>Sheets with openings around the scenes, each larger and darker than the one behind it.</summary>
    private void PaintSky()
    {
        const int count = 5;
        var light = Palette.Mix(colours.Far, colours.Near, 0.15f);
        canvas.DrawColor(light);
        for (int i = 0; i < count; i++)
        {
            using var sheet = Shapes.Frame(
                new(-60, -60, width + 60, Height + 60),
                -Edge,
                820,
                Edge + 40 + i * 230,
                700 + i * 190,
                13 + i * 2,
                0.04f,
                0.2f + i * 0.37f + side
            );
            var colour = Palette.Mix(light, colours.Dark, MathF.Pow((i + 1f) / count, 0.7f));
            canvas.Sheet(sheet, colour, colour, 8, 0.5f, 0);
        }
    }

    private void PaintStars()
    {
        const float apart = 20;
        var chance = Chance(1);
        using var star = Paints.Fill(Palette.Glow);
        for (float x = 0; x < width; x += apart)
        {
            star.Color = Palette.Glow.Opacity(0.15f + chance.NextSingle() * 0.45f);
            float radius = 1.5f + chance.NextSingle() * 2.5f;
            canvas.DrawCircle(x, chance.NextSingle() * 1100, radius, star);
        }
    }

    /// <summary>Somebody has let them fly; the farther they are, the smaller and the paler.</summary>
    private void PaintSkyLanterns()
    {
        const float apart = 118;
        var chance = Chance(4);
        for (float x = 90; x < width + apart; x += apart)
        {
            float near = chance.NextSingle();
            float y = 270 + chance.NextSingle() * 520;
            SkyLantern.Paint(
                canvas,
                x + 60 * chance.NextSingle(),
                y,
                0.35f + 0.75f * near * near,
                Palette.Mix(colours.Far, Lights[chance.Next(Lights.Length)], 0.55f + 0.45f * near)
            );
        }
    }

    /// <summary>The town behind the houses.</summary>
    private void PaintRoofs()
    {
        var wall = Palette.Mix(colours.Night, colours.Far, 0.85f);
        var distance = new TownRow(Street, Lowest: 520, Highest: 850, wall, colours.Night);
        distance.Paint(canvas, -40, width, Chance(2));
    }

    private void PaintHouses()
    {
        var chance = Chance(3);
        for (float x = 36; x < width; )
        {
            float eaves = Street - 350 - chance.NextSingle() * 330;
            var house = new TownHouse(canvas, x, eaves, chance);
            house.Paint(Street, colours, Lamps);
            PlantLamp(house.Right + 40);
            x = house.Right + 80;
        }
    }

    private void PlantLamp(float x)
    {
        using (var post = Shapes.Capsule(x, Street - 220, x, Street + 20, 6))
            canvas.Fill(post, colours.Dark);
        AddLantern(x, Street - 272, 1.4f, Palette.Amber);
    }

    private void PaintStreet()
    {
        using var street = Shapes.Build(line =>
        {
            line.MoveTo(-40, Height + 40);
            line.LineTo(-40, Street);
            for (float x = -40; x < width + 40; x += 360)
                line.CubicTo(x + 120, Street - 34, x + 240, Street + 26, x + 360, Street - 4);
            line.LineTo(width + 400, Height + 40);
            line.Close();
        });
        var stone = Palette.Mix(colours.Night, colours.Far, 0.3f);
        canvas.Sheet(street, stone, Palette.Night0, -8, 0.55f, 0.16f);
    }

    /// <summary>They have come to watch.</summary>
    private void PaintStrollers()
    {
        var chance = Chance(5);
        for (float x = 130; x < width; x += 150 + chance.NextSingle() * 260)
        {
            int who = chance.Next(20);
            float y = Street + 52 + chance.NextSingle() * 34;
            using (var shade = Paints.Fill(Palette.Night0.Opacity(0.5f)).Blur(6))
                canvas.DrawOval(x, y + 3, 44, 9, shade);
            canvas.At(x, y, 1.7f, () => Townsperson.Draw(canvas, who));
        }
    }

    private void HangGarland()
    {
        const float span = 620;
        const float top = 96;
        const float sag = 80;
        const int count = 7;
        for (float x = isBeside ? Post : 0; x < width; x += span)
        {
            using (
                var wire = Shapes.Build(line =>
                {
                    line.MoveTo(x, top);
                    line.QuadTo(x + span / 2, top + sag * 2, x + span, top);
                })
            )
                canvas.Stroke(wire, Palette.Night0, 4);
            for (int i = 0; i < count; i++)
            {
                var at = PaperLantern.Sag(x, top, x + span, top, sag, (i + 0.5f) / count);
                AddLantern(at.X, at.Y - 2, 0.9f, Lights[i % Lights.Length]);
            }
        }
    }

    private void AddLantern(float x, float y, float size, SKColor colour)
    {
        PaperLantern.Draw(canvas, x, y, size, colour, lit: true);
        Lamps.Add(new(new(x, y + 26 * size), 80 * size, colour));
    }

    /// <summary>The scenes float before the town.</summary>
    private void PaintShadow()
    {
        const float reach = 100;
        var dark = Palette.Night0;
        SKColor[] steps = [dark.Opacity(0.8f), dark.Opacity(0.28f), dark.Opacity(0)];
        using var shade = Paints.Linear(0, 0, reach, 0, steps, [0, 0.35f, 1]);
        canvas.DrawRect(0, 0, reach, Height, shade);
    }

    /// <summary>The scenes are a theatre on the square.</summary>
    private void RaisePost()
    {
        const float apart = 120;
        const float middle = Post / 2 + 3;
        using (var post = Shapes.Between(-20, -20, Post, Height + 20, 6))
        using (var wood = Paints.Linear(0, 0, Post, 0, [colours.Near, colours.Far]))
            canvas.Sheet(post, wood);
        using (var edge = Paints.Vertical(0, Height, Palette.AmberLight, Palette.Ember))
            canvas.DrawRect(0, 0, 6, Height, edge);
        for (float y = apart / 2; y < Height; y += apart)
        {
            canvas.Glow(middle, y, 26, Palette.Amber, 0.5f);
            using var bulb = Shapes.Circle(middle, y, 8);
            canvas.Fill(bulb, Palette.Glow);
            Lamps.Add(new(new(middle, y), 46, Palette.Amber));
        }
    }

    /// <summary>Every layer has its own, so that a wider window shows more of the same town.</summary>
    private Random Chance(int layer) => new(1800 + 10 * layer + side);
}
