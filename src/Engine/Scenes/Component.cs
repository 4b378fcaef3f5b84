using Lanternfall.Engine.Drawing;

namespace Lanternfall.Engine.Scenes;

/// <summary>
/// A piece of behaviour on an object. Override the handlers you need; the world calls only those. Public fields,
/// and properties marked with <see cref="SettingAttribute"/>, are the component's settings: object files fill them and
/// copies take them over. Everything else starts fresh in a copy.
/// </summary>
public abstract class Component : IDestroyable
{
    private GameObject? gameObject;
    private bool isEnabled = true;

    internal ComponentState State;
    internal readonly HandlerTable Handlers;

    protected Component() => Handlers = HandlerTable.Of(GetType());

    public GameObject GameObject =>
        gameObject
        ?? throw new InvalidOperationException($"{GetType().Name} is not on an object yet");
    public Transform Transform => GameObject.Transform;
    public World World => GameObject.World;
    public Clock Clock => World.Clock;
    public bool IsDestroyed { get; internal set; }

    /// <summary>The component's own switch. It works only while the object is active too.</summary>
    public bool IsEnabled
    {
        get => isEnabled;
        set
        {
            if (isEnabled == value)
                return;
            isEnabled = value;
            if (gameObject != null)
                Lifecycle.Refresh(this);
        }
    }

    /// <summary>Enabled, on an active object, and not destroyed.</summary>
    public bool IsRunning => !IsDestroyed && (State & ComponentState.Running) != 0;

    /// <summary>Once, before anything else, when the object is active for the first time.</summary>
    protected internal virtual void OnWake() { }

    protected internal virtual void OnEnabled() { }

    /// <summary>Once, before the first frame handler and never inside the call that made the component.</summary>
    protected internal virtual void OnFirstFrame() { }

    protected internal virtual void OnFixedStep() { }

    protected internal virtual void OnFrame() { }

    /// <summary>After tweens and routines: the moment of the engine's own animators.</summary>
    internal virtual void OnAnimate() { }

    /// <summary>After all frame handlers, tweens, routines and animators.</summary>
    protected internal virtual void OnLateFrame() { }

    protected internal virtual void OnDisabled() { }

    /// <summary>The object and its children can still be read.</summary>
    protected internal virtual void OnDestroyed() { }

    protected internal virtual void OnApplicationPaused() { }

    protected internal virtual void OnApplicationResumed() { }

    protected internal virtual void OnMessage(string name, object? argument) { }

    /// <summary>Another box came to overlap one of this object's; reported once, until it has left.</summary>
    protected internal virtual void OnColliderEntered(BoxCollider other) { }

    /// <summary>In a copy, before it wakes: for settings that are not public fields.</summary>
    protected internal virtual void OnCopied(Component original) { }

    /// <summary>All that an object file says is set, of the whole tree. More can be added to the template now.</summary>
    protected internal virtual void OnRead() { }

    public T? Get<T>()
        where T : class => GameObject.Get<T>();

    /// <summary>Runs the routine's first part now. It ends for good when the object is switched off or destroyed.</summary>
    public Routine StartRoutine(IEnumerator routine) => World.Routines.Start(this, routine);

    public void StopRoutines() => World.Routines.StopAllOf(this);

    /// <summary>Takes only the component away; its object stays, with the others on it.</summary>
    public void Destroy() => World.Lifecycle.Destroy(this);

    /// <summary>For the engine's own lists: the component runs from now on, its enabled handler comes next.</summary>
    internal virtual void OnJoined() { }

    /// <summary>The component runs no more. When it is destroyed this comes at once, before its last handlers.</summary>
    internal virtual void OnLeft() { }

    internal bool IsAttached => gameObject != null;

    internal virtual void AttachTo(GameObject owner) => gameObject = owner;
}

[Flags]
internal enum ComponentState
{
    New = 0,
    Awake = 1,
    Running = 2,
    HadFirstFrame = 4,
}
