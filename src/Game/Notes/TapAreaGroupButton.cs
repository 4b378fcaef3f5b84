/*
 * Switches two groups of lane buttons on and off, by direct calls or by integer calls from an
 * animation clip. The component that woke last is the one reachable through the static property,
 * until a process reset clears it. Both group objects must be assigned before OnWake, which
 * already uses them.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Notes;

/// <summary>The two groups of buttons that a layout may have for the lanes. Both are hidden until somebody shows them.</summary>
public sealed class TapAreaGroupButton : Component, IClipTarget
{
    /// <summary>
    /// Clips pass a flag as an integer: 0 hides the group, any other number shows it. The names
    /// come from nameof, so renaming a method also changes the name that a clip has to use.
    /// </summary>
    private static readonly ClipCalls<TapAreaGroupButton> Calls =
        new ClipCalls<TapAreaGroupButton>()
            .OnInteger(
                nameof(SetGroupLeftActive),
                static (one, flag) => one.SetGroupLeftActive(flag != 0)
            )
            .OnInteger(
                nameof(SetGroupRightActive),
                static (one, flag) => one.SetGroupRightActive(flag != 0)
            );

    private static TapAreaGroupButton? instance;
    public GameObject groupButtonLeft = null!;
    public GameObject groupButtonRight = null!;

    static TapAreaGroupButton() => ProcessState.OnReset(() => instance = null);

    ClipCalls IClipTarget.ClipCalls => Calls;

    [Promised]
    public static TapAreaGroupButton? ins => instance.OrNone();

    public void SetGroupLeftActive(bool isActive) => groupButtonLeft.SetActive(isActive);

    public void SetGroupRightActive(bool isActive) => groupButtonRight.SetActive(isActive);

    protected override void OnWake()
    {
        instance = this;
        SetGroupLeftActive(false);
        SetGroupRightActive(false);
    }
}
