using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Animation;

/// <summary>
/// Plays the states of an <see cref="AnimationSet"/> on its object and what hangs below it. It begins with the set's first
/// state whenever it is switched on.
/// </summary>
public sealed partial class Animator : Component
{
    /// <summary>Multiplies the speed of every state; 0 holds the pose.</summary>
    public float speed = 1;

    /// <summary>Goes on while game time stands still.</summary>
    public bool isUnscaled;

    private const float MostSpeed = 1000;
    private const int MostPassesAFrame = 100;
    private readonly Dictionary<string, float> numbers = [];
    private readonly List<string> waitingTriggers = [];
    private readonly Dictionary<AnimationClip, ClipBinding> bindings = [];
    private readonly HashSet<ClipEvent> unanswered = [];

    private AnimationState? state;

    /// <summary>The clip that has moved things last, even if the animator is off by now.</summary>
    private AnimationClip? shown;
    private float position;
    private int passes;
    private int nextEvent;
    private int entries;
    private long enteredIn;

    /// <summary>May be replaced while it plays: the new set then begins with its first state, and numbers stay.</summary>
    [Setting]
    public AnimationSet? Animation
    {
        get;
        set
        {
            if (field == value)
                return;
            Forget();
            field = value;
            if (IsRunning)
                Begin();
        }
    }

    /// <summary>The state that plays now; empty while it is switched off.</summary>
    public string StateName => state?.Name ?? "";

    /// <summary>How far the state is: 0 at its start, 1 at its end, more once it loops.</summary>
    public float Progress => state == null ? 0 : passes + position / state.Clip.Length;

    /// <summary>How fast the state runs by itself, without <see cref="speed"/>.</summary>
    public float StateSpeed => state?.SpeedNumber is { } name ? GetNumber(name) : state?.Speed ?? 1;

    /// <summary>Whether the set has a trigger or number of exactly this name.</summary>
    public bool HasParameter(string name) => Animation?.HasParameter(name) ?? false;

    /// <summary>
    /// Leads to the trigger's state at once, even from that state itself. While the animator is switched off the trigger
    /// stays set.
    /// </summary>
    public void SetTrigger(string name)
    {
        if (Animation?.Triggers.TryGetValue(name, out var next) != true)
            return;
        if (IsRunning)
            Enter(next!);
        else
            waitingTriggers.Add(name);
    }

    public void ResetTrigger(string name) => waitingTriggers.RemoveAll(set => set == name);

    /// <summary>0 for a number that the set does not have.</summary>
    public float GetNumber(string name) =>
        numbers.TryGetValue(name, out float changed) ? changed
        : Animation?.Numbers.TryGetValue(name, out float first) == true ? first
        : 0;

    public void SetNumber(string name, float value) => numbers[name] = value;

    /// <summary>Plays a state, or the clip of that name, and shows it at once. Nothing for an unknown name.</summary>
    /// <param name="progress">Where it begins: 0 at its start, 1 at its end.</param>
    public void Play(string name, float progress = 0)
    {
        if (Animation?.States.TryGetValue(name, out var next) == true)
            Enter(next, progress);
    }

    protected internal override void OnEnabled()
    {
        // Unless somebody chose a state while it was off.
        if (state == null)
            Begin();
    }

    protected internal override void OnDisabled() => state = null;

    internal override void OnAnimate()
    {
        if (state == null)
            return;
        Advance(
            enteredIn == Clock.FrameCount ? 0
            : isUnscaled ? Clock.UnscaledFrameTime
            : Clock.FrameTime
        );
        if (state != null && (World.CurvesLeft -= state.Clip.Curves.Length) >= 0)
            Show();
    }

    private void Begin()
    {
        if (Animation?.Start is { } start)
            Enter(start);
        foreach (var name in waitingTriggers)
            Enter(Animation!.Triggers[name]);
        waitingTriggers.Clear();
    }

    private void Forget()
    {
        if (shown != null)
            BindingOf(shown).Restore();
        (state, shown) = (null, null);
        bindings.Clear();
        waitingTriggers.Clear();
    }

    private void Enter(AnimationState next, float progress = 0)
    {
        if (state != null && state.Clip != next.Clip)
            BindingOf(state.Clip).Restore();
        state = next;
        shown = next.Clip;
        entries++;
        enteredIn = Clock.FrameCount;
        GoTo(Math.Clamp(progress, 0, 1) * next.Clip.Length);
        Show();
    }

    private void Show() => BindingOf(state!.Clip).Show(position);

    /// <summary>All clips are tied to their objects before the first one moves anything.</summary>
    private ClipBinding BindingOf(AnimationClip clip)
    {
        if (bindings.Count == 0)
            foreach (var one in Animation!.Clips)
                bindings[one] = new ClipBinding(one, GameObject);
        return bindings[clip];
    }
}
