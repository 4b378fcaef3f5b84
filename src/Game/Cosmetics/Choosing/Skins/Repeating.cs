using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Lets a skin that is looked at do its work again and again.</summary>
internal sealed class Repeating : Component
{
    public required float seconds;
    public required Action act;

    private float wait;

    protected override void OnFrame()
    {
        wait -= Clock.UnscaledFrameTime;
        if (wait > 0)
            return;
        wait = seconds;
        act();
    }
}
