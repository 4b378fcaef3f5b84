using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>
/// The foot of a quarter of the window, in the colour of the lane that is played there. Under a finger it shines.
/// </summary>
internal sealed record TapColumn(int Lane, bool IsPressed) : PaperPiece
{
    private const float Gap = 4;
    private const float Foot = 16;
    private const float Sign = 28;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        var colour = Palette.Lane[Lane];
        box.Inflate(-Gap, 0);
        if (IsPressed)
        {
            using var column = Shapes.RoundRect(box, 0);
            using var light = Paints.Vertical(
                box.Top,
                box.Bottom,
                colour.Opacity(0),
                colour.Opacity(.7f)
            );
            canvas.DrawPath(column, light);
        }
        using var foot = Shapes.RoundRect(box.Left, box.Bottom - Foot, box.Width, Foot, Foot / 2);
        canvas.Fill(foot, IsPressed ? Palette.LaneLight[Lane] : colour);
        NoteButton.Draw(canvas, Lane, box.MidX, box.Bottom - Sign, Sign, lift: 3);
    }
}
