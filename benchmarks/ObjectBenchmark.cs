/*
 * Measures the life of 10,000 small objects below one parent, from their creation to the frame
 * after the parent's destruction.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Benchmarks;

internal static class ObjectBenchmark
{
    private const int Objects = 10_000;

    public static void Run()
    {
        var world = new World();
        Measure.Run(
            $"{Objects:N0} objects created, woken and destroyed",
            20,
            () =>
            {
                var parent = new GameObject("parent");
                for (int i = 0; i < Objects; i++)
                    new GameObject("child", parent).Add<SpriteRenderer>();
                world.RunFrame(1 / 60.0);
                // A frame runs on either side of this, so each measured run holds two frames
                // besides the creating.
                parent.Destroy();
                world.RunFrame(1 / 60.0);
            }
        );
        world.Close();
    }
}
