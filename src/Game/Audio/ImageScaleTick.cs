using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Audio;

/// <summary>Swells on every beat and sinks back.</summary>
public sealed class ImageScaleTick : Component, BeatTickListener
{
    /// <summary>The size at the height of the pulse.</summary>
    public Vector2 scale;

    /// <summary>Seconds each way.</summary>
    public float time = 0.5f;

    private Vector2 restScale;
    private Action? sink;

    public void Tick(int bpm)
    {
        Transform.LocalScale = restScale;
        Transform.ScaleTo(scale, time).OnComplete(sink ??= Sink);
    }

    protected override void OnWake() => restScale = Transform.LocalScale;

    private void Sink() => Transform.ScaleTo(restScale, time);
}
