/*
 * Paints the unmoving background once into a single picture, which HopRoad draws before all else
 * in every frame. Paint chooses a scale at which the canal is 1080 units wide, and the helpers
 * count in those units. They work from back to front on one canvas, so their order matters: the
 * water hides the lower edges of the sky and the steps, and the banks lie over the water. Only a
 * wide view gets the dusk and the skyline, which go over the banks.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// What never moves: the night, the gate at the end of the canal with a hole for the stage, the water and its banks.
/// </summary>
internal static class HopScenery
{
    /// <summary>Of the hole for the stage, as shares of the canal's width.</summary>
    public const float GateRadius = 0.236f;
    public const float GateHeight = 0.43f;

    /// <summary>From its middle down to the water.</summary>
    public const float GateFoot = 0.2188f;

    /// <summary>Where the canal begins, below the stage.</summary>
    public const float Threshold = 0.655f;

    /// <summary>Of the canal.</summary>
    private const float Wide = 1080;
    /// <summary>
    /// An even number, so that lit and dark lamps also take turns where the ring closes.
    /// </summary>
    private const int Lamps = 22;

    public static Picture Paint(HopView view, HopTheme theme)
    {
        float scale = view.Width / Wide;
        // A canal 540 pixels wide gives a scale of 0.5: the screen becomes twice as large in
        // units, and the canvas shrinks it back to the same pixels.
        var whole = view with
        {
            Screen = new(view.Screen.Width / scale, view.Screen.Height / scale),
        };
        return Picture.Paint(
            (int)view.Screen.Width,
            (int)view.Screen.Height,
            canvas =>
            {
                canvas.Scale(scale);
                PaintSky(canvas, whole, theme);
                PaintGate(canvas, whole);
                PaintWater(canvas, whole, theme);
                PaintBanks(canvas, whole, theme);
                if (whole.IsWide)
                    PaintSkyline(canvas, whole, theme);
            }
        );
    }

    private static void PaintSky(SKCanvas canvas, HopView view, HopTheme theme)
    {
        var (x, y) = (view.Screen.Width / 2, view.Gate);
        using (
            var light = Paints.Radial(
                x,
                y + 40,
                700,
                [Palette.AmberLight, Palette.Hex("#FF9E7A"), theme.Light, theme.Middle],
                [0.3f, 0.42f, 0.58f, 1]
            )
        )
            canvas.DrawRect(0, 0, view.Screen.Width, view.Horizon + 40, light);
        // Cut sheets around the light, each larger and darker than the one behind it.
        for (int i = 0; i < 4; i++)
        {
            // The holes have radii of 336, 420, 504 and 588, so each sheet leaves a rim of the one
            // behind it in sight. The outer edges lie 60 beyond the screen and 80 below the
            // horizon, where the water covers them.
            using var sheet = Shapes
                .Between(-60, -60, view.Screen.Width + 60, view.Horizon + 80)
                .Without(Cloud(x, y + 10, 336 + i * 84, 10 + i * 2, i * 0.37f));
            var top = Palette.Mix(theme.Middle, theme.Deep, 0.2f + i * 0.27f);
            canvas.Sheet(sheet, top, Palette.Mix(top, theme.Light, 0.22f), 8, 0.5f, 0.14f);
        }
        // A fixed seed gives the same pattern whenever the picture is painted again, as for a
        // window of another size. Each star takes four numbers in order, so one more call in the
        // loop would move all the stars after it.
        var chance = new Random(7);
        using var star = Paints.Fill(Palette.Glow);
        for (int i = 0; i < 46; i++)
        {
            star.Color = Palette.Glow.Opacity(0.25f + chance.NextSingle() * 0.6f);
            canvas.DrawCircle(
                chance.NextSingle() * view.Screen.Width,
                chance.NextSingle() * 520,
                1.5f + chance.NextSingle() * 2.2f,
                star
            );
        }
    }

    /// <summary>
    /// The corners lie on the radius, the control points between them at 1.17 of it. A quadratic
    /// curve goes only part of the way to its control point: with 10 bows and a radius of 336 they
    /// reach out to about 356. The turn is a share of a full circle.
    /// </summary>
    private static SKPath Cloud(float x, float y, float radius, int bows, float turn) =>
        Shapes.Build(line =>
        {
            for (int i = 0; i <= bows; i++)
            {
                var corner = Point(i, 1);
                if (i == 0)
                    line.MoveTo(corner);
                else
                    line.QuadTo(Point(i - 0.5f, 1.17f), corner);
            }
            line.Close();

            SKPoint Point(float number, float share)
            {
                float angle = (number / bows + turn) * MathF.Tau;
                return new(
                    x + MathF.Cos(angle) * radius * share,
                    y + MathF.Sin(angle) * radius * share
                );
            }
        });

    private static void PaintGate(SKCanvas canvas, HopView view)
    {
        var (x, y) = (view.Screen.Width / 2, view.Gate);
        const float radius = GateRadius * Wide;
        canvas.Glow(x, y, radius * 2, Palette.Amber, 0.75f);
        using (var ring = Shapes.Ring(x, y, radius + 42, radius))
            canvas.Sheet(ring, "#FFE2A0", "#E98237", lift: 10, shadow: 0.6f, lip: 0.6f);
        using (var inner = Shapes.Ring(x, y, radius + 12, radius - 2))
            canvas.Fill(inner, "#B14B3C");
        for (int i = 0; i < Lamps; i++)
        {
            float angle = (i + 0.5f) * MathF.Tau / Lamps;
            // In the middle of the band that is left between the inner ring, 12 outside the hole,
            // and the rim at 42.
            var lamp = new SKPoint(
                x + MathF.Cos(angle) * (radius + 27),
                y + MathF.Sin(angle) * (radius + 27)
            );
            canvas.Glow(lamp.X, lamp.Y, 26, Palette.Glow, i % 2 == 0 ? 0.9f : 0);
            using var bulb = Shapes.Circle(lamp.X, lamp.Y, 6);
            canvas.Fill(bulb, i % 2 == 0 ? SKColors.White : Palette.Hex("#9A5A3C"));
        }
        // Clear makes the circle transparent, whatever the colour of the paint. It has to follow
        // the sky, the glow and the rings, which all reach into the circle, and to come before the
        // shadow, which would be wiped away with them.
        using var hole = Paints.Fill(SKColors.Black).Blend(SKBlendMode.Clear);
        canvas.DrawCircle(x, y, radius, hole);
        using var edge = Shapes.Circle(x, y, radius);
        canvas.InnerShadow(edge, Palette.Night0.Opacity(0.6f), 26, 12);
    }

    private static void PaintWater(SKCanvas canvas, HopView view, HopTheme theme)
    {
        float top = view.Horizon;
        float bottom = view.Screen.Height;
        float middle = view.Screen.Width / 2;
        for (int i = 0; i < 3; i++)
        {
            // From back to front the steps are 380, 448 and 516 wide, and each starts 13 lower
            // than the last. All of them end below the horizon, where the water is drawn over
            // them.
            using var step = Shapes.RoundRect(
                middle - 190 - i * 34,
                top - 34 + i * 13,
                380 + i * 68,
                60,
                10
            );
            canvas.Sheet(
                step,
                Palette.Mix(Palette.AmberLight, theme.Light, i * 0.3f),
                Palette.Mix(Palette.Ember, theme.Light, 0.3f + i * 0.2f),
                lift: 5,
                shadow: 0.4f,
                lip: 0.4f
            );
        }
        using (
            var water = Paints.Linear(
                0,
                top,
                0,
                bottom,
                [theme.Haze, theme.Light, theme.Middle, theme.Deep, Palette.Night1],
                [0, 0.07f, 0.28f, 0.68f, 1]
            )
        )
            canvas.DrawRect(0, top, view.Screen.Width, bottom - top, water);
        // The light of the gate, drawn out on the water towards the eye.
        canvas.Save();
        // The glow has its middle on the horizon, so without the clip its upper half would shine
        // over the gate and the steps.
        canvas.ClipRect(new(0, top, view.Screen.Width, bottom));
        canvas.Translate(middle, top);
        // Turns the circle of 820 into an ellipse that reaches 820 down but only 295 to each side.
        canvas.Scale(0.36f, 1);
        canvas.Glow(0, 0, 820, Palette.Amber, 0.85f);
        canvas.Restore();
    }

    /// <summary>The rest of the town, seen between the houses at the canal.</summary>
    private static void PaintSkyline(SKCanvas canvas, HopView view, HopTheme theme)
    {
        const float nearest = 260;
        float foot = view.Horizon + 46;
        // Before the houses, or it would darken their feet, which stand 46 below the horizon.
        PaintDusk(canvas, view, theme);
        float middle = view.Screen.Width / 2;
        var wall = Palette.Mix(theme.Middle, theme.Deep, 0.55f);
        // The same town each time for one size. The houses on the left take all their numbers
        // before those on the right, so a wider screen changes the right side.
        var chance = new Random(11);
        using var light = Paints.Fill(Palette.Amber.Opacity(0.55f));
        // On a screen 2400 wide, aside runs from 260 to 1268: 13 houses on each side. They are 96
        // wide at steps of 84 and so overlap, and the row goes on past the edge, so that no gap is
        // left there.
        for (int side = -1; side <= 1; side += 2)
        for (float aside = nearest; aside < middle + 100; aside += 84)
        {
            float height = 90 + chance.NextSingle() * 90 + aside * 0.06f;
            float x = middle + side * aside;
            using var house = Shapes.RoundPolygon(
                6,
                (x - 48, foot),
                (x - 48, foot - height),
                (x, foot - height - chance.Next(3) * 32),
                (x + 48, foot - height),
                (x + 48, foot)
            );
            canvas.Sheet(
                house,
                wall,
                Palette.Mix(wall, Palette.Night0, 0.35f),
                lift: 3,
                shadow: 0.35f,
                lip: 0.12f
            );
            // Two by two, with about one in three dark. The lower ones end 80 under the eaves,
            // which fits even the lowest wall of about 106.
            for (int i = 0; i < 4; i++)
                if (chance.Next(3) > 0)
                    canvas.DrawRoundRect(
                        x - 26 + i % 2 * 34,
                        foot - height + 22 + i / 2 * 38,
                        13,
                        20,
                        6,
                        6,
                        light
                    );
        }
    }

    /// <summary>The light of the gate reaches no streets further aside.</summary>
    private static void PaintDusk(SKCanvas canvas, HopView view, HopTheme theme)
    {
        var area = SKRect.Create(0, view.Horizon, view.Screen.Width, 320);
        var night = Palette.Mix(theme.Deep, Palette.Night0, 0.3f);
        // A layer of its own, because DstIn multiplies all that lies below it by the opacity of
        // the mask. Straight on the canvas it would wipe out the water in the middle.
        canvas.SaveLayer();
        using (var dark = Paints.Vertical(area.Top, area.Bottom, night, night.Opacity(0)))
            canvas.DrawRect(area, dark);
        // Only the opacity counts. On a screen 2000 wide the dusk is whole up to 400 and from 1600
        // on, and gone between 840 and 1160.
        SKColor[] aside =
        [
            SKColors.Black,
            SKColors.Transparent,
            SKColors.Transparent,
            SKColors.Black,
        ];
        using (
            var mask = Paints
                .Linear(0, 0, area.Right, 0, aside, [0.2f, 0.42f, 0.58f, 0.8f])
                .Blend(SKBlendMode.DstIn)
        )
            canvas.DrawRect(area, mask);
        canvas.Restore();
    }

    /// <summary>Joints between the stones, all along the canal.</summary>
    private static void PaintPaving(SKCanvas canvas, HopView view, HopTheme theme, int side)
    {
        const float stone = 1.3f;
        const int stones = 20;
        using var joint = Paints.Fill(theme.Haze.Opacity(0.07f));
        for (int i = 1; i < stones; i++)
        {
            // Counted from behind the edge stone, which is 0.3 wide. The 19 joints lie from 1.6 to
            // 25 beyond the edge.
            float across = HopBank.Edge + 0.3f + i * stone;
            using var line = Shapes.Build(path =>
            {
                // One point far away and two close by, 0.08 apart, make a wedge that thins out
                // into the distance.
                path.MoveTo(view.Place(side * across, HopBank.Height, 300));
                path.LineTo(view.Place(side * across, HopBank.Height, 3));
                path.LineTo(view.Place(side * (across + 0.08f), HopBank.Height, 3));
                path.Close();
            });
            canvas.DrawPath(line, joint);
        }
    }

    private static void PaintBanks(SKCanvas canvas, HopView view, HopTheme theme)
    {
        const float far = 400;
        for (int side = -1; side <= 1; side += 2)
        {
            float water = side * HopBank.Edge;
            // First the wall from the water up to the bank, then the ground from its top outwards.
            // The sign in water takes both to the proper side.
            Fill(
                Palette.Mix(theme.Middle, theme.Haze, 0.55f),
                Palette.Mix(theme.Deep, Palette.Night0, 0.55f),
                view.Place(water, 0, far),
                view.Place(water, 0, 5),
                view.Place(water, HopBank.Height, 5),
                view.Place(water, HopBank.Height, far)
            );
            Fill(
                Palette.Mix(theme.Middle, theme.Haze, 0.5f),
                Palette.Mix(theme.Deep, Palette.Night1, 0.4f),
                view.Place(water, HopBank.Height, far),
                view.Place(water, HopBank.Height, 5),
                view.Place(water * 400, HopBank.Height, 5),
                view.Place(water * 400, HopBank.Height, far)
            );
            PaintPaving(canvas, view, theme, side);
        }
        using var edge = Paints.Linear(
            0,
            view.Horizon,
            0,
            view.Horizon + 620,
            [theme.Haze, theme.Light.Opacity(0.5f), theme.Light.Opacity(0.1f)]
        );
        for (int side = -1; side <= 1; side += 2)
            using (var line = Shapes.Build(path => Stone(path, side)))
                canvas.DrawPath(line, edge);

        void Stone(SKPathBuilder line, int side)
        {
            line.MoveTo(view.Place(side * HopBank.Edge, HopBank.Height, far));
            line.LineTo(view.Place(side * HopBank.Edge, HopBank.Height, 5));
            line.LineTo(view.Place(side * (HopBank.Edge + 0.3f), HopBank.Height, 5));
            line.Close();
        }

        void Fill(SKColor top, SKColor bottom, params SKPoint[] corners)
        {
            using var shape = Shapes.Build(line =>
            {
                line.MoveTo(corners[0]);
                foreach (var corner in corners.Skip(1))
                    line.LineTo(corner);
                line.Close();
            });
            // The shade follows the height on the screen and not the shape, so wall and ground
            // change at the same pace from the horizon down. After a quarter of the way, 155 of
            // 620, 70 percent of the change is done.
            using var fill = Paints.Linear(
                0,
                view.Horizon,
                0,
                view.Horizon + 620,
                [top, Palette.Mix(top, bottom, 0.7f), bottom],
                [0, 0.25f, 1]
            );
            canvas.DrawPath(shape, fill);
        }
    }
}
