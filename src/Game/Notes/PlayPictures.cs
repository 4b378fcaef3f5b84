using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Notes;

/// <summary>
/// The pictures of the lanes. Those that end in a number stand by lane. Skins have pictures of the same names in a folder of
/// their own.
/// </summary>
internal static class PlayPictures
{
    public const int Lanes = 4;

    /// <summary>The folder of what everybody has.</summary>
    public const string Usual = "pictures/";

    /// <summary>Adds its light to what is behind it.</summary>
    public static readonly Material Glowing = new(Shader.Plain) { Blend = SKBlendMode.Plus };

    public static Sprite? Find(World world, string name, string folder = Usual) =>
        world.Resources.Load<Sprite>(folder + name);

    public static Sprite?[] ByLane(World world, string name, string folder = Usual) =>
        [.. Enumerable.Range(0, Lanes).Select(lane => Find(world, name + lane, folder))];

    public static SpriteRenderer Add(
        GameObject parent,
        string name,
        Sprite? sprite,
        int order,
        Vector2 position = default
    )
    {
        var one = new GameObject(name, parent);
        one.Transform.LocalPosition = position;
        return one.Add(new SpriteRenderer { sprite = sprite, sortingOrder = order });
    }

    /// <summary>Gives a picture a size in units, whatever its own is.</summary>
    public static void Stretch(this SpriteRenderer one, Vector2 size) =>
        one.Transform.LocalScale = size / one.sprite!.Bounds.Size;
}
