using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage.Animate;

/// <summary>Lets the animation on the same object run, from its beginning to its end and over again.</summary>
public sealed class AtlasPlayback : Component
{
    private MainAnimation? animation;
    private float time;

    protected override void OnFirstFrame()
    {
        animation = Get<MainAnimation>();
        if (animation == null)
            return;
        animation.Init();
        animation.endFrame = animation.Duration - 1;
        animation.UpdateTimeline();
    }

    protected override void OnFrame()
    {
        if (animation is not { framerate: > 0 } running)
            return;
        time += Clock.FrameTime * running.framerate;
        for (; time >= 1; time--)
            running.UpdateTimeline();
    }
}
