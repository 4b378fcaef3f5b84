using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>
/// Lets a layout that was made for an upright 9:16 screen fit every other: a taller one shows more above and below, a wider
/// one more at the sides.
/// </summary>
public sealed class CanvasScaleMatchModifier : Component
{
    private static readonly Vector2 ReferenceResolution = new(640, 1137.7778f);

    private Vector2 lastScreen;
    private Canvas canvasScaler = null!;

    /// <summary>In pixels.</summary>
    public static Vector2 GetScreenSize() => World.Current.Screen.Size;

    public void UpdateScaleFactor()
    {
        var screen = GetScreenSize();
        if (screen == lastScreen)
            return;
        lastScreen = screen;
        bool isWider = ReferenceResolution.Y > screen.Y * ReferenceResolution.X / screen.X;
        canvasScaler.Match = isWider ? 1 : 0;
    }

    protected override void OnWake()
    {
        canvasScaler = Get<Canvas>()!;
        UpdateScaleFactor();
    }

    /// <summary>A window can change its size at any time.</summary>
    protected override void OnFrame() => UpdateScaleFactor();
}
