namespace Lanternfall.Game.Stage;

public enum CameraKind
{
    /// <summary>Shows the lanes and their notes.</summary>
    MainCamera = 0,

    /// <summary>Shows the stage.</summary>
    MapCamera = 1,
}
