/*
 * Registers with the resources how files become pictures, animated pictures, sheets, sprites,
 * shaders and materials. Sheets, sprites and materials are put together from other resources,
 * which they load through the same Resources. A file with a picture's ending can therefore serve
 * as a picture or as a sprite, depending on the type that is asked for.
 */
using System.Text;
using System.Text.Json;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Storage;
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Which files hold pictures, sprites and materials.</summary>
internal static class DrawingFiles
{
    private const string SheetEnding = ".sheet.json";
    private static readonly string[] PictureEndings = [".png", ".webp", ".jpg", ".gif"];

    /// <param name="onPicture">Told of each picture that was read, on whatever thread that was.</param>
    public static void Register(Resources resources, Screen screen, Action<Picture> onPicture)
    {
        resources.Register(
            PictureEndings,
            file =>
            {
                var picture = Picture.Read(file.ReadBytes(), screen.DetailOf(file.Path));
                // A file that gives no picture is not announced.
                if (picture != null)
                    onPicture(picture);
                return picture;
            },
            isLarge: true
        );
        resources.Register([".gif"], file => AnimatedPicture.Read(file.ReadBytes()));
        resources.Register([SheetEnding], file => ReadSheet(resources, file), isLarge: true);
        resources.Register([SheetEnding, .. PictureEndings], file => FindSprite(resources, file));
        resources.Register(
            [".sksl"],
            file => new Shader(Encoding.UTF8.GetString(file.ReadBytes()))
        );
        resources.Register([".material.json"], file => ReadMaterial(resources, file));
    }

    /// <summary>The picture lies beside the sheet.</summary>
    private static SpriteSheet ReadSheet(Resources resources, ResourceFile file)
    {
        // For "ui/icons" the last slash is at 2, which leaves "ui/"; without a slash, -1 + 1 gives
        // an empty folder. An image "icons.png" is then loaded as "ui/icons".
        var folder = file.Path[..(file.Path.LastIndexOf('/') + 1)];
        return SpriteSheet.Read(
            file.ReadBytes(),
            image => resources.Load<Picture>(folder + Path.GetFileNameWithoutExtension(image))
        );
    }

    private static Sprite? FindSprite(Resources resources, ResourceFile file)
    {
        // "ui/icons#star" asks for the sprite "star" of the sheet "ui/icons"; a sheet or name that
        // is not there gives null. Without a part, the whole picture becomes the sprite.
        var path = file.Path.Split('#')[0];
        if (file.Part != "")
            return resources.Load<SpriteSheet>(path)?.Sprites.GetValueOrDefault(file.Part);
        // A picture with a detail of 2 has twice the pixels per unit, so it appears as large as
        // one with half its pixels and a detail of 1.
        return resources.Load<Picture>(path) is { } picture
            ? new Sprite(picture, Sprite.DefaultPixelsPerUnit * picture.Detail.X)
            : null;
    }

    private static Material ReadMaterial(Resources resources, ResourceFile file)
    {
        var description = JsonSerializer.Deserialize<MaterialDescription>(
            file.ReadBytes(),
            JsonSerializerOptions.Web
        )!;
        // A material that names no shader gets the plain one, but a named shader that is missing
        // is an error.
        var shader = description.Shader is { } path
            ? resources.Load<Shader>(path)
                ?? throw new FileNotFoundException($"There is no shader {path}")
            : Shader.Plain;
        // The name must match a blend mode in upper and lower case too, or Enum.Parse throws.
        var material = new Material(shader) { Blend = Enum.Parse<SKBlendMode>(description.Blend) };
        // The shader must be set by now: the material drops values for parameters that its shader
        // does not take.
        foreach (var (parameter, number) in description.Numbers ?? [])
            material.SetNumber(parameter, number);
        foreach (var (parameter, color) in description.Colors ?? [])
            material.SetColor(SKColor.Parse(color), parameter);
        return material;
    }

    private sealed record MaterialDescription(
        string? Shader,
        Dictionary<string, float>? Numbers,
        Dictionary<string, string>? Colors,
        string Blend = nameof(SKBlendMode.SrcOver)
    );
}
