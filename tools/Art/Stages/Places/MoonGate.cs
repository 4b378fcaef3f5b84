/*
 * Builds a place above the clouds as a Stage of eight layers, numbered from 0 for the sky to 1.3
 * for the audience, each painted by its own method from a canvas and a beat. Sky and Gate share
 * the height GateY, which keeps light, moon, ring and lamps on one centre. Clouds, lanterns and
 * branches are drawn around an origin that canvas.Moves shifts or turns with the beat, while the
 * lamps of the ring decide from the beat's count whether they burn. Later calls paint over earlier
 * ones.
 */
namespace Lanternfall.Art.Stages.Places;

/// <summary>
/// Week 6, above the clouds. The lamps in the ring light up one after another, a full round in twelve beats.
/// </summary>
public static class MoonGate
{
    public static readonly Stage Stage = new(
        "gate",
        "Moon gate",
        ["#FFF3C9", "#D9C4F5", "#9C86DC", "#5747A6", "#1B1650"],
        new("sky", 0, Sky),
        new("peaks", .08f, Peaks),
        new("sky-lanterns", .2f, SkyLanterns),
        new("gate", .35f, Gate),
        new("walls", .55f, Walls),
        new("branches", .7f, Branches),
        new("terrace", 1, Terrace),
        new("audience", 1.3f, Audience)
    );

    /// <summary>
    /// The common centre height of light, opening, moon and ring. Clouds, stairs and walls have
    /// heights of their own and don't follow when it changes.
    /// </summary>
    private const float GateY = 410;

    private static void Sky(SKCanvas canvas, Beat beat)
    {
        Stage.Light(
            canvas,
            GateY,
            800,
            (0, "#FFF6D8"),
            (.24f, "#F6DCE0"),
            (.4f, "#C8B0EC"),
            (.58f, "#8670CC"),
            (.78f, "#4A3B98"),
            (1, "#1F1958")
        );
        Stage.Opening(canvas, GateY, 540, 500, 12, "#332978", "#6A57B4");
        Scenery.Stars(canvas, new SKRect(Stage.Left, 0, Stage.Right, 420), 90, 77, size: 1.2f);
        // The moon's 232 stays just within the ring's inner edge of 246, so the two sizes belong
        // together.
        Scenery.Moon(canvas, Stage.Middle, GateY, 232);
    }

    private static void Peaks(SKCanvas canvas, Beat beat)
    {
        (float, float)[] ridge =
        [
            (-260, 900),
            (-230, 520),
            (-60, 400),
            (90, 560),
            (200, 470),
            (330, 640),
            (750, 640),
            (880, 480),
            (1000, 570),
            (1150, 410),
            (1330, 540),
            (1340, 900),
        ];
        // The ridge starts and ends at 900, so its closing edge lies far below the peaks. Between
        // 330 and 750 it drops to 640, which leaves the sky behind the gate open, and the clouds
        // painted next lie over that valley.
        using (var far = Shapes.RoundPolygon(26, ridge))
            canvas.Sheet(far, "#A692E0", "#7C69C4", lift: 0, shadow: .3f, lip: .4f);
        // The two seas drift in opposite directions, by 8 and by 10. The lower one comes second
        // and covers the foot of the first. Its shift of -120 is nearly one heap's spacing of 118,
        // so heaps of different sizes stand above each other and the two outlines don't match.
        Clouds(canvas, 566, 0, "#E2D2FA", "#9C88DA", b => new(Right: 8 * b.Swing), beat);
        Clouds(canvas, 614, -120, "#C8B6F2", "#8A76D0", b => new(Right: -10 * b.Swing), beat);
    }

    private static void Clouds(
        SKCanvas canvas,
        float y,
        float shift,
        string top,
        string bottom,
        Func<Beat, Move> drift,
        Beat beat
    ) =>
        canvas.Moves(
            beat,
            0,
            0,
            drift,
            () =>
            {
                using var sea = CloudSea(y, shift);
                canvas.Sheet(sea, top, bottom, lift: -4, shadow: .3f, lip: .6f);
            }
        );

