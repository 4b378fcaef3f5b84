using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>What a picture or a text is like in one state of its control. What is left out stays as it is ordinarily.</summary>
public sealed class Appearance
{
    public Sprite? sprite;
    public Artwork? artwork;
    public SKColorF? color;

    /// <summary>Away from its place, such as down when it is pressed.</summary>
    public Vector2 shift;
}

/// <summary>
/// Shows the state of the control that it belongs to: the one on its object, or else the nearest above. It is told whenever
/// something about the control changed.
/// </summary>
public abstract class ControlLook : Component
{
    protected internal abstract void Show(Control control);
}

/// <summary>Lets the picture or text on its object follow the state of the control that it belongs to.</summary>
public sealed class StateLook : ControlLook
{
    public Appearance? hovered;
    public Appearance? pressed;
    public Appearance? selected;
    public Appearance? disabled;

    private Appearance? shown;
    private Sprite? ordinarySprite;
    private Artwork? ordinaryArtwork;
    private SKColorF ordinaryColor;

    protected internal override void Show(Control control)
    {
        if (Get<Graphic>() is not { } graphic)
            return;
        var image = graphic as Image;
        var painting = graphic as Painting;
        if (shown?.sprite == null)
            ordinarySprite = image?.Sprite;
        if (shown?.artwork == null)
            ordinaryArtwork = painting?.Artwork;
        if (shown?.color == null)
            ordinaryColor = graphic.color;
        shown = control.VisualState switch
        {
            ControlState.Hovered => hovered,
            ControlState.Pressed => pressed ?? (control.IsSelected ? selected : hovered),
            ControlState.Selected => selected,
            ControlState.Disabled => disabled,
            _ => null,
        };
        if (image != null)
            image.Sprite = shown?.sprite ?? ordinarySprite;
        if (painting != null)
            painting.Artwork = shown?.artwork ?? ordinaryArtwork;
        graphic.color = shown?.color ?? ordinaryColor;
        graphic.Shift = shown?.shift ?? default;
    }

    protected internal override void OnCopied(Component original)
    {
        var from = (StateLook)original;
        (shown, ordinarySprite, ordinaryArtwork, ordinaryColor) = (
            from.shown,
            from.ordinarySprite,
            from.ordinaryArtwork,
            from.ordinaryColor
        );
    }
}
