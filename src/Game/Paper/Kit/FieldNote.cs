using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>A line below a text field: what it takes, or what is wrong with what was typed.</summary>
public sealed class FieldNote : ControlLook
{
    private const float Radius = 26;

    public Painting? well;
    public GameObject? sign;
    public Label? note;

    private bool isWrong;

    /// <summary>Says in the player's language what the field takes.</summary>
    public void Explain(string text) => Write(text, isProblem: false);

    /// <summary>Says in the player's language what is wrong.</summary>
    public void Warn(string problem) => Write(problem, isProblem: true);

    /// <summary>Its field may have been there before it.</summary>
    protected override void OnEnabled() => Show(Get<TextField>()!);

    protected override void Show(Control field)
    {
        if (well != null)
            well.Artwork = new Hole(
                field.VisualState == ControlState.Disabled ? Ground.Unlit : Ground.Paper,
                Radius,
                isWrong ? Skin.Berry.Bottom
                    : field.IsSelected ? Palette.Amber
                    : null
            );
    }

    private void Write(string text, bool isProblem)
    {
        isWrong = isProblem;
        if (note != null)
            (note.Text, note.color) = (text, isWrong ? Palette.Hex("#C42A52") : Palette.Quiet);
        sign?.SetActive(isWrong);
        Show(Get<TextField>()!);
    }
}
