using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>What it does by itself: idling on the beat, dancing, and special animations.</summary>
public partial class Character
{
    /// <summary>Added to the names of its idle and dance poses.</summary>
    public string idleSuffix = "";

    protected bool isPlayingSpecialAnimation;
    private bool danceIdle;
    private bool danced;
    protected float lastBpm;
    private Tween specialAnimation;

    /// <summary>Beats from one idle pose to the next; below 1 it does not idle during a song.</summary>
    public int beatsPerIdle { get; private set; } = 2;

    /// <summary>The pose that it took last; empty before the first one.</summary>
    public string curAnim { get; protected set; } = "";

    /// <summary>The state that its poses are in; none for a character without any.</summary>
    protected virtual string? PoseState => animator.OrNone()?.StateName;

    public virtual void Tick(int bpm)
    {
        if (beatsPerIdle == 1 || GameStatic.Game is not { musicController: { } clock })
            Idle(bpm);
        else if (beatsPerIdle > 1 && clock.beatIndex % beatsPerIdle == 0)
            Idle(bpm);
    }

    /// <summary>Never cuts off a note that is being sung.</summary>
    public virtual void Idle(int bpm)
    {
        if (isPlayingSpecialAnimation || PoseState is not { } state || IsSinging(state))
            return;
        SetTrigger(NextIdlePose(state));
        SetBpm(bpm);
        SetMaterial(defaultMaterial);
    }

    /// <summary>Fits idling and long notes to a tempo.</summary>
    public virtual void SetBpm(float bpm)
    {
        if (bpm == lastBpm)
            return;
        float beat = 60 / bpm;
        if (danceIdle)
            beatsPerIdle = danceEveryNumBeats / 2;
        float pace = idleClip == null ? idleSpeedScale : idleClip.Length * idleSpeedScale / beat;
        if (HasParameter(Poses.IdleSpeed))
            animator!.SetNumber(Poses.IdleSpeed, pace / (beatsPerIdle - 0.15f));
        else
            DebugLog.LogError("Can not find parameter IdleSpeed in " + GameObject.Name);
        for (int lane = 0; lane < Math.Min(Poses.Lanes, singLongClip.Length); lane++)
            if (singLongClip[lane] is { } clip && HasParameter(Poses.SingLongSpeedOn(lane)))
                animator!.SetNumber(Poses.SingLongSpeedOn(lane), clip.Length / beat);
        lastBpm = bpm;
    }

    /// <summary>Takes a pose, if it has it and no special animation plays.</summary>
    public virtual void SetTrigger(string name)
    {
        if (isPlayingSpecialAnimation || !HasParameter(name))
            return;
        animator!.SetTrigger(name);
        curAnim = name;
    }

    public virtual bool HasParameter(string name) => animator?.HasParameter(name) == true;

    public virtual bool HasAnimation(string name) => animator?.Animation?.Clip(name) != null;

    /// <summary>Plays a special animation; until it is over, the character does nothing else.</summary>
    /// <param name="name">A clip's, or else a part of it.</param>
    public virtual void PlayAnimationByName(string name)
    {
        if (!GameObject.IsActive || FindClip(name) is not { } clip)
            return;
        isHoldingLongNote = false;
        isPlayingSpecialAnimation = true;
        ResetAllTriggers();
        animator!.Play(name);
        if (animator.StateName != name)
            animator.Play(clip.Name);
        curAnim = name;
        // A newer animation must not be ended by the time of the one before.
        specialAnimation.Kill();
        specialAnimation = World.Tweens.Call(clip.Length, () => isPlayingSpecialAnimation = false);
    }

    [Promised]
    public void PlayAnimation(AnimationClip? clip)
    {
        if (clip != null)
            PlayAnimationByName(clip.Name);
    }

    public void RandomAction() => SetTrigger(Poses.SingOn(World.Random.Next(4)));

    /// <summary>Gives it another set of poses.</summary>
    public void ChangeAnimator(AnimationSet? poses)
    {
        if (!animator.Exists())
            return;
        animator.Animation = poses;
        FindDances();
        lastBpm = 0;
    }

    private void FindDances() =>
        danceIdle =
            HasAnimation(Poses.DanceLeft + idleSuffix)
            && HasAnimation(Poses.DanceRight + idleSuffix);

    private bool IsSinging(string state) =>
        curAnim.StartsWith("Sing", StringComparison.Ordinal)
        && !curAnim.StartsWith("SingLongEnd", StringComparison.Ordinal)
        && !Poses.IsResting(state);

    private string NextIdlePose(string state)
    {
        string left = Poses.DanceLeft + idleSuffix;
        string right = Poses.DanceRight + idleSuffix;
        if (!danceIdle || (state != left && state != right && state != "idle_stop"))
            return Poses.Idle + idleSuffix;
        danced = !danced;
        return danced ? right : left;
    }

    private AnimationClip? FindClip(string name)
    {
        var clips = animator?.Animation?.Clips ?? [];
        return clips.FirstOrDefault(clip => clip.Name == name)
            ?? clips.FirstOrDefault(clip => clip.Name.Contains(name, StringComparison.Ordinal));
    }
}
