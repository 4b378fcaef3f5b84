using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A sheet of paper that other things lie on.</summary>
/// <param name="Radius">Of its corners; a large one makes round ends.</param>
/// <param name="Lift">How high it floats above what is below.</param>
/// <param name="Padding">How far it goes on beside its rectangle, for a text that fills that; a third as far above and below.</param>
public sealed record Sheet(Skin Skin, float Radius = 44, float Lift = 10, float Padding = 0)
    : PaperPiece
{
    private const float Shadow = .5f;

    protected override Margins Margins => new(50, 60, 50, 40);

    protected override float? Ends(float height) => MathF.Min(Radius, height / 2) * 2 + 90;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        box.Inflate(Padding, Padding / 3);
        using var sheet = Shapes.RoundRect(box, MathF.Min(Radius, box.Height / 2));
        using var fill = Skin.Paint(box);
        canvas.Sheet(sheet, fill, Lift, Shadow, lip: .7f);
    }
}
