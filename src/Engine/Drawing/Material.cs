using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>
/// How something is painted: a shader with values for its parameters. Whoever shares a material changes with it; who wants
/// to change alone takes a <see cref="Copy"/>.
/// </summary>
public sealed class Material(Shader shader) : Asset
{
    /// <summary>The usual colour parameter.</summary>
    public const string MainColor = "_Color";

    /// <summary>What everything has that needs nothing special.</summary>
    public static readonly Material Plain = new(Shader.Plain) { Name = "Plain" };

    private readonly Dictionary<string, float[]> values = [];

    public Shader Shader => shader;

    /// <summary>How it mixes with what is behind; <see cref="SKBlendMode.Plus"/> makes it glow.</summary>
    public SKBlendMode Blend { get; init; } = SKBlendMode.SrcOver;

    /// <summary>Goes up with every change of a value.</summary>
    internal int Version { get; private set; }

    public bool Has(string parameter) => shader.Has(parameter);

    /// <summary>0 until it is set, and for a parameter that is not there.</summary>
    public float GetNumber(string parameter) =>
        values.TryGetValue(parameter, out var value) ? value[0] : 0;

    /// <summary>Does nothing for a parameter that is not there, or is a colour.</summary>
    public void SetNumber(string parameter, float value) => Set(parameter, [value]);

    /// <summary>Transparent until it is set, and for a parameter that is not there.</summary>
    public SKColorF GetColor(string parameter = MainColor) =>
        values.TryGetValue(parameter, out var value)
        && value is [var red, var green, var blue, var alpha]
            ? new SKColorF(red, green, blue, alpha)
            : default;

    /// <summary>Does nothing for a parameter that is not there, or is a number.</summary>
    public void SetColor(SKColorF color, string parameter = MainColor) =>
        Set(parameter, [color.Red, color.Green, color.Blue, color.Alpha]);

    public Material Copy()
    {
        var copy = new Material(shader) { Name = Name, Blend = Blend };
        foreach (var (parameter, value) in values)
            copy.Set(parameter, value);
        return copy;
    }

    /// <summary>Makes what Skia paints with.</summary>
    /// <param name="area">The part of the image that is drawn, in pixels, y upwards.</param>
    internal SKShader Paint(SKImage image, in Bounds area, SKColorF tint, double time) =>
        shader.Paint(values, image, area, tint, time);

    private void Set(string parameter, ReadOnlySpan<float> value)
    {
        if (!shader.Takes(parameter, value.Length))
            return;
        if (!values.TryGetValue(parameter, out var known))
            values[parameter] = known = new float[value.Length];
        else if (value.SequenceEqual(known))
            return;
        value.CopyTo(known);
        Version++;
    }
}
