using System.Text.Json;

namespace Lanternfall.Engine.Drawing;

/// <summary>Named sprites cut from one picture.</summary>
public sealed class SpriteSheet(Picture picture, IReadOnlyDictionary<string, Sprite> sprites)
    : Asset
{
    public Picture Picture => picture;

    /// <summary>In the order of the file.</summary>
    public IReadOnlyDictionary<string, Sprite> Sprites => sprites;

    /// <summary>Reads a sheet's description.</summary>
    /// <param name="load">Finds the picture by the name that the description gives.</param>
    /// <exception cref="JsonException">It is no such description.</exception>
    /// <exception cref="FileNotFoundException">There is no such picture.</exception>
    public static SpriteSheet Read(ReadOnlySpan<byte> json, Func<string, Picture?> load)
    {
        var description = JsonSerializer.Deserialize<Description>(json, JsonSerializerOptions.Web)!;
        var picture =
            load(description.Image)
            ?? throw new FileNotFoundException($"There is no picture {description.Image}");
        var sprites = new OrderedDictionary<string, Sprite>();
        var toPixels = Matrix3x2.CreateScale(picture.Detail);
        foreach (var (name, entry) in description.Sprites)
        {
            if (ReadCut(entry) is not { } cut)
            {
                Log.Warning($"{description.Image}: there is no sense in the sprite {name}");
                continue;
            }
            sprites[name] = new Sprite(
                picture,
                new Bounds(cut.X, cut.Y, cut.Width, cut.Height).Placed(toPixels),
                new Vector2(cut.Pivot[0], cut.Pivot[1]),
                description.PixelsPerUnit * picture.Detail.X
            )
            {
                Name = name,
            };
        }
        return new SpriteSheet(picture, sprites);
    }

    /// <summary>A bad entry costs its own sprite alone.</summary>
    private static Cut? ReadCut(JsonElement entry)
    {
        try
        {
            return entry.Deserialize<Cut>(JsonSerializerOptions.Web) is { Pivot.Length: 2 } cut
                ? cut
                : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private sealed record Description(
        string Image,
        OrderedDictionary<string, JsonElement> Sprites,
        float PixelsPerUnit = Sprite.DefaultPixelsPerUnit
    );

    private sealed record Cut(float X, float Y, float Width, float Height)
    {
        public float[] Pivot { get; init; } = [0.5f, 0.5f];
    }
}
