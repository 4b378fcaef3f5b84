/*
 * Draws the pictures for the loading screen and saves them in four albums: one for each of three
 * sleeping characters and one for the town. Pictures that replace or cover each other share a
 * rectangle and differ just in pose or light, so they can be laid over one another without
 * shifting. Save starts all of it; the poses are shared and stay unchanged.
 */
using Lanternfall.Art.Characters;
using Lanternfall.Art.Characters.Lanterns;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Pictures;

/// <summary>
/// The screen while something loads: light rises in a sleeping lantern, windows of the town light up, and the others have
/// their own plans.
/// </summary>
public static class LoadingAlbum
{
    private const float Size = 1.36f;
    private const float Width = 1080;

    private static readonly Pose Asleep = new()
    {
        Flame = 0,
        Eyes = Eyes.Calm,
        Mouth = Mouth.Oo,
        LeftHand = new(-172, 84, -70, Grip.Mitt),
        RightHand = new(172, 84, 70, Grip.Mitt),
    };

    /// <summary>
    /// The hands rise from 84 to -60 between Asleep and this pose, as y grows downwards.
    /// </summary>
    private static readonly Pose Alight = new()
    {
        Flame = 1.2f,
        Eyes = Eyes.Happy,
        Mouth = Mouth.Grin,
        LeftHand = new(-190, -60, -30, Grip.Open),
        RightHand = new(190, -60, 30, Grip.Open),
    };

    private static readonly Pose Sneaking = new()
    {
        Lean = .25f,
        Turn = .9f,
        Mouth = Mouth.Smirk,
        Sway = .5f,
        LeftHand = new(-176, 70, -30, Grip.Fist),
        RightHand = new(176, 30, 10, Grip.Fist),
    };

    /// <summary>
    /// Turn has the opposite sign to that of Sneaking, so the two figures face opposite ways.
    /// </summary>
    private static readonly Pose Cheering = new()
    {
        Turn = -.6f,
        Eyes = Eyes.Happy,
        Mouth = Mouth.Grin,
        Sway = .4f,
        LeftHand = new(-190, -10, -26, Grip.Mitt),
        RightHand = new(190, 60, 30, Grip.Mitt),
    };

    public static void Save(string content)
    {
        SaveSleeper(content, Wick.Character, reach: 340);
        SaveSleeper(content, Bobbin.Character, reach: 340);
        SaveSleeper(content, Posy.Character, reach: 400);
        SaveTown(content);
    }

    /// <summary>Three pictures that lie exactly over each other.</summary>
    /// <param name="reach">How far the hands, with what they hold, are from the middle.</param>
    private static void SaveSleeper(string content, Character who, float reach)
    {
        var album = new Album("pictures/loading/" + who.Id);
        // The with makes a copy, so Asleep itself stays undimmed for the next picture. Dark and
        // lit thus differ in nothing but Dim.
        Add("dark", Asleep with { Dim = 1 });
        Add("lit", Asleep);
        Add("alight", Alight);
        album.Save(content);

        // One rectangle and one scale for all three poses keep the pictures aligned. A figure that
        // holds something wide needs a larger reach, as Posy does with 400.
        void Add(string name, Pose pose) =>
            album.Add(
                name,
                new(-reach, -460, reach, 370),
                canvas => who.Figure.Draw(canvas, pose, 0, 0, Size, glow: false)
            );
    }

    private static void SaveTown(string content)
    {
        var album = new Album("pictures/loading/town");
        album.Add(
            "baron",
            canvas => BaronGloam.Character.Figure.Draw(canvas, Sneaking, 0, 0, .62f)
        );
        album.Add("nell", canvas => Nell.Character.Figure.Draw(canvas, Cheering, 0, 0, .66f));
        // Both pictures of the town must keep the same rectangle and the same arguments except for
        // the light, or the windows would jump when they light up.
        album.Add("dark", new(0, 1440, Width, 1860), canvas => DrawTown(canvas, .12f));
        album.Add("lit", new(0, 1440, Width, 1860), canvas => DrawTown(canvas, 1));
        album.Add("hill", new(0, 1780, Width, 1920), DrawHill);
        AddBulb("amber", Palette.Amber, isLit: true);
        AddBulb("rose", Palette.Rose, isLit: true);
        AddBulb("teal", Palette.Teal, isLit: true);
        AddBulb("out", Palette.Amber, isLit: false);
        album.Save(content);

        // All bulbs share a rectangle, so an unlit one can give way to a lit one on the same spot.
        void AddBulb(string name, SKColor colour, bool isLit) =>
            album.Add(
                "bulb-" + name,
                new(-130, -80, 130, 180),
                canvas => PaperLantern.Draw(canvas, 0, 0, 2, colour, isLit)
            );
    }

    /// <summary>
    /// The row starts 30 left of the picture and runs past its right edge, so no gap shows at the
    /// sides.
    /// </summary>
    private static void DrawTown(SKCanvas canvas, float light) =>
        Scenery.Town(
            canvas,
            -30,
            Width + 60,
            1800,
            100,
            235,
            Palette.Hex("#4B3598"),
            Palette.Hex("#33247A"),
            12,
            1.25f,
            light
        );

    private static void DrawHill(SKCanvas canvas)
    {
        // The hill reaches 20 past both sides and down to 1960, while its picture ends at 1920. So
        // the cut edges of the sheet stay outside and only the crest is seen.
        using var hill = Scenery.Hill(-20, Width + 20, 1960, 1842, 1818, 1862, 1824, 1848);
        canvas.Sheet(hill, "#35267C", "#19124A", lift: -10, shadow: .6f, lip: .25f);
    }
}
