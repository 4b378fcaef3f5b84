/*
 * Draws the song covers as stacks of paper, from back to front. Each scene begins with Sky, which
 * fills the whole picture, and then lays sheets on it with Cut. Later shapes hide earlier ones, so
 * the order of calls is part of the picture. Shapes given to Cut are disposed there, while those
 * that a scene fills or strokes itself are held in using variables. Y grows downwards, and shapes
 * that should run off the picture are drawn past its edges.
 */
using Lanternfall.Art.Stages;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Pictures;

/// <summary>Scenes of a few sheets of paper, from 0, 0 to <see cref="Size"/> both ways.</summary>
public static class Covers
{
    /// <summary>
    /// CoverAlbum divides by this to find its scale, and Sky ends its gradient here. The scenes
    /// hold plain numbers made for 150, so they don't follow when this changes.
    /// </summary>
    public const float Size = 150;

    public static void Match(SKCanvas canvas)
    {
        Sky(canvas, "#3A2C86", "#F08A8E");
        canvas.Glow(75, 58, 110, Palette.Amber, .95f);
        Cut(canvas, Scenery.Hill(-5, 155, 160, 122, 112, 118, 110), "#8A4496", "#4A2A7E");
        Cut(canvas, RoundRect(70, 66, 10, 78, 4), "#FFE3B0", "#D98A5C");
        // The small bright flame lies inside the large one, and the red head comes last to cover
        // the foot of both.
        Cut(canvas, NoteShapes.Of(2).At(75, 52, .44f), "#FF8A3A", "#FFD24F");
        Cut(canvas, NoteShapes.Of(2).At(76, 60, .22f), "#FFE79A", "#FFFBE6");
        Cut(canvas, Oval(75, 80, 8, 10), "#E5484D", "#A32A4B");
    }

    public static void Pulse(SKCanvas canvas)
    {
        Sky(canvas, "#2A1A62", "#8A3F9A");
        canvas.Glow(75, 74, 100, Palette.Rose, .8f);
        Cut(canvas, NoteShapes.Of(1).At(75, 78, .74f), "#FF8AA4", "#C9344F");
        // The line runs from -6 to 156, so its ends stay out of sight. It is stroked twice: 7 wide
        // on 12 leaves a dark rim of 2.5 on either side.
        using var beat = Svg("M -6,78 L 38,78 L 50,56 L 64,104 L 80,46 L 94,90 L 102,78 L 156,78");
        canvas.Stroke(beat, Palette.Night0.Opacity(.3f), 12);
        canvas.Stroke(beat, Palette.Paper, 7);
    }

    /// <summary>A candle in a mask.</summary>
    public static void Thief(SKCanvas canvas)
    {
        Sky(canvas, "#1D1650", "#5A3FA8");
        Scenery.Stars(canvas, new SKRect(0, 0, Size, 70), 12, 3, .9f);
        canvas.Glow(75, 40, 90, Palette.Amber, .9f);
        Cut(canvas, NoteShapes.Of(2).At(75, 36, .3f), "#FF9A3E", "#FFF3B8");
        Cut(canvas, RoundRect(46, 58, 58, 110, 12), "#FFFDF4", "#E6C8E0");
        // The band reaches from 30 to 120, while the candle ends at 46 and 104, so the mask sticks
        // out by 16 on both sides.
        Cut(
            canvas,
            Union(Oval(60, 92, 22, 15), Oval(90, 92, 22, 15), RoundRect(30, 84, 90, 10, 5)),
            "#3A2472",
            "#1D1250"
        );
        using var eyes = Union(Oval(62, 92, 9, 8), Oval(88, 92, 9, 8));
        // Both pupils sit 3 to the right of the middle of their eyes, which gives the sidelong
        // look.
        using var pupils = Union(Circle(65, 93, 4.5f), Circle(91, 93, 4.5f));
        canvas.Fill(eyes, SKColors.White);
        canvas.Fill(pupils, Palette.Outline);
    }

    public static void Boat(SKCanvas canvas)
    {
        Sky(canvas, "#1C4E8C", "#5CC7D0");
        canvas.Glow(78, 56, 90, Palette.Amber, .8f);
        Cut(canvas, RoundRect(73, 30, 6, 60, 3), "#5A2E5C", "#3A1848");
        Cut(canvas, Oval(76, 50, 22, 19), "#FFF3C0", "#FFAE3E");
        Cut(
            canvas,
            RoundPolygon(6, (28, 84), (124, 84), (104, 112), (48, 112)),
            "#FFF4DF",
            "#F2C998"
        );
        // The waves come after the hull because they must hide its bottom: it reaches down to 112,
        // and the rear crests rise to 96.
        Waves(canvas, 104);
    }

