/*
 * Paints notes, their targets and the tails of long notes, each in the colours that Tone.OfLane
 * gives for the lane. DrawNote layers key, rim, painted body, sheen and rivets, and DrawTarget
 * repeats the places of the rivets as screws. DrawKey is shared: CogFrame and ToyBox place the
 * same key at other sizes, so a change to it shows there too.
 */
namespace Lanternfall.Art.Skins.TinToys;

/// <summary>Painted tin with a key to wind it up. The targets are the sockets where they are screwed on.</summary>
public sealed class TinNotes : NoteSet
{
    /// <summary>
    /// The stroke lies half inside the outline, and the body covers that half. What remains to be
    /// seen is 11 wide.
    /// </summary>
    private const float Rim = 22;
    private static readonly SKColor Brass = Palette.Hex("#FFCF6B");
    private static readonly SKColor BrassDark = Palette.Hex("#B9742B");

    /// <summary>Where the key sticks out, by lane, and how it is turned.</summary>
    private static readonly (float X, float Y, float Degrees)[] Keys =
    [
        (-66, -44, -52),
        (0, -58, 0),
        (52, -34, 48),
        (62, 52, 142),
    ];

    protected override void DrawNote(SKCanvas canvas, int lane, SKPath shape)
    {
        var tone = Tone.OfLane(lane);
        var (x, y, degrees) = Keys[lane];
        canvas.Drop(shape, Rim);
        // Comes before the rim, which then covers the end of the shaft, so that the key seems to
        // be stuck into the note.
        canvas.At(x, y, .8f, () => DrawKey(canvas), degrees);
        canvas.At(0, 5, 1, () => canvas.Stroke(shape, "#6B6F9C", Rim));
        canvas.Stroke(shape, "#EDF2FF", Rim);
        canvas.Sheet(
            shape,
            tone.Middle,
            Palette.Mix(tone.Middle, tone.Dark, .5f),
            shadow: 0,
            lip: 0
        );
        canvas.Inside(shape, () => DrawSheen(canvas, shape, tone));
        canvas.Around(
            shape,
            100,
            _ =>
            {
                using var rivet = Shapes.Circle(0, 0, 4.5f);
                canvas.Fill(rivet, "#6B6F9C");
            },
            start: .5f
        );
    }

    protected override void DrawTarget(SKCanvas canvas, int lane, SKPath shape, bool isLit)
    {
        var tone = Tone.OfLane(lane);
        // A lit target takes less grey, .2 in place of .5, and so comes closer to the colour of
        // its lane.
        var metal = Palette.Mix(tone.Middle, Palette.Hex("#8F93BD"), isLit ? .2f : .5f);
        canvas.Sheet(
            shape,
            Palette.Night0,
            Palette.Mix(Palette.Night1, tone.Middle, isLit ? .75f : .15f),
            shadow: 0,
            lip: 0
        );
        canvas.Stroke(shape, Palette.Mix(metal, Palette.Night0, .5f), 24);
        // Narrower and 1.5 higher than the dark stroke beneath it. On a level stretch this leaves
        // 2 of dark above and 5 below, like a shadow.
        canvas.At(0, -1.5f, 1, () => canvas.Stroke(shape, metal, 17));
        // Gap and start are those of the rivets in DrawNote, so that on the same outline the
        // screws sit where the rivets do. Change them together.
        canvas.Around(
            shape,
            100,
            _ =>
            {
                using var screw = Shapes.Circle(0, 0, 8);
                using var slot = Shapes.Capsule(-4, 2, 4, -2, 1.5f);
                canvas.Fill(screw, Palette.Mix(metal, SKColors.White, isLit ? .7f : .35f));
                canvas.Fill(slot, Palette.Night1);
            },
            start: .5f
        );
    }

    /// <summary>A rail with the lane's colour between two edges of tin.</summary>
    protected override void DrawTail(SKCanvas canvas, int lane, float above, float below)
    {
        var tone = Tone.OfLane(lane);
        using var rail = Shapes.Between(-32, -above, 32, below, 10);
        // The groove leaves 11 of tin at the sides and at the lower end, and the paint leaves 6 of
        // the groove. At the upper end all three stop at the same height.
        using var groove = Shapes.Between(-21, -above, 21, below - 11, 5);
        using var paint = Shapes.Between(-15, -above, 15, below - 17, 3);
        using var metal = Paints.Linear(
            -32,
            0,
            32,
            0,
            [Palette.Hex("#FFFFFF"), Palette.Hex("#C9D0EA"), Palette.Hex("#8F93BD")]
        );
        canvas.Sheet(rail, metal, lift: 7, shadow: .55f, lip: 0);
        canvas.Fill(groove, "#3B3A70");
        canvas.Fill(paint, tone.Middle);
        canvas.Inside(
            paint,
            () =>
            {
                using var sheen = Paints.Fill(tone.Light);
                // As long as the whole rail, though the paint ends 17 earlier. The clip to the
                // paint cuts off the rest.
                canvas.DrawRect(-15, -above, 10, above + below, sheen);
            }
        );
    }

    private static void DrawSheen(SKCanvas canvas, SKPath shape, Tone tone)
    {
        using var stripe = Paints.Fill(tone.Light);
        using var thin = Paints.Fill(SKColors.White.Opacity(.75f));
        canvas.At(
            -6,
            0,
            1,
            () =>
            {
                // The bands are much longer than they need to be, so that they still cross the
                // note when turned. They rely on DrawNote having clipped the canvas to the shape.
                canvas.DrawRect(-100, -40, 200, 24, stripe);
                canvas.DrawRect(-100, -8, 200, 7, thin);
            },
            -38
        );
        canvas.Crescent(shape, tone.Dark, -6, -8);
    }

    /// <summary>Its shaft ends at 0, 0, and it stands upwards.</summary>
    public static void DrawKey(SKCanvas canvas)
    {
        // The shaft goes on to 6 below 0, 0. Callers draw the key first and cover this end with
        // what comes after.
        using var shaft = Shapes.Between(-7, -34, 7, 6, 3);
        using var wings = Scissors.Union(
            Shapes.Oval(-17, -44, 20, 15),
            Shapes.Oval(17, -44, 20, 15)
        );
        using var holes = Scissors.Union(Shapes.Oval(-19, -44, 8, 6), Shapes.Oval(19, -44, 8, 6));
        // The holes are taken from the finished union, so that it is one path with real openings
        // for both the dark edge and the sheet.
        using var key = Scissors.Union(shaft, wings).Without(holes);
        canvas.At(0, 4, 1, () => canvas.Stroke(key, BrassDark, 5));
        canvas.Sheet(key, Brass, Palette.Hex("#F0A23C"), lift: 4, shadow: .5f, lip: .8f);
    }
}
