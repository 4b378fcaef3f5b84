namespace Lanternfall.Art.Pictures;

/// <summary>
/// The paper of the four lanes as narrow strips, which are stretched to the width of a lane. They fit notes that fall;
/// upside down they fit notes that rise. The pivot lies on the hit line.
/// </summary>
public static class LaneAlbum
{
    /// <summary>A strip is a tenth of a unit wide.</summary>
    private const float Half = Album.WindowUnit / 20;
    private const float LaneWidth = 1.6f * Album.WindowUnit;
    private const float Before = 829;
    private const float Beyond = 471;

    private static readonly SKColor[] Tint = Colours("#2E62D8", "#A5328C", "#B8487E", "#1B8C8C");
    private static readonly SKColor[] Shine = Colours("#3FA0F0", "#E0447E", "#FF9A4A", "#35B98A");

    public static void Save(string content)
    {
        var album = new Album("pictures/lanes");
        for (int i = 0; i < 4; i++)
        {
            int lane = i;
            Add(album, $"lane-{lane}", Before, Beyond, canvas => DrawPaper(canvas, Tint[lane]));
            Add(album, $"light-{lane}", 300, 400, canvas => DrawLight(canvas, lane));
            album.Add(
                $"line-{lane}",
                new(-LaneWidth / 2, -40, LaneWidth / 2, 40),
                canvas => DrawLineAroundTarget(canvas, lane),
                bleed: 4
            );
        }
        Add(album, "line", 40, 40, DrawHitLine);
        Add(album, "fold", 28, 4, DrawFold);
        album.Save(content);
    }

    private static void Add(
        Album album,
        string name,
        float above,
        float below,
        Action<SKCanvas> draw
    ) => album.Add(name, new(-Half, -above, Half, below), draw, bleed: 4);

    private static void DrawPaper(SKCanvas canvas, SKColor tint)
    {
        var low = Palette.Mix(Palette.Hex("#33297C"), tint, .55f);
        SKColor[] colours =
        [
            Palette.Hex("#2A2168"),
            Palette.Night2,
            low,
            Palette.Mix(Palette.Night2, low, .3f),
            Palette.Night1,
        ];
        using var paper = Paints.Linear(0, -700, 0, 420, colours, [0, .3f, .64f, .82f, 1]);
        canvas.DrawPaint(paper);
    }

    /// <summary>A lane that sings shines mostly beyond the hit line, where nothing has to be read any more.</summary>
    private static void DrawLight(SKCanvas canvas, int lane)
    {
        var shine = Shine[lane];
        SKColor[] colours =
        [
            shine.Opacity(0),
            shine.Opacity(.22f),
            shine.Opacity(.8f),
            Palette.Mix(Tint[lane], shine, .5f).Opacity(.5f),
            Tint[lane].Opacity(0),
        ];
        using var light = Paints.Linear(0, -280, 0, 380, colours, [0, .2f, .42f, .66f, 1]);
        canvas.DrawPaint(light);
    }

    /// <summary>Players see through the targets, but the line must not cross them.</summary>
    private static void DrawLineAroundTarget(SKCanvas canvas, int lane)
    {
        using var target = Notes.OutlineOfTarget(lane);
        canvas.Save();
        canvas.ClipPath(target, SKClipOperation.Difference, antialias: true);
        DrawHitLine(canvas);
        canvas.Restore();
    }

    private static void DrawHitLine(SKCanvas canvas)
    {
        using var line = Shapes.Capsule(-LaneWidth, 0, LaneWidth, 0, 4.5f);
        using var glow = Paints.Fill(Palette.Amber.Opacity(.6f)).Thicker(17).Blur(12);
        canvas.DrawPath(line, glow);
        canvas.Fill(line, Palette.AmberLight);
    }

    /// <summary>The paper is folded once a beat, so that one sees the music come.</summary>
    private static void DrawFold(SKCanvas canvas)
    {
        const float depth = 26;
        using var shade = Paints.Vertical(
            -depth,
            0,
            Palette.Night0.Opacity(0),
            Palette.Night0.Opacity(.2f)
        );
        using var edge = Paints.Fill(Palette.Lilac.Opacity(.14f));
        canvas.DrawRect(-60, -depth, 120, depth, shade);
        canvas.DrawRect(-60, 0, 120, 2.5f, edge);
    }

    private static SKColor[] Colours(params string[] colours) =>
        colours.Select(Palette.Hex).ToArray();
}