    private static SKPath CloudSea(float y, float shift)
    {
        // Sixteen heaps, 118 apart. The remainders vary them without chance, so each call gives
        // the same clouds: the heights step through 0, 12 and 24, the radii through 62, 89, 80 and
        // 71, and the pattern repeats only after twelve.
        var heaps = Enumerable
            .Range(0, 16)
            .Select(i =>
                Shapes.Circle(
                    Stage.Left - 60 + i * 118 + shift,
                    y + i * 31 % 3 * 12,
                    62 + i * 23 % 4 * 9
                )
            );
        // The block below fills the gaps under the heaps. It reaches 200 past both sides, far more
        // than the drift of 8 or 10, so its ends don't come into view.
        return Scissors.Union([
            Shapes.Between(Stage.Left - 200, y + 20, Stage.Right + 200, 900),
            .. heaps,
        ]);
    }

    private static void SkyLanterns(SKCanvas canvas, Beat beat)
    {
        (float x, float y, float size, float late)[] lanterns =
        [
            (60, 330, 1, 0),
            (176, 200, .7f, .4f),
            (930, 250, .8f, .2f),
            (1030, 372, 1.1f, .6f),
            (-110, 220, 1, .3f),
            (1190, 210, 1, .7f),
            (282, 96, .5f, .1f),
            (812, 110, .5f, .5f),
        ];
        // Each lantern has its own delay, so they don't rise together, and the tilt runs .5 behind
        // the rise. The drawing is centred on 0, 0, because Moves has already put the origin at
        // (x, y).
        foreach (var (x, y, size, late) in lanterns)
            canvas.Moves(
                beat,
                x,
                y,
                b => new(Up: -10 * b.Late(late).Swing, Turn: 3 * b.Late(late + .5f).Swing),
                () =>
                {
                    // The scale comes before both glow and paper, so one size fits the two of
                    // them.
                    canvas.Scale(size);
                    canvas.Glow(0, 0, 90, Palette.Amber, .8f);
                    using var paper = Shapes.Svg(
                        "M -24,30 C -34,0 -30,-38 0,-40 C 30,-38 34,0 24,30 Z"
                    );
                    canvas.Sheet(paper, "#FFC06A", "#FFF3C9", lift: 3, shadow: .3f, lip: .5f);
                }
            );
    }

    private static void Gate(SKCanvas canvas, Beat beat)
    {
        const float x = Stage.Middle;
        using (var stone = Shapes.Ring(x, GateY, 318, 246))
            canvas.Sheet(stone, "#8672CC", "#5747A6", shadow: .5f, lip: .5f);
        using (var groove = Shapes.Circle(x, GateY, 262))
            canvas.Stroke(groove, "#4A3B98", 5);
        for (int i = 0; i < 12; i++)
        {
            // Lamp 0 needs the angle -90 degrees to stand at the top; from there each step adds 30
            // degrees clockwise, as y grows downwards. Lamp 3 is at the right, lamp 6 at the
            // bottom. The radius of 288 lies on the stone, between 246 and 318.
            float angle = (i - 3) * MathF.PI / 6;
            // A for loop has one i for all its rounds, so the lambda needs a copy to keep its own
            // lamp's number.
            int number = i;
            Stage.Lamp(
                canvas,
                x + 288 * MathF.Cos(angle),
                GateY + 288 * MathF.Sin(angle),
                15,
                beat,
                b => number <= (int)b.Count % 12,
                loop: 12
            );
        }
        // Each stair is 28 lower and 44 wider on both sides than the one before, and also darker.
        // All reach down to 780, so they must be painted from the top one down, or the wide ones
        // would be hidden wrongly.
        for (int step = 0; step < 3; step++)
            using (
                var stair = Shapes.Between(
                    x - 236 - step * 44,
                    660 + step * 28,
                    x + 236 + step * 44,
                    780,
                    12
                )
            )
                canvas.Sheet(
                    stair,
                    Palette.Mix(Palette.Hex("#A692E0"), Palette.Hex("#6A57B4"), step * .4f),
                    Palette.Hex("#4A3B98"),
                    lift: -5,
                    shadow: .45f,
                    lip: .55f
                );
    }

    private static void Walls(SKCanvas canvas, Beat beat)
    {
        Wall(canvas, Stage.Left - 20, 214, 3, beat);
        Wall(canvas, 866, Stage.Right + 20, 6, beat);
    }

