using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>
/// In a wide window the floor goes on far before the audience. More of it stands there, nearer to the eye and so larger and
/// darker.
/// </summary>
internal static class SecondRow
{
    /// <summary>Where it stands on every stage.</summary>
    public const string Audience = "scenery/audience";

    private const string Name = "second row";
    private const float Larger = 1.35f;
    private const float FirstFoot = 2.43f;
    private const float Foot = 1.78f;

    /// <summary>Its people stand between those before them.</summary>
    private const float Aside = 0.42f;
    private const int InFront = 20;

    private static readonly SKColorF Shade = new(0.84f, 0.78f, 0.9f);

    /// <summary>Does nothing for a stage that has one, or no audience at all.</summary>
    public static void Add(MapData stage)
    {
        if (stage.GameObject.Find(Audience) is not { } first || first.Find(Name) != null)
            return;
        var row = first.Copy(first.Parent);
        row.SetParent(first);
        row.Name = Name;
        row.Get<ParallaxBackground>()?.Destroy(); // It moves with the first one.
        row.Transform.LocalPosition = new(Aside, Foot - FirstFoot * Larger);
        row.Transform.LocalScale = new(Larger);
        foreach (var one in row.AllInChildren<SpriteRenderer>())
        {
            one.sortingOrder += InFront;
            one.color = Shade;
        }
        stage.listTick.Add(row);
    }
}
