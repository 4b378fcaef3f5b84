/*
 * Checks how sprites, sheets, animated pictures and materials are read from files, and at what
 * size. Each test writes its files into a new temporary folder, which the world uses as content,
 * and then loads them by path without extension, with "#" before the name of a part. Content that
 * is broken or missing should give null or be left out, not throw.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Tests.Drawing;

public sealed class DrawingFilesTests : IDisposable
{
    /// <summary>Red red for 0.1 s; blue over the right one, which goes away again; green over the left one.</summary>
    private const string Gif =
        "47494638396102000100910000FF00000000FF00FF00FFFFFF"
        + "21F904040A0000002C0000000002000100000202040A00"
        + "21F9040C050000002C01000000010001000002024C0100"
        + "21F90404000000002C0000000001000100000202540100"
        + "3B";

    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    private readonly World world;

    public DrawingFilesTests() => world = new World(new WorldOptions { Content = folder });

    public void Dispose()
    {
        world.Close();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void CutsSpritesFromASheet()
    {
        Write("cast/wick.png", Studio.FourColors().Picture.ToPng());
        Write(
            "cast/wick.sheet.json",
            """
            {
              "image": "wick.png",
              "pixelsPerUnit": 2,
              "sprites": {
                "up": { "x": 2, "y": 2, "width": 2, "height": 2, "pivot": [0.5, 0] },
                "broken": { "x": "left" },
                "pinned": { "x": 0, "y": 0, "width": 4, "height": 1, "pivot": [0.5] },
                "none": null,
                "down": { "x": 0, "y": 0, "width": 4, "height": 1 }
              }
            }
            """u8
        );
        // The image is named relative to the folder of the sheet. Two pixels at 2 per unit make a
        // sprite of 1 by 1, and the pivot in the middle of its lower edge puts the left side at
        // -0.5.
        var up = world.Resources.Load<Sprite>("cast/wick#up")!;
        Assert.Equal("up", up.Name);
        Assert.Equal(new Bounds(-0.5f, 0, 1, 1), up.Bounds);
        Assert.Equal(Studio.Blue, up.Picture.PixelAt((int)up.Area.Min.X, (int)up.Area.Min.Y));
        // An entry with a wrong type, a pivot of one number or null is dropped without harm to the
        // others; a missing pivot is allowed.
        Assert.Equal(["up", "down"], world.Resources.Load<SpriteSheet>("cast/wick")!.Sprites.Keys);
        // Sprites of one sheet share one picture instead of each reading its own.
        Assert.Same(up.Picture, world.Resources.Load<Sprite>("cast/wick")!.Picture);
        Assert.Null(world.Resources.Load<Sprite>("cast/wick#left"));
    }

    [Fact]
    public void NamesThePictureThatIsMissing()
    {
        Write("cast/nell.sheet.json", """{ "image": "nell.png", "sprites": {} }"""u8);
        var logged = new List<string>();
        // The event is static, so the handler is taken off again before it can hear other tests.
        Log.Written += Note;
        Assert.Null(world.Resources.Load<SpriteSheet>("cast/nell"));
        Log.Written -= Note;
        Assert.Contains("There is no picture nell.png", Assert.Single(logged));

        void Note(LogLevel level, string line) => logged.Add(line);
    }

    /// <summary>A gif of two pixels, whose header claims 60,000 by 60,000.</summary>
    [Fact]
    public void MakesNoRoomForAPictureOfAnySize()
    {
        // The bytes changed below are width and height in a gif's header, low byte first: 0xEA60
        // is 60,000. Both readers must refuse on that claim instead of reserving room for it.
        var gif = Convert.FromHexString(Gif);
        (gif[6], gif[7], gif[8], gif[9]) = (0x60, 0xEA, 0x60, 0xEA);
        Assert.Null(Picture.Read(gif));
        Assert.Null(AnimatedPicture.Read(gif));
    }

    [Theory]
    [InlineData(100, 100, 50)]
    [InlineData(1000, 400, 200)]
    public void ReadsAPictureNoLargerThanItIsShown(int longest, int width, int height)
    {
        var file = Picture.Paint(400, 200, canvas => canvas.Clear(SKColors.Red)).ToPng();
        // The longest side is brought down to the limit and the other in proportion, 400 by 200 to
        // 100 by 50. A limit above the size enlarges nothing.
        var read = Picture.ReadWithin(file, longest)!;
        Assert.Equal((width, height), (read.Width, read.Height));
        Assert.Equal(Studio.Red, read.PixelAt(0, 0));
    }

    [Fact]
    public void ReadsOnlyWhatADisplayCanShow()
    {
        var blue = Picture.Paint(
            80,
            40,
            canvas =>
            {
                canvas.Clear(SKColors.Red);
                // Keeps the second clearing to the right half, so the left stays red.
                canvas.ClipRect(new(40, 0, 80, 40));
                canvas.Clear(SKColors.Blue);
            }
        );
        using var webp = blue.Image.Encode(SKEncodedImageFormat.Webp, 100);
        Write("wick.webp", webp.Span);
        Write(
            "wick.sheet.json",
            """{ "image": "wick.webp", "sprites": { "up": { "x": 40, "y": 20, "width": 40, "height": 20 } } }"""u8
        );

        // Loaded before a display size is set, and so in full. The same name loaded after the
        // changes below gives a picture half as wide, while this sprite keeps its own.
        var whole = world.Resources.Load<Sprite>("wick#up")!;
        world.Screen.DisplaySize = new(1920, 960);
        world.Screen.Orientation = ScreenOrientation.Landscape;
        world.Screen.Orientation = ScreenOrientation.Portrait;
        var half = world.Resources.Load<Sprite>("wick#up")!;

        Assert.Equal((80, 40), (whole.Picture.Width, half.Picture.Width));
        // A smaller picture must not make the sprite smaller in the world.
        Assert.Equal(whole.Bounds, half.Bounds);
        // Two pixels in from the edge, because shrinking can mix in red from the neighbouring
        // half. The range allows for small losses of colour.
        var color = half.Picture.PixelAt((int)half.Area.Min.X + 2, (int)half.Area.Min.Y);
        Assert.InRange(color.Blue, 0.9f, 1);
    }

    /// <summary>A card draws stages as large as the window is, the processor draws them smaller.</summary>
    [Theory]
    [InlineData(true, 1, 1)]
    [InlineData(false, 0.7f, 0.8f)]
    public void ReadsOnlyWhatIsDrawnOfAStage(bool hasCard, float least, float most)
    {
        var window = new SKSizeI(1920, 1080);
        var screen = world.Screen;
        screen.DisplaySize = new(window.Width, window.Height);
        screen.StageFolders = ["maps/"];
        screen.HasCard = hasCard;
        screen.Fit(
            window,
            View.Within(0, 0, window.Width, window.Height, ScreenOrientation.Portrait)
        );
        // Taken before HasCard is turned round, to show that it matters only for paths under the
        // stage folders.
        float others = screen.DetailOf("pictures/title");
        Assert.InRange(screen.DetailOf("maps/market"), least, most);
        screen.HasCard = !hasCard;
        Assert.Equal(others, screen.DetailOf("pictures/title"));
    }

    [Fact]
    public void ReadsMaterialsWithTheirShader()
    {
        Write(
            "wave.sksl",
            "uniform float _Strength; uniform half4 _Color; half4 main(float2 p) { return _Color * _Strength; }"u8
        );
        Write(
            "strong.material.json",
            """{ "shader": "wave", "numbers": { "_Strength": 2 }, "colors": { "_Color": "#0000ff" } }"""u8
        );
        // The shader is found by its name without extension. A colour of six digits is opaque, and
        // GetColor without a name returns "_Color".
        var material = world.Resources.Load<Material>("strong")!;
        Assert.Equal(2, material.GetNumber("_Strength"));
        Assert.Equal(Studio.Blue, material.GetColor());
    }

    [Fact]
    public void ReadsTheFramesOfAGif()
    {
        var bytes = Convert.FromHexString(Gif);
        var frames = AnimatedPicture.Read(bytes)!.Frames;
        Assert.Equal([0.1f, 0.05f, 0.1f], frames.Select(frame => frame.Duration));
        // Each frame is a complete picture, including what earlier frames left: in the third, red
        // is back on the right since the blue has gone.
        Assert.Equal(
            [(Studio.Red, Studio.Red), (Studio.Red, Studio.Blue), (Studio.Green, Studio.Red)],
            frames
                .Select(frame => frame.Sprite.Picture)
                .Select(picture => (picture.PixelAt(0, 0), picture.PixelAt(1, 0)))
        );
        // A file that breaks off still gives the frames before the break, here two of three. Only
        // bytes that are no picture at all give null.
        Assert.Equal(2, AnimatedPicture.Read(bytes.AsSpan(0, bytes.Length - 14))!.Frames.Count);
        Assert.Null(AnimatedPicture.Read("no picture"u8));
    }

    private void Write(string path, ReadOnlySpan<byte> bytes)
    {
        var file = Path.Combine(folder, path);
        // Paths such as "cast/wick.png" need their folder first; one that exists already is no
        // error.
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, bytes);
    }
}