    private static void Wall(SKCanvas canvas, float left, float right, int crew, Beat beat)
    {
        using (var wall = Shapes.Between(left, 520, right, 800, 4))
            canvas.Sheet(wall, "#6A57B4", "#3A2E86", shadow: .5f, lip: .2f);
        // The crew number goes up with every window, so neighbours get different people; crew is
        // this method's own copy, and the caller's value stays as it was. Windows keep 76 from the
        // left end and more than 40 from the right.
        for (float x = left + 76; x < right - 40; x += 128, crew++)
        {
            using var window = Shapes.Circle(x, 640, 46);
            canvas.Glow(x, 640, 110, Palette.Amber, .5f);
            canvas.Sheet(window, "#FFE9B4", "#F2A866", shadow: 0, lip: 0);
            // The lambda reads the loop's own x and crew, so it has to run within this round,
            // before the loop steps on.
            canvas.Inside(window, () => Townsfolk.Watching(canvas, x, 688, 1.3f, crew, beat));
            canvas.Stroke(window, "#3A2E86", 8);
        }
        // One tile for each full 40 of the wall's length, so walls of different lengths get tiles
        // of about the same size. The ridge comes afterwards and covers their upper edge.
        using (
            var tiles = Shapes.Scallops(
                left - 20,
                506,
                right + 20,
                530,
                (int)((right - left) / 40),
                22
            )
        )
            canvas.Sheet(tiles, "#4A3B98", "#2E2476", shadow: .5f, lip: .2f);
        using var ridge = Shapes.Between(left - 26, 492, right + 26, 514, 11);
        canvas.Sheet(ridge, "#8672CC", "#5747A6", lift: 4, shadow: .5f, lip: .5f);
    }

    private static void Branches(SKCanvas canvas, Beat beat) =>
        canvas.OnBothSides(
            Stage.Middle,
            () => canvas.Moves(beat, 760, 0, b => new(Turn: 1.2f * b.Swing), () => Branch(canvas))
        );

    private static void Branch(SKCanvas canvas)
    {
        // Takes back the move to 760, which Branches makes only so that the branch turns about
        // that point near its thick end. Both numbers must change together, or the branch leaves
        // its place.
        canvas.Translate(-760, 0);
        using (
            var wood = Shapes.Svg(
                "M 800,-40 C 620,0 470,10 318,96 C 440,50 530,50 590,56 C 560,110 520,160 450,226 C 540,170 620,110 800,60 Z"
            )
        )
            canvas.Sheet(wood, "#3A2E86", "#241B64", lift: 6, shadow: .5f, lip: .3f);
        (float x, float y, float size)[] blossoms =
        [
            (322, 94, .95f),
            (366, 52, 1.15f),
            (428, 62, 1),
            (452, 222, .95f),
            (500, 176, 1.2f),
            (470, 26, 1.2f),
            (546, 116, 1.05f),
            (540, 40, 1.3f),
            (600, 90, 1.1f),
            (640, 40, 1.2f),
        ];
        foreach (var (x, y, size) in blossoms)
        {
            // The flower's own x goes in as the last number. It differs between the ten flowers
            // but is the same on every call, so nothing flickers.
            using var petals = Shapes.Star(27 * size, .62f, 5, .36f, x).At(x, y);
            canvas.Sheet(petals, "#FFE3EA", "#E79CC8", lift: 3, shadow: .4f, lip: .5f);
            using var heart = Shapes.Circle(x, y, 6 * size);
            canvas.Fill(heart, Palette.Berry);
        }
    }

    private static void Terrace(SKCanvas canvas, Beat beat)
    {
        using var ground = Scenery.Hill(
            Stage.Left,
            Stage.Right,
            Stage.Below,
            742,
            732,
            728,
            732,
            742
        );
        canvas.Sheet(ground, "#A692E0", "#4A3B98", lift: -6, shadow: .5f, lip: .5f);
        canvas.Inside(
            ground,
            () =>
            {
                // The rings are flattened to .11 of their width, so that they lie on the floor:
                // 420 across gives 46.2 in height. They share the centre 790, and the ground's
                // outline cuts off what passes its edge.
                foreach (float radius in new[] { 240f, 420, 620 })
                    using (var ring = Shapes.Oval(Stage.Middle, 790, radius, radius * .11f))
                        canvas.Stroke(ring, Palette.Hex("#5747A6").Opacity(.5f), 5);
            }
        );
    }

    private static void Audience(SKCanvas canvas, Beat beat) =>
        Townsfolk.FirstRow(canvas, 846, Palette.Hex("#1F1958"), beat, 5);
}
