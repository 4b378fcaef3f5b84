/*
 * Makes the pictures that TextGameController shows for the letters of a word. Paint draws one lit
 * window without a letter, then copies it for each letter from A to Z and for the question mark,
 * and writes the letter in the middle. The controller finds a picture by the start of its name and
 * takes the window's proportions from its area less its outset.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.WordGame;

/// <summary>Every letter in the light of an open window.</summary>
internal static class LetterWindows
{
    /// <summary>Of a window, in units of the canvas.</summary>
    public static readonly Vector2 Size = new(74, 118);

    /// <summary>Room for the light around it, in pixels.</summary>
    private const int Around = 60;
    /// <summary>
    /// Measured on the painted picture, like Around: unlike Size it is not multiplied by
    /// PaperPiece.Unit.
    /// </summary>
    private const float LetterSize = 98;

    private static readonly SKColor Ink = Palette.Hex("#7A2A3E");

    public static List<Sprite> Paint()
    {
        var size = Size * PaperPiece.Unit;
        var window = SKRect.Create(Around, Around, (int)size.X, (int)size.Y);
        var empty = Picture.Paint(
            (int)window.Right + Around,
            (int)window.Bottom + Around,
            canvas => HouseWindow.Draw(canvas, window, WindowLight.On)
        );
        // The controller searches by the start of the name, so no name may begin with another
        // letter's. It asks for "1QUESTION" when the letter is '?'.
        return
        [
            .. "ABCDEFGHIJKLMNOPQRSTUVWXYZ".Select(letter => Light($"{letter}", $"{letter}")),
            Light("?", "1QUESTION"),
        ];

        Sprite Light(string letter, string name) =>
            new(
                Picture.Paint(
                    empty.Width,
                    empty.Height,
                    canvas =>
                    {
                        canvas.DrawImage(empty.Image, 0, 0, SKSamplingOptions.Default);
                        Write(canvas, letter, window);
                    }
                ),
                new(0, 0, empty.Width, empty.Height),
                Vector2.Zero,
                Sprite.DefaultPixelsPerUnit * PaperPiece.Unit
            )
            {
                // Without the outset the controller would count the light as part of the window.
                // With it, a slot 118 high becomes about 74 wide.
                Name = name,
                Outset = new(Around),
            };
    }

    private static void Write(SKCanvas canvas, string letter, SKRect window)
    {
        var (x, y) = (window.MidX, window.MidY);
        using var ink = Words.Outline(letter, x, y, LetterSize, Fonts.Title, align: 0.5f);
        canvas.Fill(ink, Ink);
    }
}
