/*
 * Builds what a lantern carries on its head for each emotion, as an outline together with the
 * action that paints it. Of picks the builder; EmojiLantern then joins the outline to the
 * lantern's own shape, runs the action and disposes the crown. Coordinates are the lantern's own,
 * with 0, 0 in its middle and negative y above it. The globe and the cap are painted later, over
 * whatever reaches down to them.
 */
using SkiaSharp;

namespace Lanternfall.Game.Paper;

internal static class EmojiCrowns
{
    private const string Fire = "#F4572F";
    private const string Blaze = "#FF9A2E";

    /// <summary>
    /// Makes a new crown on each call, which the caller must dispose. Happy, Eyeglass and Dislike
    /// fall through to the plain upright flame.
    /// </summary>
    public static EmojiCrown Of(Emoji emoji) =>
        emoji switch
        {
            Emoji.Love => Flat(NoteShapes.Of(1).At(0, -122, .5f), "#FF8FB0", "#E23A6C"),
            Emoji.Clown => MakeHat(),
            Emoji.Confused => Flat(AskShape(), "#FFE08A", "#FF9A2E"),
            Emoji.Surprise => Burn(0, -128, .62f),
            Emoji.Depression => Flat(Cloud(), "#8C8FBE", "#565A92"),
            Emoji.Crying => Burn(0, -108, .34f),
            Emoji.Angry => MakeBlaze(),
            Emoji.Laughing => Burn(6, -120, .56f, 12),
            Emoji.Cool => Burn(8, -116, .5f, 18),
            _ => Burn(0, -118, .52f),
        };

    private static EmojiCrown Flat(SKPath shape, string top, string bottom) =>
        new(shape, canvas => canvas.Sheet(shape, top, bottom, shadow: 0, lip: 0));

    private static EmojiCrown Burn(float x, float y, float size, float degrees = 0)
    {
        var flame = NoteShapes.Of(2).At(x, y, size, degrees);
        return new(
            flame,
            canvas =>
            {
                canvas.Sheet(flame, Fire, Blaze, shadow: 0, lip: 0);
                // Both the shift and the size follow the flame's scale, so the core keeps its
                // place at any size: for Surprise, y goes from -128 to -116.84 and the size from
                // .62 to .341.
                using var core = NoteShapes.Of(2).At(x, y + 18 * size, size * .55f, degrees);
                canvas.Sheet(core, "#FFD24F", "#FFF6C4", shadow: 0, lip: 0);
            }
        );
    }

    /// <summary>Three flames at once.</summary>
    private static EmojiCrown MakeBlaze()
    {
        var side = NoteShapes.Of(2).At(46, -104, .46f, 24);
        // United into one path, so that the dark line runs around all three and not between them.
        var fire = Scissors.Union(side, side.Mirrored(), NoteShapes.Of(2).At(0, -124, .68f));
        return new(
            fire,
            canvas =>
            {
                canvas.Sheet(fire, "#D92B3E", "#FF7A2E", shadow: 0, lip: 0);
                using var core = NoteShapes.Of(2).At(0, -104, .4f);
                canvas.Sheet(core, "#FFC24F", "#FFF0B0", shadow: 0, lip: 0);
            }
        );
    }

    private static EmojiCrown MakeHat()
    {
        // The base at -66 lies lower than the globe's top at about -77, so the globe hides it.
        var hat = Shapes.RoundPolygon(9, (-40, -66), (40, -66), (4, -146));
        var ball = Shapes.Circle(4, -146, 17);
        var curl = Scissors.Union(
            Shapes.Circle(112, -30, 30),
            Shapes.Circle(126, 4, 26),
            Shapes.Circle(90, -56, 24)
        );
        var curls = Scissors.Union(curl, curl.Mirrored());
        return new(
            Scissors.Union(hat, ball, curls),
            canvas =>
            {
                canvas.Sheet(curls, "#5FD6F2", "#2F8FD0", shadow: 0, lip: 0);
                canvas.Sheet(hat, "#B98AF0", "#7D4FC4", shadow: 0, lip: 0);
                using var band = Shapes.Svg("M -30,-84 L 34,-98 M -18,-112 L 22,-122");
                // The bands run past the slopes of the hat, and the clip cuts them off there.
                canvas.Inside(hat, () => canvas.Stroke(band, "#FFD768", 10));
                canvas.Sheet(ball, "#FFE08A", "#FF9A2E", shadow: 0, lip: 0);
            },
            HasCap: false
        );
    }

    private static SKPath AskShape() =>
        Scissors.Union(
            Shapes.Rope("M -20,-140 C -18,-166 24,-166 22,-138 C 21,-122 2,-122 1,-106", 19),
            Shapes.Circle(1, -86, 11)
        );

    /// <summary>
    /// The circles end at -100 or higher, so the lower edge stays flat at -96, just under the cap's
    /// top at -98.
    /// </summary>
    private static SKPath Cloud() =>
        Scissors.Union(
            Shapes.Between(-76, -130, 76, -96, 17),
            Shapes.Circle(-34, -130, 28),
            Shapes.Circle(12, -138, 34),
            Shapes.Circle(50, -122, 22)
        );
}

/// <summary>What a lantern wears on its head. Mostly it burns there, each in its own way.</summary>
/// <param name="Outline">All of it, for the dark line around the lantern.</param>
/// <param name="HasCap">Sits in the usual red cap.</param>
internal sealed record EmojiCrown(SKPath Outline, Action<SKCanvas> Draw, bool HasCap = true)
    : IDisposable
{
    /// <summary>
    /// Flat and Burn paint this same path, so Draw must not run after it.
    /// </summary>
    public void Dispose() => Outline.Dispose();
}
