/*
 * Draws a small picture of one tap mode. Cut lays down the phone's body and clips the rest to its
 * window; DrawWindow then paints from back to front: stage, four lanes, and over these the columns
 * or buttons if the mode has them. Places are mostly shares of the window's width, so lanes and
 * columns follow its size.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>A telephone that lies on its side: stage and lanes, and where fingers find these.</summary>
internal sealed record LyingPhone(TapMode Mode) : PaperPiece
{
    /// <summary>As shares of the width. Lanes are wider than in the game, to be seen.</summary>
    private const float Lane = .105f;
    /// <summary>
    /// The middles of the lanes. They lie one Lane apart, so strips touch, and the last ends at the
    /// right edge: .9475 + .0525 = 1.
    /// </summary>
    private static readonly float[] Together = [.6325f, .7375f, .8425f, .9475f];
    private static readonly float[] Parted = [.0525f, .1575f, .8425f, .9475f];

    protected override Margins Margins => new(20);

    /// <summary>
    /// The mode with buttons keeps its lanes together too; there Parted places the buttons instead.
    /// </summary>
    private float[] Lanes => Mode == TapMode.PartedLanes ? Parted : Together;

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
        // Has to live until the clipped drawing is done, so it is released at the end of the
        // method.
        using var screen = Shapes.RoundRect(window, 20);
        canvas.Fill(screen, Palette.Night0);
        canvas.Inside(screen, () => DrawWindow(canvas, window));
    }

    private void DrawWindow(SKCanvas canvas, SKRect box)
    {
        // The moon stands in the middle of what the lanes leave free: 0 to .58 when they are
        // together, which gives .29, and .21 to .79 when parted, which gives .5.
        DrawStage(canvas, box, box.Left + box.Width * (Mode == TapMode.PartedLanes ? .5f : .29f));
        for (int lane = 0; lane < 4; lane++)
            DrawLane(canvas, box, lane);
        // The two modes with lanes get nothing here, as their notes in the lanes already mark the
        // place to tap.
        for (int lane = 0; lane < 4; lane++)
            if (Mode == TapMode.Columns)
                DrawColumn(canvas, box, lane);
            else if (Mode == TapMode.Buttons)
                NoteButton.Draw(
                    canvas,
                    lane,
                    box.Left + box.Width * Parted[lane],
                    box.Bottom - 28,
                    radius: 19,
                    lift: 3
                );
    }

    /// <summary>A moon over boards.</summary>
    private static void DrawStage(SKCanvas canvas, SKRect box, float x)
    {
        using var stage = Shapes.RoundRect(box, 0);
        canvas.Fill(stage, Palette.Violet.Opacity(.55f));
        using var moon = Shapes.Circle(x, box.MidY - 14, box.Height * .27f);
        canvas.Fill(moon, Palette.Glow.Opacity(.8f));
        using var boards = Shapes.RoundRect(box.Left, box.Bottom - 50, box.Width, 50, 0);
        canvas.Fill(boards, Palette.Night2);
    }

    private void DrawLane(SKCanvas canvas, SKRect box, int lane)
    {
        float width = box.Width * Lane;
        // On a width of 400 the first lane of Together has its middle at 253 and is 42 wide, from
        // 232 to 274, where the second begins.
        float x = box.Left + box.Width * Lanes[lane];
        using var strip = Shapes.RoundRect(x - width / 2, box.Top, width, box.Height, 0);
        canvas.Fill(strip, Palette.Night0);
        using var light = Paints.Vertical(
            box.Top,
            box.Bottom,
            Palette.LaneDark[lane].Opacity(.15f),
            Palette.LaneDark[lane].Opacity(.8f)
        );
        canvas.DrawPath(strip, light);
        // Where the lanes themselves are tapped, the note is larger and lies low. Otherwise it is
        // smaller and higher, which leaves the lower part to the columns or buttons.
        bool isPlayedHere = Mode is TapMode.Lanes or TapMode.PartedLanes;
        using var note = NoteShapes
            .Of(lane)
            .At(x, box.Top + box.Height * (isPlayedHere ? .7f : .4f), isPlayedHere ? .23f : .17f);
        canvas.Sheet(note, Palette.LaneLight[lane], Palette.Lane[lane], lift: 2);
    }

    /// <summary>
    /// A quarter of the whole window, less 2 on both sides: on a width of 400 the second column
    /// runs from 102 to 198. The fill is thin enough for stage and lanes to show through.
    /// </summary>
    private static void DrawColumn(SKCanvas canvas, SKRect box, int lane)
    {
        float width = box.Width / 4;
        float left = box.Left + lane * width;
        using var column = Shapes.RoundRect(left + 2, box.Top, width - 4, box.Height, 0);
        canvas.Fill(column, Palette.Lane[lane].Opacity(.4f));
        using var note = NoteShapes.Of(lane).At(left + width / 2, box.Bottom - 42, .34f);
        canvas.Sheet(note, Palette.LaneLight[lane], Palette.Lane[lane], lift: 2);
    }
}
