using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Driving.Boards;

/// <summary>Scenes that show the building blocks of the interface side by side, to look at them.</summary>
internal static class BoardScenes
{
    public static void Define(World world) => Define(world, "Controls", ControlsBoard.Build);

    private static void Define(World world, string name, Action<GameObject> build) =>
        world.Scenes.Define(
            new(
                name,
                _ =>
                {
                    new GameObject("camera").Add<Camera>().background = Palette.Night1;
                    build(new GameObject("canvas").Add<Canvas>().GameObject);
                }
            )
        );
}