    public static void Anchor(SKCanvas canvas)
    {
        Sky(canvas, "#F8C49A", "#4DB0B4");
        canvas.Glow(75, 40, 100, Palette.Glow, .8f);
        var stem = Union(
            Capsule(75, 44, 75, 112, 6),
            Capsule(54, 60, 96, 60, 6),
            Ring(75, 32, 15, 7)
        );
        var hook = Rope("M 34,84 C 40,118 110,118 116,84", 13);
        var barbs = Union(
            RoundPolygon(3, (22, 92), (36, 68), (50, 92)),
            RoundPolygon(3, (100, 92), (114, 68), (128, 92))
        );
        // The parts are joined before they are cut, so that shadow and lip follow the outline of
        // the whole anchor and no seams show between them.
        Cut(canvas, Union(stem, hook, barbs), "#4F6FD0", "#27307E");
        Waves(canvas, 122);
    }

    /// <summary>Four matches in a row, each one burning higher.</summary>
    public static void Matches(SKCanvas canvas)
    {
        Sky(canvas, "#24124E", "#C2407A");
        canvas.Glow(98, 60, 100, Palette.Amber, .9f);
        for (var i = 0; i < 4; i++)
        {
            // The first match stands at 27 with its top at 92 and a flame of .16; the last stands
            // at 123 with its top at 65 and a flame of .265. The height of 170 - top puts the foot
            // of every stick at 170, below the picture.
            var (x, top) = (27 + 32 * i, 92 - 9 * i);
            Cut(canvas, RoundRect(x - 4, top, 8, 170 - top, 3), "#FFE3B0", "#D98A5C");
            Cut(canvas, NoteShapes.Of(2).At(x, top - 12, .16f + .035f * i), "#FF8A3A", "#FFD24F");
            Cut(canvas, Oval(x, top + 4, 6, 8), "#E5484D", "#A32A4B");
        }
    }

    public static void Sprout(SKCanvas canvas)
    {
        Sky(canvas, "#2F7F7A", "#9CD88C");
        canvas.Glow(75, 60, 100, Palette.Glow, .7f);
        Cut(
            canvas,
            RoundPolygon(6, (44, 104), (106, 104), (98, 160), (52, 160)),
            "#E58A74",
            "#A04A78"
        );
        Cut(canvas, RoundRect(36, 94, 78, 18, 7), "#F2A486", "#C4607A");
        // The stem has to come before the leaves, which both start at 76, 62 and cover its upper
        // end.
        Cut(canvas, Rope("M 75,96 C 73,80 74,70 76,58", 7), "#2F8F5C", "#1F6A50");
        Cut(canvas, Svg("M 76,62 C 62,24 26,24 18,44 C 30,66 58,72 76,62 Z"), "#D6F08A", "#57B04E");
        Cut(
            canvas,
            Svg("M 76,62 C 86,18 124,14 134,36 C 126,60 98,70 76,62 Z"),
            "#D6F08A",
            "#57B04E"
        );
    }

    public static void Bird(SKCanvas canvas)
    {
        Sky(canvas, "#3A56B4", "#F6A8B4");
        canvas.Glow(104, 46, 80, Palette.Glow, .8f);
        Cut(canvas, Circle(106, 44, 24), "#FFF6CE", "#FFCF70");
        // The middle of this wire lies at 75, 116 and its upper edge at about 113, just where the
        // body ends (82 + 31). Move the bird and the wire together, or it floats.
        Cut(canvas, Rope("M -10,108 Q 75,126 160,104", 6), "#2B2A70", "#2B2A70");
        Cut(
            canvas,
            Union(Oval(72, 82, 34, 31), RoundPolygon(7, (50, 78), (4, 94), (46, 104))),
            "#D8E8FF",
            "#7FA2EC"
        );
        Cut(canvas, RoundPolygon(3, (102, 70), (124, 79), (102, 88)), "#FFD86E", "#F79A3A");
        using var eye = Circle(88, 74, 6);
        canvas.Fill(eye, Palette.Outline);
    }

