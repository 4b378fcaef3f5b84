using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Food;

/// <summary>Somebody is too hungry to stay lit, as long as it is switched on.</summary>
internal sealed class Fainting : Component
{
    public required Animator singer;

    protected override void OnEnabled()
    {
        singer.Play("MissNote0", 0.3f);
        singer.speed = 0;
    }

    protected override void OnDisabled() => singer.speed = 1;
}
