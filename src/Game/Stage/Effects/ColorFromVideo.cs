using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>Lets a sprite follow the colours of the stage's film.</summary>
public sealed class ColorFromVideo : Component
{
    public VideoPlayer? videoPlayer;

    /// <summary>One for each of <see cref="ColorTimes"/>.</summary>
    public List<SKColorF> Colors = [];

    /// <summary>In seconds of the film. At the last one the sprite keeps what it has.</summary>
    public List<double> ColorTimes = [];
    public SpriteRenderer? targetSpriteRenderer;

    private int next;

    protected override void OnFrame()
    {
        if (!videoPlayer.Exists() || next >= ColorTimes.Count - 1 || next >= Colors.Count)
            return;
        double time = videoPlayer.Time;
        if (time <= ColorTimes[next] || time >= ColorTimes[^1])
            return;
        if (targetSpriteRenderer.Exists())
            targetSpriteRenderer.color = Colors[next];
        next++;
    }
}
