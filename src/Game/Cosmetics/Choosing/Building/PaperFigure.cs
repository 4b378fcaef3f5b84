using System.Security.Cryptography;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// A singer out of one picture from the player's disk. What is cut out already stands as it is; a photograph gets a frame of
/// paper. Where the picture doesn't move by itself, he leans and leaps from note to note.
/// </summary>
internal sealed class PaperFigure
{
    /// <summary>In bytes. Moving pictures are kept as they are, and the singer's files move to other devices with the player.</summary>
    private const int MostMoving = 4 << 20;
    private const int MostStill = 32 << 20;

    /// <summary>In pixels.</summary>
    private const int Longest = 640;
    private const int Face = 240;

    /// <summary>Around a face, as much as the cast has for hats and flames.</summary>
    private const int Headroom = 36;

    /// <summary>In units of the stage, as large as the cast.</summary>
    private const float Tallest = 1.9f;

    /// <summary>How he sings on each lane: how far aside, how high, and how large.</summary>
    private static readonly (float Aside, float Up, float Size)[] Moves =
    [
        (-0.22f, 0, 1.05f),
        (0, 0, 0.88f),
        (0, 0.24f, 1.08f),
        (0.22f, 0, 1.05f),
    ];

    private static readonly SKSamplingOptions Smooth = new(
        SKFilterMode.Linear,
        SKMipmapMode.Linear
    );

    private readonly byte[] picture;
    private readonly byte[] faces;
    private readonly float scale;
    private readonly float height;

    private PaperFigure(byte[] picture, Picture shown)
    {
        this.picture = picture;
        faces = Encode(PaintFaces(shown));
        // Few digits: the player can read and change it.
        scale = MathF.Round(
            Tallest * Sprite.DefaultPixelsPerUnit / Math.Max(shown.Width, shown.Height),
            3
        );
        height = shown.Height * scale / Sprite.DefaultPixelsPerUnit;
    }

    /// <summary>Takes a while: best done in a task. None for what is no picture, or too large.</summary>
    public static PaperFigure? Read(string path)
    {
        if (new FileInfo(path) is not { Exists: true, Length: <= MostStill })
            return null;
        var file = File.ReadAllBytes(path);
        if (Picture.Read(file) is not { } whole)
            return null;
        using var codec = SKCodec.Create(new MemoryStream(file));
        if (codec is { FrameCount: > 1 })
            return file.Length <= MostMoving ? new PaperFigure(file, whole) : null;
        var still = CutOut(Shrink(whole));
        return new PaperFigure(Encode(still), still);
    }

    /// <summary>The same for somebody of whom there is only one picture, held at his feet.</summary>
    public static void LetMove(GifAnimation[] poses)
    {
        foreach (var (lane, (aside, up, size)) in Moves.Index())
        foreach (var pose in poses.Where(pose => pose.name.EndsWith((char)('0' + lane))))
            (pose.xOffset, pose.yOffset, pose.scale) = (aside, up, size);
    }

    /// <summary>Lets a record show him. What else it says stays.</summary>
    public void Dress(CharacterGifData record)
    {
        var (address, face) = (Keep(picture), Keep(faces));
        record.animations =
        [
            Pose(Poses.Idle, address, (0, 0, 1)),
            .. Moves.Select((move, lane) => Pose(Poses.SingOn(lane), address, move)),
        ];
        record.footPosition = [0, MathF.Round(-height / 2, 2)];
        record.health_icon_url = face;
        record.health_icon_die_url = "";
        record.danceEveryNumBeats = 1;
    }

    /// <summary>The feet stay on the ground, however large he becomes.</summary>
    private GifAnimation Pose(
        string name,
        string address,
        (float Aside, float Up, float Size) move
    ) =>
        new()
        {
            name = name,
            url = address,
            scale = MathF.Round(scale * move.Size, 3),
            xOffset = move.Aside,
            yOffset = MathF.Round(move.Up + height / 2 * (move.Size - 1), 2),
        };

