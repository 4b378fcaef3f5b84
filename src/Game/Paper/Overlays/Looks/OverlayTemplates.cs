using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>What the overlays look like, under the names by which they are made.</summary>
public static class OverlayTemplates
{
    /// <summary>Over all scenes and their boards. What is given to the player meanwhile lies over it, for he has to answer it.</summary>
    internal const int LoadingOrder = 975;

    /// <summary>Which overlay lies over which, all of them over everything that gives something.</summary>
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
