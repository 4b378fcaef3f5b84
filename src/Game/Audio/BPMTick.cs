using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Audio;

/// <summary>Counts the beats of a tempo and tells each to the listeners.</summary>
public class BPMTick : Component
{
    /// <summary>0 never beats. A new tempo begins a new count.</summary>
    public int bpm;

    /// <summary>Goes on while game time stands still.</summary>
    public bool isUnscaled;

    /// <summary>In seconds.</summary>
    protected internal float timePerBeat;

    /// <summary>The next beat to wait for.</summary>
    protected internal int beatIndex;
    private float elapsedTime;

    /// <summary>Who listens, in the order in which they are told. One that is switched off misses beats but keeps its place.</summary>
    [Setting]
    public List<GameObject> ListTick { get; private set; } = [];

    /// <summary>The length of a step, a quarter beat, in seconds.</summary>
    public float stepCrochet => timePerBeat * 0.25f;

    /// <summary>Ignores an object without a listener, and one that is there already.</summary>
    public void Add(GameObject? listener)
    {
        if (listener?.Get<BeatTickListener>() != null && !ListTick.Contains(listener))
            ListTick.Add(listener);
    }

    public void AddRange(IEnumerable<GameObject?> listeners)
    {
        foreach (var listener in listeners)
            Add(listener);
    }

    public void Remove(GameObject? listener)
    {
        if (listener?.Get<BeatTickListener>() != null)
            ListTick.Remove(listener);
    }

    public void Clear() => ListTick.Clear();

    public void FireTick(int bpm)
    {
        for (int i = 0; i < ListTick.Count; i++)
            if (ListTick[i] is { IsDestroyed: false, IsActive: true } listener)
                listener.Get<BeatTickListener>()?.Tick(bpm);
    }

    protected override void OnFirstFrame() => timePerBeat = 60f / bpm;

    /// <summary>A long frame may pass several beats: they count as one.</summary>
    protected override void OnFrame()
    {
        if (timePerBeat != 60f / bpm)
            (timePerBeat, elapsedTime, beatIndex) = (60f / bpm, 0, 0);
        elapsedTime += isUnscaled ? Clock.UnscaledFrameTime : Clock.FrameTime;
        if (elapsedTime > timePerBeat * beatIndex)
        {
            beatIndex = (int)(elapsedTime / timePerBeat) + 1;
            FireTick(bpm);
        }
    }
}

/// <summary>A component that moves with the music. Register its object with a <see cref="BPMTick"/>.</summary>
public interface BeatTickListener
{
    void Tick(int bpm);
}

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
