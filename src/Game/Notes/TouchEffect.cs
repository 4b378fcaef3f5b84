using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Notes;

/// <summary>
/// Bursts at the hit line when a note is hit. Its triggers stand by lane; twice as many give every lane two ways to burst.
/// </summary>
public sealed class TouchEffect : Component
{
    private const int Lanes = 4;

    public ParticleEmitter? particle;

    /// <summary>Of the particles, by lane.</summary>
    public SKColorF[] colorLane = [];
    public DoTrigger?[] listTrigger = [];

    /// <summary>When the lane begins to be held, and when it is let go.</summary>
    public DoTrigger?[] listTriggerLongStart = [];

    /// <inheritdoc cref="listTriggerLongStart"/>
    public DoTrigger?[] listTriggerLongEnd = [];
    public DoTrigger?[] listTriggerStop = [];

    /// <summary>How a lane moves that goes with it; none for the usual way.</summary>
    public AnimationSet? laneAnimation;

    /// <summary>Seconds until it can be used again.</summary>
    public float time = 1;
    public string id = "default";

    public void SetEffectDirection(bool isRising)
    {
        if (particle != null)
            particle.Transform.LocalScale = new(1, isRising ? -1 : 1);
    }

    public void Play(int lane)
    {
        if (particle != null)
        {
            if (lane % Lanes < colorLane.Length)
                particle.startColor = colorLane[lane % Lanes];
            foreach (var emitter in GameObject.AllInChildren<ParticleEmitter>())
                emitter.Play();
        }
        Fire(listTrigger, lane);
    }

    public void PlayLongStart(int lane) => Fire(listTriggerLongStart, lane);

    public void PlayLongEnd(int lane) => Fire(listTriggerLongEnd, lane);

    [Promised]
    public void Stop(int lane)
    {
        if (lane < listTriggerStop.Length)
            listTriggerStop[lane]?.Trigger();
    }

    private void Fire(DoTrigger?[] triggers, int lane)
    {
        int chosen = lane % Lanes;
        if (triggers.Length == 2 * Lanes)
            chosen += Lanes * World.Random.Next(2);
        if (chosen < triggers.Length)
            triggers[chosen]?.Trigger();
    }
}
