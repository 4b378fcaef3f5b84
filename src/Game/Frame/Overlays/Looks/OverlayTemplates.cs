using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame.Overlays.Looks;

/// <summary>What the overlays look like, under the names by which they are made.</summary>
public static class OverlayTemplates
{
    /// <summary>Which overlay lies over which. Scenes have lower numbers.</summary>
    internal const int LoadingOrder = 1000;
    internal const int FadingOrder = 1001;
    internal const int PopupOrder = 1002;
    internal const int BusyOrder = 1003;
    internal const int ToastOrder = 1004;

    public static void Define(World world)
    {
        Templates.Define(world, "SceneLoadingCanvas", SceneLoadingTemplate.Build);
        Templates.Define(world, "AlphaLoadingCanvas", WaitingTemplates.BuildFading);
        Templates.Define(world, "SmallLoadingCanvas", WaitingTemplates.BuildSmall);
        Templates.Define(world, "SceneLoadingCanvasIcon", IconLoadingTemplate.Build);
        Templates.Define(world, "CommonPopup", PopupTemplate.Build);
        Templates.Define(world, "Prefabs/ToastHolder", ToastTemplates.BuildHolder);
        Templates.Define(world, "Toast", ToastTemplates.BuildToast);
    }
}
