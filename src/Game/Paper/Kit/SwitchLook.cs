/*
 * Shows a switch's value by the colours of groove and lamp and by the lamp's side. Show works all
 * this out anew each time and remembers only the last value, to know when the lamp has to move.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Paper;

/// <summary>Lets the lamp of a switch go to its side and burn there.</summary>
public sealed class SwitchLook : ControlLook
{
    /// <summary>
    /// From the middle to either side; a lamp of 29 in a groove of 69 keeps 3.5 from the end.
    /// </summary>
    private const float Way = 16.5f;
    private const float Seconds = 0.12f;

    public Painting? groove;
    public Painting? lamp;

    private bool? wasOn;

    protected override void Show(Control control)
    {
        if (groove == null || lamp == null)
            return;
        bool isOn = control is Toggle { Value: true };
        bool isUseless = control.VisualState == ControlState.Disabled;
        groove.Artwork = new Hole(
            isUseless ? Ground.Unlit
            : isOn ? Ground.Fire
            : Ground.Night
        );
        lamp.Artwork = new Lamp(
            isUseless ? LampState.Useless
            : isOn ? LampState.Burning
            : LampState.Out
        );
        var place = new Vector2(isOn ? Way : -Way, 0);
        // The first time the lamp is put there at once, without a slide.
        if (wasOn == null)
            lamp.Rectangle.AnchoredPosition = place;
        else if (wasOn != isOn)
            lamp.Rectangle.MoveTo(place, Seconds).Unscaled();
        wasOn = isOn;
    }
}
