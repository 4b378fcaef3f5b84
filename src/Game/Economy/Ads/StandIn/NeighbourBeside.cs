using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>A neighbour at the foot of what a wide window shows beside its screens.</summary>
internal sealed class NeighbourBeside : Component
{
    /// <summary>There is room, and a stage behind him.</summary>
    private const float Larger = 1.35f;
    private const float Height = 78;

    public required BesideCanvas canvas;
    public required Neighbour neighbour;
    public required Action pressed;

    public static NeighbourBeside Make(Action pressed)
    {
        var canvas = BesideCanvas.Make("neighbour beside", Larger);
        return canvas.GameObject.Add(
            new NeighbourBeside
            {
                canvas = canvas,
                neighbour = Neighbour.Add(canvas.GameObject, Height, align: 0),
                pressed = pressed,
            }
        );
    }

    protected override void OnFrame()
    {
        if (canvas.WasClicked(neighbour.Transform.Rectangle!) && Veil.Below(canvas.Canvas) == 0)
            pressed();
    }
}
