/*
 * Builds one sheet of small icons from sheets that are already finished, so Save has to run after
 * those are written. It goes through every kind and theme, then the digits, then the sheets under
 * pictures, and last a few drawn signs. All of them pass through the private Cut, which gives them
 * the same frame and sharpness. Read, DrawAll and DrawInto bring a finished picture into that
 * frame; numbers and signs are drawn afresh and need no sheet.
 */
using Lanternfall.Art.Pictures;
using Lanternfall.Art.Sheets;
using Lanternfall.Engine.Drawing;

namespace Lanternfall.Art.Skins;

/// <summary>
/// A small picture of everything to wear, cut from the finished sheets, so that a list of them need not load those.
/// </summary>
public static class SkinIcons
{
    /// <summary>
    /// The side of an icon in the units that the drawing methods use, before Sharpness enlarges it.
    /// </summary>
    private const int Size = 128;

    /// <summary>What was just won is shown larger than in lists, and has to be as sharp there.</summary>
    private const float Sharpness = 1.75f;
    public const int Quality = 72;

    /// <summary>Lets a number of two digits fit in.</summary>
    private const float NumberScale = 0.84f;

    /// <summary>What stands for each kind. Several pictures share the place.</summary>
    private static readonly (string Kind, string[] Pictures)[] Kinds =
    [
        ("notes", ["note-0", "note-1", "note-2", "note-3"]),
        ("touch", ["hit_1"]),
        ("health", ["meeting"]),
        ("words", ["perfect"]),
        ("countdown", ["go"]),
        ("pause", ["card"]),
        ("frame", ["frame"]),
    ];

    public static void Save(string content)
    {
        var sheet = new Sheets.Sheet(Sprite.DefaultPixelsPerUnit, isSoft: true);
        // Every theme must have a sheet for every kind: nothing is checked here, and a missing
        // file makes Read throw.
        foreach (var (kind, pictures) in Kinds)
        foreach (var theme in Themes.All)
            Add($"{kind}-{theme.Id}", $"skins/{theme.Id}/{kind}", pictures);
        // The digits come straight from the theme's own way to draw numbers, so they have no entry
        // in Kinds.
        foreach (var theme in Themes.All)
            sheet.Add("digits-" + theme.Id, CutNumber(theme.Words.DrawNumber));
        sheet.Add("digits", CutNumber(WordAlbum.DrawNumber));
        foreach (var (kind, pictures) in Kinds)
            if (File.Exists(Path.Combine(content, $"pictures/{kind}.sheet.json")))
                Add(kind, "pictures/" + kind, pictures);
        sheet.Add("health", Cut(canvas => DrawSign(canvas, Icon.Heart, Skin.Berry)));
        sheet.Add("pause", Cut(canvas => DrawSign(canvas, Icon.Pause, Skin.Sky)));
        sheet.Add("pause-moonlight", Cut(canvas => DrawSign(canvas, Icon.Moon, Skin.Violet)));
        sheet.Save(Path.Combine(content, "skins/icons"), Quality);

        void Add(string name, string path, string[] pictures) =>
            sheet.Add(name, Cut(content, path, pictures));
    }

    /// <param name="path">Of the finished sheet.</param>
    /// <param name="pictures">One, or four that share the place.</param>
    public static Cutout Cut(string content, string path, params string[] pictures) =>
        Cut(canvas => DrawAll(canvas, Read(content, path), pictures));

    /// <summary>What stands for digits.</summary>
    public static Cutout CutNumber(Action<SKCanvas, string> draw) =>
        Cut(canvas => canvas.At(0, 0, NumberScale, () => draw(canvas, "27")));

    private static Cutout Cut(Action<SKCanvas> draw)
    {
        // 128 * 1.75 / 2 = 112, so the frame is 224 wide. DrawLarge scales the canvas by the same
        // factor, which lets callers draw as if it were 128.
        const int reach = (int)(Size * Sharpness / 2);
        return Cutout.Framed(DrawLarge, new(-reach, -reach, reach, reach));

        void DrawLarge(SKCanvas canvas)
        {
            canvas.Scale(Sharpness);
            draw(canvas);
        }
    }

    private static SpriteSheet Read(string content, string path)
    {
        // The path has no ending, because two files belong to it: the description and the picture.
        // Both have to be there.
        var file = Path.Combine(content, path);
        return SpriteSheet.Read(
            File.ReadAllBytes(file + ".sheet.json"),
            _ => Picture.Read(File.ReadAllBytes(file + ".webp"))
        );
    }

    /// <summary>One fills the place, four stand in two rows.</summary>
    private static void DrawAll(SKCanvas canvas, SpriteSheet sheet, string[] names)
    {
        float room = names.Length == 1 ? Size : Size / 2f;
        for (int i = 0; i < names.Length; i++)
        {
            // Four pictures have 64 each and are centred at -32 and 32. The remainder of i gives
            // the column and the whole division the row, so picture 2 is at the lower left.
            float x = names.Length == 1 ? 0 : (i % 2 - .5f) * room;
            float y = names.Length == 1 ? 0 : (i / 2 - .5f) * room;
            // Takes off 4 to keep a gap of 2 on each side.
            DrawInto(canvas, sheet.Sprites[names[i]], x, y, room - 4);
        }
    }

    private static void DrawInto(SKCanvas canvas, Sprite sprite, float x, float y, float room)
    {
        var area = sprite.Area;
        // Shrinks to fit by the longer side and never enlarges. An area of 400 by 200 in a room of
        // 124 is scaled by .31 to 124 by 62.
        float scale = Math.Min(1, room / Math.Max(area.Size.X, area.Size.Y));
        // Areas count their height from the bottom of the picture, but the canvas counts from the
        // top. In a picture 512 high, an area that ends at 500 starts 12 from the top.
        float top = sprite.Picture.Height - area.Max.Y;
        var from = SKRect.Create(area.Min.X, top, area.Size.X, area.Size.Y);
        var to = SKRect.Create(
            x - area.Size.X * scale / 2,
            y - area.Size.Y * scale / 2,
            area.Size.X * scale,
            area.Size.Y * scale
        );
        // Large pictures such as the pause card shrink a lot, and without the smaller levels fine
        // lines would break up.
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        canvas.DrawImage(sprite.Picture.Image, from, to, smooth);
    }

    private static void DrawSign(SKCanvas canvas, Icon icon, Skin skin)
    {
        // A radius of 60 stays within the icon's half side of 64 and leaves a little room for the
        // shadow.
        using var rosette = Shapes.Star(60, .84f, 10, .12f);
        using var fill = skin.Paint(rosette.Bounds);
        canvas.Sheet(rosette, fill, lift: 4, shadow: .36f, lip: .45f);
        using var sign = IconShapes.Of(icon).At(0, 0, .66f);
        canvas.Fill(sign, skin.Ink);
    }
}