    public static void Bell(SKCanvas canvas)
    {
        Sky(canvas, "#2A7E8E", "#8FE0B8");
        canvas.Glow(75, 70, 100, Palette.Glow, .5f);
        // The clapper reaches from 105 to 127 and is drawn before the bell, whose rim at 110 hides
        // its top.
        Cut(canvas, Circle(75, 116, 11), "#E0752C", "#B24A24");
        Cut(
            canvas,
            Svg(
                "M 75,26 C 106,26 106,58 110,84 C 112,98 120,102 122,110 L 28,110 C 30,102 38,98 40,84 C 44,58 44,26 75,26 Z"
            ),
            "#FFE08A",
            "#F59A34"
        );
    }

    public static void Soot(SKCanvas canvas)
    {
        Sky(canvas, "#FFB65C", "#E2574E");
        Cut(canvas, Scenery.Hill(-5, 155, 160, 112, 104, 116, 108), "#9B2F5C", "#6E1F52");
        Cut(canvas, Star(48, .84f, 14, .1f).At(75, 78), "#4A2C78", "#24124A");
        using var eyes = Union(Oval(60, 74, 11, 14), Oval(90, 74, 11, 14));
        // Here the pupils move 3 towards each other, unlike those of Thief, which look to one
        // side.
        using var pupils = Union(Circle(63, 77, 6), Circle(87, 77, 6));
        canvas.Fill(eyes, SKColors.White);
        canvas.Fill(pupils, Palette.Outline);
    }

    /// <summary>A kettle that sings on the fire.</summary>
    public static void Kettle(SKCanvas canvas)
    {
        Sky(canvas, "#5A1F5E", "#FF9A4A");
        canvas.Glow(75, 132, 100, Palette.Amber, .95f);
        Cut(canvas, Rope("M 44,62 C 46,14 104,14 106,62", 8), "#8A3F5A", "#4A1848");
        // The spout starts at 100, 92, within the body. The body is drawn later and hides that
        // blunt end.
        Cut(canvas, Rope("M 100,92 C 122,90 116,58 136,54", 13), "#F5A65C", "#B4552E");
        Cut(
            canvas,
            Svg(
                "M 75,48 C 112,48 120,84 118,106 C 117,122 104,126 75,126 C 46,126 33,122 32,106 C 30,84 38,48 75,48 Z"
            ),
            "#FFC884",
            "#C8643A"
        );
        Cut(canvas, Union(RoundRect(52, 46, 46, 10, 5), Circle(75, 40, 8)), "#FFE7B4", "#E58A4A");
        Cut(canvas, NoteShapes.Of(2).At(134, 30, .2f), "#FFFDF4", "#FFE0C0");
        Cut(canvas, NoteShapes.Of(1).At(112, 16, .13f), "#FFFDF4", "#FFE0C0");
    }

    public static void Tins(SKCanvas canvas)
    {
        Sky(canvas, "#33307E", "#E27A92");
        canvas.Glow(75, 60, 90, Palette.AmberLight, .6f);
        // The string ends behind the tins, which therefore have to be drawn after it.
        Cut(canvas, Rope("M 42,88 C 50,142 100,142 110,92", 6), "#FFE3A0", "#FFB23E");
        Tin(canvas, 42, -12, "#FFD9A4", "#E06A50");
        Tin(canvas, 108, 12, "#DCE4FF", "#6E80D8");
    }

    public static void Heart(SKCanvas canvas)
    {
        Sky(canvas, "#E2447A", "#FFB08A");
        Cut(
            canvas,
            Svg(
                "M 75,124 C 30,94 18,70 24,50 C 32,26 62,24 75,48 C 88,24 118,26 126,50 C 132,70 120,94 75,124 Z"
            ),
            "#FFF4DF",
            "#FFD0B0"
        );
        // The crack begins in the red of the upper sky, so it looks like a gap through which the
        // background shows.
        Cut(canvas, Rope("M 75,48 L 66,66 L 84,80 L 72,98", 5), "#E2447A", "#B42E62");
    }

    public static void Comet(SKCanvas canvas)
    {
        Sky(canvas, "#18124A", "#56379E");
        Scenery.Stars(canvas, new SKRect(0, 0, Size, Size), 14, 8, .9f);
        Cut(
            canvas,
            Svg("M 14,126 C 40,84 66,64 92,44 L 112,66 C 84,84 54,104 14,126 Z"),
            "#FF9DB0",
            "#7E4BC0"
        );
        // The star covers the blunt end of the tail, whose corners are at 92, 44 and 112, 66.
        Cut(canvas, Star(34, .56f, 5, .3f, 14).At(102, 50), "#FFF0AE", "#FFB02E");
    }

