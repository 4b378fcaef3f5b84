using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Kit.Pieces;
using SkiaSharp;

namespace Lanternfall.Game.Selection.Songs.Landscape;

/// <summary>The lanes on a telephone that lies on its side, and where fingers find them.</summary>
/// <param name="Mode">
/// 1 has the player's lanes together, 2 parts them for two thumbs, 3 takes the whole screen, 4 has buttons.
/// </param>
internal sealed record LyingPhone(int Mode) : PaperPiece
{
    private static readonly float[][] Lanes =
    [
        [.56f, .67f, .78f, .89f],
        [.08f, .19f, .81f, .92f],
        [.125f, .375f, .625f, .875f],
        [.335f, .445f, .555f, .665f],
    ];

    protected override Margins Margins => new(20);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using (var phone = Shapes.RoundRect(box, 30))
            canvas.Sheet(
                phone,
                Palette.Hex("#4A3A9C"),
                Palette.Night2,
                lift: 5,
                shadow: .35f,
                shade: Palette.PaperShadow
            );
        var window = SKRect.Inflate(box, -12, -12);
        using var screen = Shapes.RoundRect(window, 20);
        canvas.Fill(screen, Palette.Night0);
        canvas.Inside(screen, () => DrawLanes(canvas, window));
    }

    private void DrawLanes(SKCanvas canvas, SKRect box)
    {
        float width = box.Width * (Mode == 3 ? .245f : .1f);
        float line = box.Top + box.Height * (Mode == 4 ? .42f : .7f);
        if (Mode == 1)
            DrawRival(canvas, box, line);
        for (int lane = 0; lane < 4; lane++)
        {
            float x = box.Left + box.Width * Lanes[Mode - 1][lane];
            var colour = Palette.LaneDark[lane];
            using (var strip = Shapes.RoundRect(x - width / 2, box.Top, width, box.Height, 4))
            using (
                var light = Paints.Vertical(
                    box.Top,
                    box.Bottom,
                    colour.Opacity(.15f),
                    colour.Opacity(.8f)
                )
            )
                canvas.DrawPath(strip, light);
            using var note = NoteShapes.Of(lane).At(x, line, .23f);
            canvas.Sheet(note, Palette.LaneLight[lane], Palette.Lane[lane], lift: 2);
        }
        for (int lane = 0; lane < 4 && Mode == 4; lane++)
            DrawButton(canvas, lane, box.MidX + (lane - 1.5f) * box.Width * .2f, box.Bottom - 40);
    }

    private static void DrawButton(SKCanvas canvas, int lane, float x, float y)
    {
        using var button = Shapes.Circle(x, y, 28);
        canvas.Sheet(button, Palette.Paper, Palette.PaperLow, lift: 4, lip: .6f);
        using var note = NoteShapes.Of(lane).At(x, y, .2f);
        canvas.Fill(note, Palette.Lane[lane]);
    }

    private static void DrawRival(SKCanvas canvas, SKRect box, float line)
    {
        for (int lane = 0; lane < 4; lane++)
            using (
                var note = NoteShapes
                    .Of(lane)
                    .At(box.Left + box.Width * (.07f + lane * .1f), line, .2f)
            )
                canvas.Fill(note, Palette.Violet.Opacity(.7f));
    }
}
