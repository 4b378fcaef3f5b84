/*
 * Paints a slider's fill and knob after its state and writes its value on the tag. Tell also
 * listens to Changed, so that the number follows a drag in which the state stays the same.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Lets the knob grow under the finger and tell its value.</summary>
public sealed class SliderLook : ControlLook
{
    private const float Grown = 1.2f;

    /// <summary>
    /// All but write must be set before the first Show, which uses them unchecked.
    /// </summary>
    public Painting? fill;
    public Painting? knob;
    public GameObject? tag;
    public Label? text;
    public Func<float, string>? write;

    private Slider Slider => Get<Slider>()!;

    protected override void OnWake() => Slider.Changed.Add(Tell);

    protected override void Show(Control control)
    {
        bool isUseless = control.VisualState == ControlState.Disabled;
        fill!.Artwork = new Filling(isUseless ? Skin.Unlit : Skin.Fire);
        knob!.Artwork = new Lamp(isUseless ? LampState.Useless : LampState.Burning);
        knob.Transform.LocalScale = new(control.IsPressed ? Grown : 1);
        tag!.SetActive(control.IsPressed);
        Tell(Slider.Value);
    }

    /// <summary>
    /// Without write, 0.256 becomes 26.
    /// </summary>
    private void Tell(float value) =>
        text!.Text = write?.Invoke(value) ?? $"{MathF.Round(value * 100)}";
}