    /// <summary>Under a name of its own, so that nothing else is ever shown in its place.</summary>
    private static string Keep(byte[] file)
    {
        var name = Convert.ToHexStringLower(SHA256.HashData(file))[..32];
        var address = DataPaths.OwnPicture + name;
        SafeFile.Write(DataPaths.OfPicture(address), file);
        return address;
    }

    private static byte[] Encode(Picture shown)
    {
        using var data = shown.Image.Encode(SKEncodedImageFormat.Webp, 92);
        return data.ToArray();
    }

    private static Picture Shrink(Picture whole)
    {
        float share = (float)Longest / Math.Max(whole.Width, whole.Height);
        return share >= 1
            ? whole
            : ImageUtils.ScaleTexture(
                whole,
                Math.Max(1, (int)(whole.Width * share)),
                Math.Max(1, (int)(whole.Height * share))
            );
    }

    /// <summary>Without the empty room around him.</summary>
    private static Picture CutOut(Picture still)
    {
        using var bitmap = SKBitmap.FromImage(still.Image);
        var pixels = bitmap.Pixels;
        int width = bitmap.Width;
        if (Array.TrueForAll(pixels, pixel => pixel.Alpha == 255))
            return Frame(still);
        const int visible = 16;
        var (left, top, right, bottom) = (width, bitmap.Height, -1, -1);
        for (int i = 0; i < pixels.Length; i++)
            if (pixels[i].Alpha >= visible)
            {
                left = Math.Min(left, i % width);
                right = Math.Max(right, i % width);
                top = Math.Min(top, i / width);
                bottom = i / width;
            }
        return right < 0
            ? still
            : ImageUtils.MakeCustomTexture(
                still,
                left,
                bitmap.Height - 1 - bottom,
                right - left + 1,
                bottom - top + 1
            );
    }

    /// <summary>On a stage there is no room for a wide one.</summary>
    private static Picture Frame(Picture photo)
    {
        int room = photo.Height * 4 / 5;
        if (photo.Width > room)
            photo = ImageUtils.CropAndScaleTexture(photo, room, photo.Height);
        float edge = MathF.Max(photo.Width, photo.Height) * 0.045f;
        var size = new SKSize(photo.Width + 2 * edge, photo.Height + 2 * edge);
        return Picture.Paint(
            (int)size.Width,
            (int)size.Height,
            canvas =>
            {
                using var paper = new SKPaint { Color = Palette.Paper, IsAntialias = true };
                canvas.DrawRoundRect(SKRect.Create(size), 2.4f * edge, 2.4f * edge, paper);
                var window = SKRect.Create(edge, edge, photo.Width, photo.Height);
                canvas.ClipRoundRect(new(window, 1.6f * edge), antialias: true);
                canvas.DrawImage(photo.Image, window, Smooth);
            }
        );
    }

    /// <summary>Round ones of his upper part, for the health bar: the usual one, and one without light.</summary>
    private static Picture PaintFaces(Picture shown)
    {
        int side = Math.Min(shown.Width, shown.Height);
        var upper = SKRect.Create((shown.Width - side) / 2, 0, side, side);
        return Picture.Paint(
            2 * Face,
            Face,
            canvas =>
            {
                Paint(canvas, 0, SKColors.White);
                Paint(canvas, 1, new(115, 105, 130));
            }
        );

        void Paint(SKCanvas canvas, int place, SKColor light)
        {
            using var restore = new SKAutoCanvasRestore(canvas);
            var area = SKRect.Create(place * Face, 0, Face, Face);
            area.Inflate(-Headroom, -Headroom);
            using var paper = new SKPaint { Color = Palette.Paper, IsAntialias = true };
            canvas.DrawOval(area, paper);
            area.Inflate(-8, -8);
            paper.Color = Palette.Night3;
            canvas.DrawOval(area, paper);
            canvas.ClipRoundRect(new(area, area.Width / 2), antialias: true);
            paper.ColorFilter = SKColorFilter.CreateLighting(light, SKColors.Black);
            canvas.DrawImage(shown.Image, upper, area, Smooth, paper);
        }
    }
}
