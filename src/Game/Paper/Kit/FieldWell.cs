using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Paper;

/// <summary>The ground of a text field, which shines while something is typed there.</summary>
public sealed class FieldWell : ControlLook
{
    private const float Radius = 26;

    public required Painting well;

    /// <summary>Its field may have been there before it.</summary>
    protected override void OnEnabled() => Show(Get<TextField>()!);

    protected override void Show(Control field) =>
        well.Artwork = new Hole(
            field.VisualState == ControlState.Disabled ? Ground.Unlit : Ground.Paper,
            Radius,
            field.IsSelected ? Palette.Amber : null
        );
}