    /// <summary>Moths dance around a lamp.</summary>
    public static void Moths(SKCanvas canvas)
    {
        Sky(canvas, "#2B1450", "#A8437E");
        canvas.Glow(75, 78, 105, Palette.Amber, .95f);
        Cut(canvas, RoundRect(72, -6, 6, 50, 2), "#F5C66C", "#B4703A");
        Cut(
            canvas,
            RoundPolygon(7, (58, 42), (92, 42), (106, 106), (44, 106)),
            "#FFF6CF",
            "#FFB648"
        );
        // Cap and foot overlap the shade by 4 at its upper and lower edge, so they must follow it.
        Cut(canvas, RoundRect(52, 34, 46, 12, 6), "#F5C66C", "#B4703A");
        Cut(canvas, RoundRect(38, 102, 74, 12, 6), "#F5C66C", "#A85A3A");
        Moth(canvas, 28, 52, 1.1f, -24);
        Moth(canvas, 124, 72, .9f, 28);
        Moth(canvas, 112, 24, .6f, 12);
        Moth(canvas, 26, 112, .65f, -40);
        Moth(canvas, 92, 130, .8f, 14);
    }

    /// <summary>
    /// DrawPaint ignores shapes and covers all that the clip allows, so anything drawn before this
    /// call would be lost.
    /// </summary>
    private static void Sky(SKCanvas canvas, string top, string bottom)
    {
        using var sky = Paints.Vertical(0, Size, Palette.Hex(top), Palette.Hex(bottom));
        canvas.DrawPaint(sky);
    }

    /// <summary>
    /// Takes over the shape and disposes it, even if drawing fails. Pass a path that nobody needs
    /// afterwards. Lift, shadow and lip are fixed here so that all sheets seem to lie in the same
    /// light.
    /// </summary>
    private static void Cut(SKCanvas canvas, SKPath shape, string top, string bottom)
    {
        using (shape)
            canvas.Sheet(shape, top, bottom, lift: 3, shadow: .4f, lip: .25f);
    }

    /// <summary>
    /// Two rows of water, the darker one in front and about 20 lower. With y = 104 the rear heights
    /// are 104, 96, 108, 98 and 106, the front ones 124, 118, 126, 116 and 124. Both go past the
    /// sides and down to 170, so only the crests show. Call it after whatever should stand in the
    /// water.
    /// </summary>
    private static void Waves(SKCanvas canvas, float y)
    {
        Cut(
            canvas,
            Scenery.Hill(-5, 155, 170, y, y - 8, y + 4, y - 6, y + 2),
            "#2E8FB8",
            "#1E5E98"
        );
        Cut(
            canvas,
            Scenery.Hill(-5, 155, 170, y + 20, y + 14, y + 22, y + 12, y + 20),
            "#1D5C9C",
            "#173E7C"
        );
    }

    /// <summary>
    /// The tin is drawn around its own origin, which At puts at x, 66 and tilts. Before the tilt it
    /// covers 32 to 96 in height. The lid shades into the light colour of the tin, so that the two
    /// fit together.
    /// </summary>
    private static void Tin(SKCanvas canvas, float x, float degrees, string light, string dark) =>
        canvas.At(
            x,
            66,
            1,
            () =>
            {
                Cut(canvas, RoundRect(-24, -34, 48, 64, 10), light, dark);
                Cut(canvas, Oval(0, -32, 25, 8), "#FFFDF0", light);
                using var face = Union(
                    Oval(-9, -4, 4, 6),
                    Oval(9, -4, 4, 6),
                    Rope("M -7,8 C -3,14 3,14 7,8", 4)
                );
                canvas.Fill(face, Palette.Outline);
            },
            degrees
        );

    /// <summary>
    /// The wings are mirrored about x = 0, and the body lies on that axis. Both need the same
    /// place, size and angle, or the body slips off the wings.
    /// </summary>
    private static void Moth(SKCanvas canvas, float x, float y, float size, float degrees)
    {
        var wings = Svg(
            "M 0,2 C -10,-18 -28,-18 -26,-4 C -25,6 -14,6 -8,6 C -18,10 -14,20 -6,16 L 0,8 "
                + "L 6,16 C 14,20 18,10 8,6 C 14,6 25,6 26,-4 C 28,-18 10,-18 0,2 Z"
        );
        Cut(canvas, wings.At(x, y, size, degrees), "#FFFDF4", "#D9B8E6");
        Cut(canvas, Oval(0, 4, 3.5f, 10).At(x, y, size, degrees), "#8A5A9E", "#5A3278");
    }
}
