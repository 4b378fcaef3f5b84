using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>
/// A sheet that can be pressed. Pressed it lies flat on its ground; selected it lies in a lit frame.
/// </summary>
/// <param name="Radius">Of its corners; none for round ends.</param>
/// <param name="OnPaper">Its shadow falls on paper and not on the night.</param>
public sealed record Pressable(Skin Skin, float? Radius, bool OnPaper, ControlState State)
    : PaperPiece
{
    /// <summary>How far it goes down under the finger.</summary>
    public const float Travel = 5;

    protected override Margins Margins => new(State == ControlState.Selected ? 60 : 40);

    protected override float? Ends(float height) => (Radius ?? height / 2) * 2 + 90;

    private float Lift =>
        State switch
        {
            ControlState.Normal => 6,
            ControlState.Hovered => 9,
            ControlState.Disabled => 3,
            _ => 0,
        };

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float radius = Radius ?? box.Height / 2;
        if (State == ControlState.Selected)
            Light.Frame(canvas, box, radius, OnPaper, isPale: Skin == Skin.Amber);
        bool isPressed = State == ControlState.Pressed;
        if (isPressed)
            canvas.Translate(0, Travel);
        using var sheet = Shapes.RoundRect(box, radius);
        using var fill = Skin.In(State).Paint(box);
        canvas.Sheet(
            sheet,
            fill,
            Lift,
            shadow: Lift == 0 ? 0
                : OnPaper ? .32f
                : .55f,
            lip: isPressed ? 0 : .6f,
            shade: OnPaper ? Palette.PaperShadow : Palette.Night0
        );
        if (isPressed)
            canvas.InnerShadow(sheet, Palette.PaperShadow.Opacity(.45f), 10, 5);
    }
}
