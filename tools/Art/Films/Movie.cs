namespace Lanternfall.Art.Films;

/// <summary>A film that the game shows all by itself, composed for upright windows and for wide ones.</summary>
/// <param name="Path">Where the game finds it; the wide one has "-wide" behind its name.</param>
/// <param name="Sound">Where the game finds its music, which both share.</param>
/// <param name="Seconds">Its length.</param>
/// <param name="Draw">Gets the time in seconds.</param>
public sealed record Movie(
    string Path,
    string Sound,
    float Seconds,
    Action<SKCanvas, Frame, float> Draw
);

/// <summary>What a film shows at one time: so much of the drawing, around 0, 0. The shorter side is always 1080 long.</summary>
public readonly record struct Frame(float Width, float Height)
{
    private const float Shorter = 1080,
        Longer = 1920;

    public static readonly Frame Upright = new(Shorter, Longer);
    public static readonly Frame Wide = new(Longer, Shorter);

    public bool IsWide => Width > Height;
    public SKRect Area => new(-Width / 2, -Height / 2, Width / 2, Height / 2);
}
