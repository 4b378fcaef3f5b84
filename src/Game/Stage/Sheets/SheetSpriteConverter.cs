using System.Globalization;
using System.Xml.Linq;
using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Stage;

/// <summary>
/// Cuts a sheet of frames as many drawing programs write them, a picture with its list in XML, and plays the frames once to
/// show whether they are right.
/// </summary>
public sealed class SheetSpriteConverter : Component
{
    public SpriteRenderer? spriteRenderer;
    public Picture? texture;
    public TextAsset? textAsset;

    /// <summary>Seconds a frame.</summary>
    public float animTime = 0.1f;

    /// <summary>Frames that share their place in the picture give one sprite.</summary>
    /// <exception cref="System.Xml.XmlException">The list is no proper XML.</exception>
    /// <exception cref="FormatException">One of its numbers is none.</exception>
    public static List<Sprite> Convert(Picture texture, string xml)
    {
        var sprites = new List<Sprite>();
        var known = new HashSet<(int, int)>();
        foreach (var node in XDocument.Parse(xml).Descendants("SubTexture"))
        {
            var name = GetAttribute(node, "name", "");
            Log.Info(name);
            var (x, y) = (GetFloatAttribute(node, "x", 0), GetFloatAttribute(node, "y", 0));
            if (!known.Add(((int)x, (int)y)))
                continue;
            float width = GetFloatAttribute(node, "width", 0);
            float height = GetFloatAttribute(node, "height", 0);
            // The list counts from the top, pictures from below.
            var area = new Bounds(x, texture.Height - y - height, width, height);
            sprites.Add(new Sprite(texture, area, new Vector2(0.5f, 0)) { Name = name });
        }
        return sprites;
    }

    [Promised]
    public static bool HasAttribute(XElement node, string name) => node.Attribute(name) != null;

    public static string GetAttribute(XElement node, string name, string missing) =>
        node.Attribute(name)?.Value ?? missing;

    public static float GetFloatAttribute(XElement node, string name, float missing) =>
        node.Attribute(name) is { } value
            ? float.Parse(value.Value, CultureInfo.InvariantCulture)
            : missing;

    protected override void OnFirstFrame() => StartRoutine(PlayOnce());

    private IEnumerator PlayOnce()
    {
        foreach (var sprite in Convert(texture!, textAsset!.Text))
        {
            spriteRenderer!.sprite = sprite;
            yield return Wait.Seconds(animTime);
        }
    }
}
