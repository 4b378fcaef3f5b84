using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Notes;

/// <summary>The two groups of buttons that a layout may have for the lanes. Both are hidden until somebody shows them.</summary>
public sealed class TapAreaGroupButton : Component
{
    private static TapAreaGroupButton? instance;
    public GameObject groupButtonLeft = null!;
    public GameObject groupButtonRight = null!;

    static TapAreaGroupButton() => ProcessState.OnReset(() => instance = null);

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
