using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>A check box that a stage draws itself: one sequence of pictures leads to each of its states.</summary>
public sealed class CheckBoxAnimation : Component, IClipTarget
{
    private static readonly ClipCalls<CheckBoxAnimation> Calls =
        new ClipCalls<CheckBoxAnimation>().On(nameof(Toggle), static one => one.Toggle());

    public ImageAnimate? enable;
    public ImageAnimate? disable;
    public bool isEnable = true;

    /// <summary>Raised whenever it shows itself on, also at first.</summary>
    [Setting]
    public Signal onEnable { get; private set; } = new();

    [Setting]
    public Signal onDisable { get; private set; } = new();

    ClipCalls IClipTarget.ClipCalls => Calls;

    [Promised]
    public void Init(bool state) => Show(state, animate: false);

    /// <summary>While the game stands still, the last picture is there at once.</summary>
    public void Toggle() => Show(!isEnable, animate: Clock.TimeScale > 0);

    private void Show(bool state, bool animate)
    {
        isEnable = state;
        var (shown, hidden) = state ? (enable, disable) : (disable, enable);
        hidden?.GameObject.SetActive(false);
        if (shown != null)
        {
            shown.autoPlay = false;
            shown.GameObject.SetActive(true);
            shown.Play();
            if (!animate)
                shown.Stop();
        }
        (state ? onEnable : onDisable).Raise();
    }
}
