/*
 * Stretches a filling to a share from 0 to 1; a tween goes through the same setter as a direct
 * change, so both are clamped and shown alike.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Fills from the left.</summary>
public sealed class ProgressBar : Component
{
    private static readonly TweenProperty Filled = TweenProperty.Number<ProgressBar>(
        static bar => bar.Part,
        static (bar, part) => bar.Part = part
    );

    public Rectangle? filling;

    /// <summary>From 0 to 1.</summary>
    [Setting]
    public float Part
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Show();
        }
    }

    public Tween RunTo(float part, float seconds) =>
        World.Tweens.Change(this, Filled, Vector4.UnitX * part, seconds);

    protected override void OnWake() => Show();

    /// <summary>Even the least part is a whole drop.</summary>
    private void Show()
    {
        // Part may be set before there is a filling; OnWake shows it then.
        if (filling == null)
            return;
        float drop = filling.GameObject.Parent!.Transform.Rectangle!.Height;
        filling.AnchorMax = new(Part, 1);
        // In a bar 20 high, a Part of 0.25 adds 15 to a quarter of the width; a full one adds
        // nothing.
        filling.SizeOffset = new(drop * (1 - Part), 0);
        filling.GameObject.SetActive(Part > 0);
    }
}
