using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Lets the animation on the same object run, from its beginning to its end and over again.</summary>
public sealed class AtlasPlayback : Component
{
    private MainAnimation? animation;
    private float time;

    protected override void OnFirstFrame()
    {
        if (Get<MainAnimation>() is not { } found)
            return;
        found.Init();
        found.endFrame = found.Duration - 1;
        found.UpdateTimeline();
        animation = found;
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
