using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Covers the screen, upright or on its side, with a picture made for it. Its upper edge is always seen.</summary>
public sealed class Backdrop : Component
{
    /// <summary>The path of the upright one; the other one's ends in "-wide".</summary>
    public string picture = "";

    private ScreenOrientation? shown;

    protected override void OnWake() => Follow();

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
        var sprite = World.Resources.Load<Sprite>(picture + (isWide ? "-wide" : ""));
        Get<Image>()!.Sprite = sprite;
        if (sprite != null)
            Get<AspectFit>()!.Ratio = sprite.Area.Size.X / sprite.Area.Size.Y;
    }
}
