using System.Text.RegularExpressions;
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>
/// A small program in SkSL that decides the colour of every pixel of a sprite or of a camera's whole picture. Its
/// coordinates are pixels from the lower left corner of what is drawn. It may declare, and then gets:
/// <code>
/// uniform shader picture;  // what is drawn: picture.eval(point); beyond a sprite lie its neighbours in the sheet
/// uniform float2 size;     // of what is drawn, in pixels
/// uniform half4 tint;      // the sprite's colour; without this one, the result is tinted afterwards
/// uniform float time;      // in seconds since the scene began
/// </code>
/// Every other uniform is a parameter of the materials that use the shader: a float, or a half4 for a colour.
/// </summary>
public sealed partial class Shader : Asset
{
    /// <summary>Shows everything as it is.</summary>
    public static readonly Shader Plain = new() { Name = "Plain" };

    private readonly SKRuntimeEffect? effect;
    private readonly SKRuntimeEffectUniforms? uniforms;

    /// <summary>By their names, with as many zeros as each takes.</summary>
    private readonly Dictionary<string, float[]> parameters = [];

    private Shader() { }

    /// <exception cref="FormatException">The code has errors; the message names them.</exception>
    public Shader(string code)
    {
        effect =
            SKRuntimeEffect.CreateShader(code, out var errors) ?? throw new FormatException(errors);
        uniforms = new SKRuntimeEffectUniforms(effect);
        foreach (Match parameter in Parameter.Matches(code))
            parameters[parameter.Groups["name"].Value] = new float[
                parameter.Groups["count"] is { Length: > 0 } count ? int.Parse(count.Value) : 1
            ];
    }

    internal bool IsPlain => effect == null;
    internal bool TintsItself => Has("tint");
    internal bool FollowsTime => Has("time");

    internal bool Has(string uniform) => uniforms?.Contains(uniform) == true;

    /// <summary>Whether it has a parameter of this name and of so many numbers.</summary>
    internal bool Takes(string parameter, int count) =>
        parameters.GetValueOrDefault(parameter)?.Length == count;

    internal SKShader Paint(
        Dictionary<string, float[]> values,
        SKImage image,
        in Bounds area,
        SKColorF tint,
        double time
    )
    {
        uniforms!.Reset();
        // What nobody sets would be whatever lay in memory before.
        foreach (var (name, zero) in parameters)
            uniforms[name] = ToUniform(values.GetValueOrDefault(name, zero));
        Offer("size", (SKPoint)area.Size);
        Offer("tint", tint);
        Offer("time", (float)time);
        // The result holds on to these; left to the collector, they would keep many a picture in memory.
        using var children = new SKRuntimeEffectChildren(effect!);
        using var picture = children.Contains("picture") ? Show(image, area) : null;
        if (picture != null)
            children["picture"] = picture;
        return effect!.ToShader(uniforms, children);
    }

    [GeneratedRegex(@"\buniform\s+(float|half)(?<count>[234]?)\s+(?<name>\w+)")]
    private static partial Regex Parameter { get; }

    private static SKRuntimeEffectUniform ToUniform(float[] value) =>
        value is [var number] ? number : value;

    private void Offer(string name, SKRuntimeEffectUniform value)
    {
        if (Has(name))
            uniforms![name] = value;
    }

    private static SKShader Show(SKImage image, in Bounds area)
    {
        var fromLowerLeft = new SKMatrix(
            1,
            0,
            -area.Min.X,
            0,
            -1,
            image.Height - area.Min.Y,
            0,
            0,
            1
        );
        return image.ToShader(
            SKShaderTileMode.Clamp,
            SKShaderTileMode.Clamp,
            Sampling.Smooth,
            fromLowerLeft
        );
    }
}
