/*
 * Writes the album pictures/signs: round seals with an icon, and two flipbooks of a switch being
 * turned on and off. The local functions in Save fix a frame for each kind, and DrawSeal and
 * DrawSwitch paint around 0, 0 within it. A switch is drawn from one number, way, from 0 for out
 * to 1 for burning, and its place and colours all follow from that.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>Signs that the game hands out as pictures: what is to be had, what is wrong, what is on.</summary>
public static class SignAlbum
{
    /// <summary>
    /// Has to be at least 2, since the step between frames is divided by one less.
    /// </summary>
    private const int Frames = 8;

    public static void Save(string content)
    {
        var album = new Album("pictures/signs");
        AddSeal("no-connection", Icon.Signal, Skin.Berry, isCrossed: true);
        AddSeal("ad", Icon.Ad, Skin.Violet);
        AddSeal("coin", Icon.Coin, Skin.Gold);
        AddSeal("gem", Icon.Gem, Skin.Violet);
        AddSeal("ticket", Icon.Ticket, Skin.Berry);
        AddSeal("oil", Icon.Energy, Skin.Fire);
        AddSeal("health", Icon.Heart, Skin.Berry);
        AddSeal("speed", Icon.Speed, Skin.Leaf);
        AddSeal("ghost-tap", Icon.Touch, Skin.Sky);
        AddSeal("lucky-star", Icon.Star, Skin.Gold);
        for (int i = 0; i < Frames; i++)
        {
            // Reaches both ends: 0 for the first frame and 1 for the last, with 3 / 7, about .43,
            // for frame 3. The off book runs backwards, so on-7 looks like off-0 and either book
            // begins where the other ends.
            float way = i / (Frames - 1f);
            AddSwitch($"on-{i}", way);
            AddSwitch($"off-{i}", 1 - way);
        }
        album.Save(content);

        void AddSeal(string name, Icon icon, Skin skin, bool isCrossed = false) =>
            album.Add(
                name,
                new(-90, -90, 90, 90),
                canvas => DrawSeal(canvas, icon, skin, isCrossed)
            );

        void AddSwitch(string name, float way) =>
            album.Add(name, new(-70, -42, 70, 42), canvas => DrawSwitch(canvas, way));
    }

    private static void DrawSeal(SKCanvas canvas, Icon icon, Skin skin, bool isCrossed)
    {
        using var rosette = Shapes.Star(72, .84f, 10, .12f);
        // Fitted to the bounds of the rosette and used again for the gap of a crossed seal.
        using var fill = skin.Paint(rosette.Bounds);
        canvas.Sheet(rosette, fill, lift: 5, shadow: .36f, lip: .45f);
        using var sign = IconShapes.Of(icon).At(0, 0, .78f);
        canvas.Fill(sign, skin.Ink);
        if (!isCrossed)
            return;
        // Wider than the bar and painted with the rosette's own fill, it cuts a band out of the
        // icon. Without it the bar would run into the icon, as both have the same ink.
        using var gap = Shapes.Capsule(-32, 30, 32, -30, 11);
        using var bar = Shapes.Capsule(-34, 32, 34, -32, 5);
        canvas.DrawPath(gap, fill);
        canvas.Fill(bar, skin.Ink);
    }

    /// <summary>A lamp in a groove, from the left, where it is out, to the right, where it burns.</summary>
    private static void DrawSwitch(SKCanvas canvas, float way)
    {
        var box = new SKRect(-58, -30, 58, 30);
        // From -28 to 28, and 0 halfway. With a radius of 24 the lamp gets no nearer than 6 to the
        // ends of the groove at 58.
        float x = -28 + 56 * way;
        using var groove = Shapes.Pill(box);
        canvas.Sheet(
            groove,
            Palette.Mix(Palette.Hex("#1B1450"), Palette.Hex("#F58A2A"), way),
            Palette.Mix(Palette.Hex("#2E2372"), Palette.Hex("#FFC04A"), way),
            shadow: 0,
            lip: 0
        );
        var shade = Palette.Mix(Palette.Night0, Palette.Hex("#A8431A"), way);
        canvas.InnerShadow(groove, shade.Opacity(.6f), 9, 5);
        // Fades with way and is gone at 0. The clip keeps the light, which reaches 62 around the
        // lamp, inside the groove.
        canvas.Inside(groove, () => canvas.Glow(x, 0, 62, Palette.Glow, .9f * way));
        using var lamp = Shapes.Circle(x, 0, 24);
        canvas.Sheet(
            lamp,
            Palette.Mix(Skin.Violet.Top, Palette.Paper, way),
            Palette.Mix(Skin.Violet.Bottom, Palette.PaperLow, way),
            lift: 4,
            lip: .6f,
            shade: shade
        );
        using var flame = IconShapes.Of(Icon.Flame).At(x, 0, .32f);
        canvas.Fill(flame, Palette.Mix(Palette.Night3, Palette.Ember, way));
    }
}
