using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>
/// The dark wings of the stage, where its scenery ends. A window of 9:16 has no room for them; the wider it is, the further in
/// they stand.
/// </summary>
internal static class StageWings
{
    private const float Width = 160;

    /// <summary>From the middle of the screen, less a share of its width.</summary>
    private const float Distance = 420;
    private const float ComingIn = 0.125f;

    public static void Add(GameObject theatre)
    {
        Add(theatre, isLeft: true);
        Add(theatre, isLeft: false);
    }

    private static void Add(GameObject theatre, bool isLeft)
    {
        int side = isLeft ? -1 : 1;
        var wing = theatre.AddPiece("wing", new(Width, 0), new Wing(isLeft)).Rectangle;
        float edge = 0.5f - side * ComingIn;
        (wing.AnchorMin, wing.AnchorMax) = (new(edge, 0), new(edge, 1));
        wing.Pivot = new(isLeft ? 1 : 0, 0.5f);
        wing.AnchoredPosition = new(side * Distance, 0);
    }

    private sealed record Wing(bool IsLeft) : PaperPiece
    {
        private const float Bow = 112;

        protected override Margins Margins => new(24);

        protected override void Cut(SKCanvas canvas, SKRect box)
        {
            canvas.Translate(IsLeft ? box.Right : box.Left, 0);
            canvas.Scale(IsLeft ? -1 : 1, 1);
            Hang(canvas, box, 0, Palette.Night2, Palette.Night1);
            Hang(canvas, box, 52, Palette.Night1, Palette.Night0);
        }

        private static void Hang(SKCanvas canvas, SKRect box, float x, SKColor top, SKColor bottom)
        {
            using var sheet = Shapes.Build(line =>
            {
                line.MoveTo(box.Width + 40, -40 - x);
                line.LineTo(x + 20, -40 - x);
                for (float y = -40 - x; y < box.Height + 40; y += Bow)
                    line.QuadTo(x - 14, y + Bow / 2, x + 20, y + Bow);
                line.LineTo(box.Width + 40, box.Height + 40 + Bow);
                line.Close();
            });
            canvas.Sheet(sheet, top, bottom, 6, 0.7f, 0);
        }
    }
}
