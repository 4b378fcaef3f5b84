using Lanternfall.Engine.Animation;

namespace Lanternfall.Game.Stage;

/// <summary>The entrance of an object of the stage, in game time.</summary>
public sealed class ShowAnimationTranform : Appearing
{
    protected override Vector2 Place
    {
        get => Transform.LocalPosition;
        set => Transform.LocalPosition = value;
    }

    protected override void OnEnabled() => Run(Enter());

    protected override Tween MoveTo(Vector2 place) => Transform.LocalMoveTo(place, timeAnim);
}
