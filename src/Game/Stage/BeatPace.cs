using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Stage;

/// <summary>Plays the object's animator at the pace of the song, a second of its clips to each beat.</summary>
public sealed class BeatPace : Component, BeatTickListener
{
    /// <summary>For scenery without a stage around it.</summary>
    private const int UsualBpm = 100;
    private const float SecondsAMinute = 60;

    private Animator? animator;

    /// <summary>A beat begins: what is early or late gets there by the next one, without a jump.</summary>
    public void Tick(int bpm)
    {
        if (
            animator is not { Animation: { } poses }
            || poses.Clip(animator.StateName) is not { } clip
        )
            return;
        float beats = animator.Progress * clip.Length;
        SetPace(bpm, 1 + MathF.Round(beats) - beats);
    }

    protected override void OnWake()
    {
        animator = Get<Animator>();
        SetPace(GameObject.InParents<MapData>(includeInactive: true)?.bpm ?? UsualBpm, 1);
    }

    private void SetPace(int bpm, float beatsToGo)
    {
        if (animator != null)
            animator.speed = bpm / SecondsAMinute * beatsToGo;
    }
}
