/*
 * Draws one lantern with its emotion, fitted to the box it gets. Cut scales and tilts the canvas,
 * and Draw then works from back to front: the white sticker, a dark line around everything, the
 * crown from EmojiCrowns, the parts of the lantern, and at last the face from EmojiFaces. The
 * emoji alone decides the tilt, the colours, the crown and the face.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A small lantern that feels something, as a sticker with a rim of paper.</summary>
internal sealed record EmojiLantern(Emoji Emoji) : PaperPiece
{
    /// <summary>The square that a lantern is drawn in, from edge to edge.</summary>
    private const float Across = 340;

    private const float Rim = 30;
    private const float Line = 13;

    /// <summary>
    /// Shared by all lanterns, like Cap and Foot, so a drawing must neither change nor dispose
    /// these paths.
    /// </summary>
    private static readonly SKPath Globe = Shapes.Svg(
        "M -46,-74 C -16,-78 16,-78 46,-74 C 96,-66 120,-28 120,18 C 120,68 92,100 48,108 C 16,112 -16,112 -48,108 C -92,100 -120,68 -120,18 C -120,-28 -96,-66 -46,-74 Z"
    );
    private static readonly SKPath Cap = Shapes.Between(-54, -98, 54, -66, 12);
    private static readonly SKPath Foot = Shapes.Between(-44, 100, 44, 126, 11);

    /// <summary>
    /// The drawing passes the edges of its square: the cloud of Depression reaches up to -172,
    /// where the square ends at -170, and line and rim go further.
    /// </summary>
    protected override Margins Margins => new(50);

    /// <summary>
    /// Only the height of the box counts: 170 gives half size.
    /// </summary>
    protected override void Cut(SKCanvas canvas, SKRect box) =>
        canvas.At(box.MidX, box.MidY, box.Height / Across, () => Draw(canvas), Tilt);

    private float Tilt =>
        Emoji switch
        {
            Emoji.Laughing => -11,
            Emoji.Cool => 7,
            Emoji.Confused => 9,
            Emoji.Dislike => -6,
            _ => 0,
        };

    /// <summary>Two tones of paper, and the shade in which it ends.</summary>
    private (string Top, string Bottom, string Shade) Colours =>
        Emoji switch
        {
            Emoji.Laughing => ("#FFE08A", "#FF9A3C", "#D8562C"),
            Emoji.Love => ("#FFC9D8", "#FF7FA6", "#C93A72"),
            Emoji.Clown => ("#FFFDF6", "#FFE6C8", "#D99A6C"),
            Emoji.Cool => ("#B5EBFF", "#4FB4F2", "#2468B8"),
            Emoji.Eyeglass => ("#E3CBFF", "#A374E8", "#6238A8"),
            Emoji.Confused => ("#D6F7B4", "#6CCB7C", "#23855E"),
            Emoji.Surprise => ("#FFF6BE", "#FFC93C", "#D9822A"),
            Emoji.Depression => ("#C3C6E6", "#7F86BC", "#4A4C86"),
            Emoji.Crying => ("#C6F1FF", "#6CC0EE", "#2F78BE"),
            Emoji.Angry => ("#FF9A7A", "#E8413F", "#97203F"),
            Emoji.Dislike => ("#C9F0E4", "#4FB9A8", "#1F716F"),
            _ => ("#FFF1B8", "#FFB93E", "#DE6A2C"),
        };

    private void Draw(SKCanvas canvas)
    {
        using var crown = EmojiCrowns.Of(Emoji);
        // Without a cap its outline must stay out too, or line and rim would follow something that
        // is not painted.
        using var shape = crown.HasCap
            ? Scissors.Union(Globe, Cap, Foot, crown.Outline)
            : Scissors.Union(Globe, Foot, crown.Outline);
        // The rope is a band along the edge; the union fills its inside.
        using (var sticker = Shapes.Rope(shape, Rim).Op(shape, SKPathOp.Union))
            canvas.Sheet(sticker, SKColors.White, Palette.Paper, lift: 7, shadow: .45f, lip: 0);
        canvas.Stroke(shape, Palette.Outline, Line);
        crown.Draw(canvas);
        var (top, bottom, shade) = Colours;
        Fill(canvas, Foot, "#E5484D", "#B62550");
        // After crown and foot, whose ends it covers.
        Fill(canvas, Globe, top, bottom);
        canvas.Crescent(Globe, Palette.Hex(shade).Opacity(.42f), -15, -13);
        // The second stroke is one unit long and so shows as a dot.
        using (var shine = Shapes.Svg("M -96,-6 C -90,-28 -78,-42 -62,-50 M -100,18 L -100,19"))
            canvas.Stroke(shine, SKColors.White.Opacity(.85f), 11);
        if (crown.HasCap)
            Fill(canvas, Cap, "#EF5A58", "#B92C50");
        EmojiFaces.Draw(canvas, Emoji);
    }

    /// <summary>Covers the inner half of the dark line as well, so that the line between two parts stays as thick.</summary>
    private static void Fill(SKCanvas canvas, SKPath part, string top, string bottom)
    {
        // Reaches 5.2 outwards, within the 6.5 of the line around the whole, so the silhouette
        // does not grow.
        canvas.Stroke(part, Palette.Outline, Line * .8f);
        canvas.Sheet(part, top, bottom, shadow: 0, lip: 0);
    }
}
