using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Economy;

/// <summary>Lets whoever minds the stall cheer for a moment, and dance on.</summary>
internal sealed class GladSeller : Component
{
    private const float Seconds = 1.6f;

    public required Dancer dancer;

    public void BeGlad()
    {
        World.Tweens.Kill(this);
        dancer.beat.Remove(dancer.singer.GameObject);
        dancer.singer.Get<Animator>()?.Play("cheer");
        World.Tweens.Call(Seconds, () => dancer.beat.Add(dancer.singer.GameObject)).Tagged(this);
    }
}
