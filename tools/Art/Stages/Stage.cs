namespace Lanternfall.Art.Stages;

/// <summary>
/// One sheet of scenery. Depth is how far it follows when the camera drifts: 0 stands still at the horizon, 1 moves
/// with the singers, more passes in front of them.
/// </summary>
public readonly record struct Layer(string Name, float Depth, Action<SKCanvas, Beat> Draw);

/// <summary>
/// A stage to sing on. The singers have its middle, Width by Height; it reaches further on three sides, so that the
/// camera can drift and every window is filled.
/// </summary>
public sealed record Stage(string Id, string Name, string[] Colours, params Layer[] Layers)
{
    public const float Width = 1080,
        Height = 838,
        Middle = Width / 2,
        Left = -230,
        Right = 1310,
        Below = 1200;

    public ShadowPlay? Film { get; init; }

    public void DrawBehindSingers(SKCanvas canvas, Beat beat, float cheer = 0)
    {
        foreach (var layer in Layers.Where(l => l.Depth <= 1))
        {
            layer.Draw(canvas, beat);
            if (layer.Depth == 0 && cheer > 0)
                StageLight.Rays(canvas, Middle, 420, cheer);
        }
    }

    public void DrawInFront(SKCanvas canvas, Beat beat)
    {
        foreach (var layer in Layers.Where(l => l.Depth > 1))
            layer.Draw(canvas, beat);
    }

    /// <summary>The sky, from the light in the middle outwards.</summary>
    public static void Light(
        SKCanvas canvas,
        float y,
        float radius,
        params (float at, string colour)[] steps
    )
    {
        using var light = Paints.Radial(
            Middle,
            y,
            radius,
            steps.Select(s => Palette.Hex(s.colour)).ToArray(),
            steps.Select(s => s.at).ToArray()
        );
        canvas.DrawPaint(light);
    }

    /// <summary>
    /// One opening of the paper light box: the sheet nearer the eye has the larger hole and the darker colour.
    /// </summary>
    public static void Opening(
        SKCanvas canvas,
        float y,
        float radiusX,
        float radiusY,
        int bows,
        string top,
        string bottom,
        float bulge = .05f
    )
    {
        using var sheet = Shapes.Frame(
            new SKRect(Left, -60, Right, Below),
            Middle,
            y,
            radiusX,
            radiusY,
            bows,
            bulge,
            bows * .7f
        );
        canvas.Sheet(sheet, top, bottom, lip: 0);
    }

    /// <summary>A round lamp in a frame.</summary>
    /// <param name="loop">The beats after which it goes on and off in the same way again.</param>
    public static void Lamp(
        SKCanvas canvas,
        float x,
        float y,
        float radius,
        Beat beat,
        Func<Beat, bool> isLit,
        int loop = Moving.UsualLoop
    )
    {
        using var bulb = Shapes.Circle(0, 0, radius);
        canvas.At(x, y, 1, () => canvas.Fill(bulb, Palette.Outline.Opacity(.45f)));
        canvas.Moves(
            beat,
            x,
            y,
            b => new(Light: isLit(b) ? 1 : 0),
            () =>
            {
                canvas.Glow(0, 0, radius * 5, Palette.Amber, .9f);
                canvas.Fill(bulb, Palette.Glow);
            },
            loop
        );
    }
}
