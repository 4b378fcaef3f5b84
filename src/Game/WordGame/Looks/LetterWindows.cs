using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit.Pieces;
using Lanternfall.Game.Paper.Shared;
using SkiaSharp;

namespace Lanternfall.Game.WordGame.Looks;

/// <summary>Every letter in the light of an open window.</summary>
internal static class LetterWindows
{
    /// <summary>Of a window, in units of the canvas.</summary>
    public static readonly Vector2 Size = new(74, 118);

    /// <summary>Room for the light around it, in pixels.</summary>
    private const int Around = 60;
    private const float LetterSize = 98;

    private static readonly SKColor Ink = Palette.Hex("#7A2A3E");

    public static List<Sprite> Paint() =>
        [
            .. "ABCDEFGHIJKLMNOPQRSTUVWXYZ".Select(letter => Paint($"{letter}", $"{letter}")),
            Paint("?", "1QUESTION"),
        ];

    private static Sprite Paint(string letter, string name)
    {
        var size = Size * PaperPiece.Unit;
        var window = SKRect.Create(Around, Around, (int)size.X, (int)size.Y);
        var picture = Picture.Paint(
            (int)window.Right + Around,
            (int)window.Bottom + Around,
            canvas =>
            {
                HouseWindow.Draw(canvas, window, WindowLight.On);
                using var ink = Words.Outline(
                    letter,
                    window.MidX,
                    window.MidY,
                    LetterSize,
                    Fonts.Title,
                    align: 0.5f
                );
                canvas.Fill(ink, Ink);
            }
        );
        return new Sprite(
            picture,
            new(0, 0, picture.Width, picture.Height),
            Vector2.Zero,
            Sprite.DefaultPixelsPerUnit * PaperPiece.Unit
        )
        {
            Name = name,
            Outset = new(Around),
        };
    }
}
