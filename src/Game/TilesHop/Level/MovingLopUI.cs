using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.TilesHop;

/// <summary>Lets a part of the interface go to and fro around its anchor.</summary>
public sealed class MovingLopUI : Component
{
    /// <inheritdoc cref="MovingLoop.range"/>
    public float range = 3;
    public float speed = 2;

    /// <summary>Else it goes up and down.</summary>
    public bool isHorizontal = true;

    private float phase;
    private Rectangle rectTransform = null!;

    protected override void OnEnabled()
    {
        phase = World.Random.NextSingle() / speed;
        rectTransform = Transform.Rectangle!;
    }

    protected override void OnFrame()
    {
        float offset = MovingLoop.OffsetAt(Clock.GameTime + phase, range, speed);
        var place = rectTransform.AnchoredPosition;
        rectTransform.AnchoredPosition = isHorizontal
            ? place with
            {
                X = offset,
            }
            : place with
            {
                Y = offset,
            };
    }
}
