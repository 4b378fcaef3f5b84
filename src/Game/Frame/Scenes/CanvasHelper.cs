/*
 * Watches the screen on behalf of all canvases and fits each one's "SafeArea" to the part of the
 * screen that is free. Each helper registers itself on waking and leaves the list when destroyed.
 * The first in the list compares the screen with the shared saved values every frame, then raises
 * the static events or has all helpers set their anchors again. The saved values outlive the
 * helpers, so a change that happens while none exists is noticed by the next one.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>
/// Keeps the child "SafeArea" of a canvas clear of notches, and tells the game when the screen turns or changes its size.
/// </summary>
public sealed class CanvasHelper : Component
{
    private static readonly List<CanvasHelper> registeredHelpers = [];
    private static bool screenChangeVarsInitialized;
    private static ScreenOrientation savedOrientation;
    /// <summary>
    /// Updated by a turn as well as by a change of size, so that one turn is not reported twice.
    /// </summary>
    private static Vector2 savedResolution;
    private static Bounds savedSafeArea;

    private Rectangle canvasRect = null!;
    /// <summary>
    /// Null when no "SafeArea" is found; this canvas is then left as it is.
    /// </summary>
    private Rectangle? safeAreaRect;

    static CanvasHelper() => ProcessState.OnReset(Reset);

    public static event Action? onOrientationChange;
    public static event Action? onResolutionChange;

    /// <summary>As of the last change; false before the first one, whatever the screen is like.</summary>
    public static bool isLandscape { get; private set; }

    private Vector2 Resolution => World.Screen.Size;

    /// <summary>In units of the canvas that came first.</summary>
    public static Vector2 GetCanvasSize() =>
        registeredHelpers.Count > 0 ? registeredHelpers[0].canvasRect.Size : default;

    /// <summary>
    /// Taken from the first registered helper that has a safe area; without one, the size of the
    /// whole canvas, which is zero when no helper is registered.
    /// </summary>
    [Promised]
    public static Vector2 GetSafeAreaSize() =>
        registeredHelpers.Find(helper => helper.safeAreaRect != null)?.safeAreaRect!.Size
        ?? GetCanvasSize();

    protected override void OnWake()
    {
        registeredHelpers.Add(this);
        canvasRect = Get<Canvas>()!.Rectangle;
        safeAreaRect = GameObject.Find("SafeArea")?.Transform.Rectangle;
        // Only the first helper takes the snapshot. A later one that took it again would swallow a
        // change not yet reported.
        if (screenChangeVarsInitialized)
            return;
        Log.Info("CanvasHelper :: screenChangeVarsInitialized");
        screenChangeVarsInitialized = true;
        savedOrientation = World.Screen.Orientation;
        savedResolution = Resolution;
        savedSafeArea = World.Screen.SafeArea;
    }

    protected override void OnFirstFrame() => ApplySafeArea();

    /// <summary>One watches for all.</summary>
    protected override void OnFrame()
    {
        // When the first helper is destroyed, the next in the list moves up and takes over the
        // watch.
        if (registeredHelpers[0] != this)
            return;
        // Orientation goes before resolution: it saves the new size too, so a turn that swaps
        // width and height in the same frame raises only onOrientationChange.
        if (savedOrientation != World.Screen.Orientation)
            OrientationChanged();
        if (savedSafeArea != World.Screen.SafeArea)
            SafeAreaChanged();
        if (savedResolution != Resolution)
            ResolutionChanged();
    }

    protected override void OnDestroyed() => registeredHelpers.Remove(this);

    private static void Reset()
    {
        registeredHelpers.Clear();
        screenChangeVarsInitialized = false;
        savedOrientation = default;
        savedResolution = default;
        savedSafeArea = default;
        isLandscape = false;
        // Drops all subscribers, which must subscribe again after a reset.
        onOrientationChange = null;
        onResolutionChange = null;
    }

    private void OrientationChanged()
    {
        var orientation = World.Screen.Orientation;
        Log.Info(
            $"Orientation changed from {savedOrientation} to {orientation} at {Clock.GameTime}"
        );
        savedOrientation = orientation;
        savedResolution = Resolution;
        // Set before the event, so that handlers already read the new value.
        isLandscape = orientation == ScreenOrientation.Landscape;
        onOrientationChange?.Invoke();
    }

    private void ResolutionChanged()
    {
        savedResolution = Resolution;
        // A square screen counts as upright.
        isLandscape = Resolution.X > Resolution.Y;
        onResolutionChange?.Invoke();
    }

    private void SafeAreaChanged()
    {
        savedSafeArea = World.Screen.SafeArea;
        foreach (var helper in registeredHelpers)
            helper.ApplySafeArea();
    }

    private void ApplySafeArea()
    {
        if (safeAreaRect == null)
            return;
        var area = World.Screen.SafeArea;
        // Anchors are fractions of the screen: on 1000 x 2000 pixels, an area from (0, 100) to
        // (1000, 1900) gives (0, 0.05) and (1, 0.95).
        safeAreaRect.AnchorMin = area.Min / Resolution;
        safeAreaRect.AnchorMax = area.Max / Resolution;
    }
}
