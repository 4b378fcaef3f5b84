/*
 * Checks materials by the pixels they leave, in two uses: set on one sprite, or listed by an
 * effect on a camera's object, where they run as passes over what that camera drew. Where colours
 * matter, a test sets up the scene, lets Studio.ColorsAt draw it and compares a point above the
 * middle with one below, so that a wrong order or an upside-down picture shows. Pass builds the
 * short shaders for the cameras and Effect hands them over.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Tests.Drawing;

public sealed class MaterialTests : IDisposable
{
    private static readonly Vector2[] AboveAndBelow = [new(0, 1), new(0, -1)];
    private readonly Studio studio = new();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void PaintsAllWhoShareIt()
    {
        var material = new Material(
            new Shader(
                """
                uniform shader picture;
                uniform float2 size;
                uniform half4 _Color;
                half4 main(float2 point) { return point.y > size.y / 2 ? _Color : picture.eval(point); }
                """
            )
        );
        // Above the middle the shader gives _Color, below it the sprite's own white, so one draw
        // shows both. point.y grows upward here.
        material.SetColor(Studio.Red);
        var shown = studio.Show(Studio.Plain(Studio.White, 4, 4));
        shown.material = material;
        Assert.Equal("red white", studio.ColorsAt(AboveAndBelow));

        material.SetColor(Studio.Blue);
        Assert.Equal("blue white", studio.ColorsAt(AboveAndBelow));

        var own = material.Copy();
        // The copy keeps the blue it was made with; turning the original red must not reach it.
        material.SetColor(Studio.Red);
        shown.material = own;
        Assert.Equal("blue white", studio.ColorsAt(AboveAndBelow));
    }

    [Fact]
    public void KnowsItsParameters()
    {
        var material = new Material(
            new Shader("uniform float _Strength; half4 main(float2 p) { return half4(_Strength); }")
        );
        Assert.True(material.Has("_Strength"));
        Assert.False(material.Has("_Color"));
        material.SetNumber("_Strength", 0.5f);
        material.SetNumber("_Missing", 0.5f);
        // A colour for a number, like a value for an unknown name, is dropped without an
        // exception: _Strength stays 0.5.
        material.SetColor(Studio.Red, "_Strength");
        Assert.Equal(0.5f, material.GetNumber("_Strength"));
        Assert.Equal(0, material.GetNumber("_Missing"));
    }

    [Fact]
    public void SendsTheWholePictureThroughInOrder()
    {
        studio.Show(Studio.Plain(Studio.Red, 4, 2), new Vector2(0, 1));
        var effect = studio.Camera.GameObject.Add<Effect>();
        effect.Materials.Add(Pass("picture.eval(float2(point.x, size.y - point.y))"));
        Assert.Equal("black red", studio.ColorsAt(AboveAndBelow));

        // A null between passes is skipped. Order counts: the first pass has moved red to the
        // lower half, where the second turns it blue. The other way round the result would be
        // "black white".
        effect.Materials.Add(null);
        effect.Materials.Add(Pass("point.y < size.y / 2 ? picture.eval(point).bgra : half4(1)"));
        Assert.Equal("white blue", studio.ColorsAt(AboveAndBelow));

        effect.IsEnabled = false;
        Assert.Equal("red black", studio.ColorsAt(AboveAndBelow));
    }

    /// <summary>One that is not set is 0, whatever was drawn before.</summary>
    [Fact]
    public void SendsTheWholePictureThroughWithANumber()
    {
        studio.Show(Studio.Plain(Studio.White, 4, 4));
        var shader = new Shader(
            """
            uniform shader picture;
            uniform float _Red;
            uniform float _Rest;
            half4 main(float2 point) { return picture.eval(point) * half4(_Red, _Rest, _Rest, 1); }
            """
        );
        var material = new Material(shader);
        material.SetNumber("_Red", 1);
        studio.Camera.GameObject.Add<Effect>().Materials.Add(material);
        Assert.Equal("red red", studio.ColorsAt(AboveAndBelow));
    }

    [Fact]
    public void ChangesOnlyWhatItsOwnCameraDraws()
    {
        studio.Show(Studio.Plain(Studio.Red, 4, 4), default);
        // This camera draws no layer, only its red background, over the upper half. Its pass turns
        // that blue, while the first camera's red below stays red.
        var above = new GameObject("above").Add(
            new Camera
            {
                layerMask = 0,
                order = 1,
                viewport = new(0, 0.5f, 1, 1),
                background = new(1, 0, 0),
            }
        );
        above.GameObject.Add<Effect>().Materials.Add(Pass("picture.eval(point).bgra"));

        Assert.Equal("blue red", studio.ColorsAt(AboveAndBelow));
    }

    /// <summary>Nobody would call the collector for what it does not see.</summary>
    [Fact]
    public void LeavesNoPictureOfAFrameInMemory()
    {
        const int side = 1000;
        const int frames = 40;
        studio.Camera.GameObject.Add<Effect>().Materials.Add(Pass("picture.eval(point)"));
        using var screen = SKSurface.Create(new SKImageInfo(side, side));
        // One draw ahead of the measurement, so that what is set up only once does not count.
        studio.World.Renderer.Draw(screen.Canvas, side, side);
        long before = Environment.WorkingSet;
        for (int i = 0; i < frames; i++)
            studio.World.Renderer.Draw(screen.Canvas, side, side);
        // At 4 bytes a pixel, 40 pictures left in memory would add 160 MB; the limit of one byte a
        // pixel is 40 MB. Shrinking is allowed, hence the open lower end.
        Assert.InRange(Environment.WorkingSet - before, long.MinValue, frames * side * side);
    }

    private static Material Pass(string color) =>
        new(
            new Shader(
                $"uniform shader picture; uniform float2 size; half4 main(float2 point) {{ return {color}; }}"
            )
        );

    private sealed class Effect : Component, ICameraEffect
    {
        public List<Material?> Materials { get; } = [];
        public IReadOnlyList<Material?> Passes => Materials;
    }
}
