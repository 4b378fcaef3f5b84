using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay.Playfield;

/// <summary>The holes in the lanes that notes have to meet.</summary>
internal static class TargetRow
{
    private const int Order = 10;
    private const float Size = 1.08f;
    private const float FlashFrame = 0.05f;

    /// <param name="lanes">Where the lanes are.</param>
    public static GameObject Make(World world, float[] lanes) =>
        world.Scenes.MakeTemplate(
            "targets",
            row =>
            {
                var targets = lanes.Select((x, lane) => AddTarget(row, lane, x));
                row.Add(new TapAreaController { sNotesLayer1 = [.. targets] });
            }
        );

    private static SpriteRenderer AddTarget(GameObject row, int lane, float x)
    {
        var free = PlayPictures.Find(row.World, "notes#target-" + lane);
        var lit = PlayPictures.Find(row.World, "notes#target-lit-" + lane);
        var target = PlayPictures.Add(row, "target " + lane, free, Order, new(x, 0));
        target.Transform.LocalScale = new(Size);
        target.GameObject.Add(
            new ImageAnimate
            {
                autoPlay = false,
                timeChange = FlashFrame,
                spriteList = [lit, lit, lit, free],
                dataList = [new ImageAnimateData { name = "press", spriteList = [free] }],
            }
        );
        return target;
    }
}
