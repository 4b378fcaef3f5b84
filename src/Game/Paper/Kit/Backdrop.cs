using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Covers the screen, upright or on its side, with a picture made for it. Its upper edge is always seen.</summary>
public sealed class Backdrop : Component
{
    private const string Wide = "-wide";

    private static readonly List<Backdrop> Seen = [];

    /// <summary>The path of the upright one.</summary>
    public string picture = "";

    private ScreenOrientation? shown;

    static Backdrop() => ProcessState.OnReset(Seen.Clear);

    /// <summary>The pictures that it may show in the running scene, or in one that loads beside it.</summary>
    public static string[] FilesOf(World world, string picture) =>
        world.Screen.PictureOrientation == ScreenOrientation.Landscape
            ? [picture, picture + Wide]
            : [picture];

    /// <summary>Whether a whole screen hides all of a canvas.</summary>
    public static bool Hides(Canvas canvas)
    {
        foreach (var backdrop in Seen)
            if (Canvas.Of(backdrop.GameObject).sortingOrder > canvas.sortingOrder)
                return true;
        return false;
    }

    protected override void OnWake() => Follow();

    protected override void OnEnabled() => Seen.Add(this);

    protected override void OnDisabled() => Seen.Remove(this);

    protected override void OnFrame() => Follow();

    private void Follow()
    {
        var orientation =
            GameObject.InParents<UprightColumn>(includeInactive: true) == null
                ? World.Screen.Orientation
                : ScreenOrientation.Portrait;
        if (shown == orientation)
            return;
        shown = orientation;
        bool isWide = orientation == ScreenOrientation.Landscape;
        var sprite = World.Resources.Load<Sprite>(picture + (isWide ? Wide : ""));
        Get<Image>()!.Sprite = sprite;
        if (sprite != null)
            Get<AspectFit>()!.Ratio = sprite.Area.Size.X / sprite.Area.Size.Y;
    }
}
