using System.Collections.Concurrent;
using Lanternfall.Engine;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The outlines of all icons, each in a box of 100 by 100 with its middle at 0, 0.</summary>
public static class IconShapes
{
    [Cache]
    private static readonly ConcurrentDictionary<Icon, SKPath> Known = new();

    /// <summary>Cut once and kept: not to be disposed of.</summary>
    public static SKPath Of(Icon icon) => Known.GetOrAdd(icon, CutForAll);

    /// <summary>Several threads may draw it at once, so nothing is left to be worked out by the first one.</summary>
    private static SKPath CutForAll(Icon icon)
    {
        var path = Cut(icon);
        _ = path.Bounds;
        return path;
    }

    private static SKPath Cut(Icon icon) =>
        WayIcons.Cut(icon)
        ?? PlayIcons.Cut(icon)
        ?? MusicIcons.Cut(icon)
        ?? RichesIcons.Cut(icon)
        ?? GloryIcons.Cut(icon)
        ?? PeopleIcons.Cut(icon)
        ?? SystemIcons.Cut(icon)
        ?? InputIcons.Cut(icon)
        ?? EditIcons.Cut(icon)
        ?? PlaceIcons.Cut(icon)
        ?? GameIcons.Cut(icon)
        ?? throw new ArgumentException($"There is no icon {icon}");
}
