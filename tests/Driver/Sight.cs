using System.Text.RegularExpressions;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Driving;

/// <summary>What a player sees of the game: which things, under which names and texts, and where on the screen.</summary>
internal sealed partial class Sight(World world)
{
    private const int MostListed = 40;
    private const float Faintest = 0.05f;

    private readonly Phrases phrases = new(world);

    /// <summary>The first thing in sight with this name, text or line of text, and the part of the screen that it takes.</summary>
    public (GameObject Thing, Bounds Area)? Find(string nameOrText)
    {
        foreach (var one in FindAll(nameOrText))
            return one;
        return null;
    }

    /// <summary>The same, but rather one that a finger would reach: of a row at a list's edge only the shadow may be seen.</summary>
    public (GameObject Thing, Bounds Area)? FindToPress(string nameOrText)
    {
        foreach (var (thing, area) in FindAll(nameOrText))
            if (
                new PressTarget(world.Layout).Find(area.Center) is { } top
                && (top.IsInside(thing) || thing.InParents<Control>()?.GameObject == top)
            )
                return (thing, area);
        return Find(nameOrText);
    }

    /// <summary>What lies over a thing there and takes its presses; null when it can be pressed.</summary>
    public GameObject? CoverOf(GameObject thing, Vector2 point)
    {
        var top = new PressTarget(world.Layout).Find(point);
        if (top == null || top.IsInside(thing) || thing.IsInside(top))
            return null;
        return IsAbove(top, thing) ? top : null;
    }

    /// <summary>Where a finger reaches a thing; null when it is not seen, or something lies over it.</summary>
    public Vector2? FreePlaceOf(GameObject thing) =>
        AreaOf(thing) is { } area && CoverOf(thing, area.Center) == null ? area.Center : null;

    /// <summary>The scene and the texts in sight, or names where there is no text at all.</summary>
    public string Describe()
    {
        var seen = Things().Where(thing => AreaOf(thing) != null).ToList();
        var texts = seen.Select(TextOf).OfType<string>().Select(InOneLine).ToList();
        var listed = (texts.Count > 0 ? texts : seen.Select(thing => thing.Name))
            .Distinct()
            .Take(MostListed);
        return $"{world.Scenes.Active.Name}: \"{string.Join("\", \"", listed)}\"";
    }

    private IEnumerable<(GameObject Thing, Bounds Area)> FindAll(string nameOrText)
    {
        var text = phrases.Speak(nameOrText);
        foreach (var thing in Things())
            if ((thing.Name == nameOrText || Says(thing, text)) && AreaOf(thing) is { } area)
                yield return (thing, area);
    }

    private IEnumerable<GameObject> Things() =>
        world
            .Scenes.Active.Roots.Concat(world.Scenes.Kept.Roots)
            .SelectMany(root => root.Tree())
            .Where(thing => thing.IsActive);

    private bool IsAbove(GameObject one, GameObject other)
    {
        if (other.InParents<Canvas>() is not { } canvas)
            return true;
        int byCanvas = Canvas.Of(one).Order.CompareTo(canvas.Order);
        return byCanvas > 0
            || (byCanvas == 0 && Things().First(thing => thing == one || thing == other) == other);
    }

    private static bool Says(GameObject thing, string text) =>
        TextOf(thing) is { } all && (InOneLine(all) == text || all.Split('\n').Contains(text));

    private static string InOneLine(string text) => text.ReplaceLineEndings(" ");

    private static string? TextOf(GameObject thing) =>
        thing.Get<Label>() is { Text: not "", IsEnabled: true } label
            ? label.IsPlain
                ? label.Text
                : Markup().Replace(label.Text, "")
            : null;

    /// <summary>All that is seen of a thing and of what belongs to it; null when nothing is.</summary>
    private Bounds? AreaOf(GameObject thing)
    {
        Bounds? all = null;
        foreach (var drawable in thing.AllInChildren<Drawable>())
            if (AreaOf(drawable) is { } area)
                all = all?.With(area) ?? area;
        return all;
    }

    private Bounds? AreaOf(Drawable drawable)
    {
        if (!drawable.IsRunning || AlphaOf(drawable) < Faintest)
            return null;
        var area = drawable.WorldBounds;
        for (var above = drawable.GameObject.Parent; above != null; above = above.Parent)
            if (above.Get<ClipArea>() is { IsRunning: true } clip)
                area = Common(area, clip.Rectangle.WorldBounds);
        if (drawable.GameObject.InParents<IScreenSpace>() is { IsOnScreen: true })
            return Common(area, new Bounds(default, world.Screen.Size));
        // What stands beside the screens is drawn by itself: no camera that looks at it has a layer.
        if (drawable.GameObject.InParents<Canvas>()?.Camera is { layerMask: 0 })
            return area;
        foreach (var camera in world.FindAll<Camera>())
            if (
                (camera.layerMask & (1u << drawable.GameObject.Layer)) != 0
                && Common(area?.Placed(camera.WorldToScreenMatrix), camera.Area) is { } seen
            )
                return seen;
        return null;
    }

    private static float AlphaOf(Drawable drawable) =>
        (drawable as ITinted)?.Color.Alpha * AlphaGroup.Above(drawable.GameObject) ?? 1;

    private static Bounds? Common(Bounds? one, Bounds other) =>
        one is { } area && area.Overlaps(other)
            ? new(Vector2.Max(area.Min, other.Min), Vector2.Min(area.Max, other.Max))
            : null;

    [GeneratedRegex("</?(color|size|b)(=[^>]*)?>")]
    private static partial Regex Markup();
}
