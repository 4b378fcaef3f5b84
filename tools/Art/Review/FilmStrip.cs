/*
 * Lays out a character's clips as one large PNG, twelve cells to a row. Save builds the film,
 * turns each clip into labelled cells, draws them and writes the file under the character's id. A
 * cell holds a frame, the film gives the name of the sprite for it, and the sprite's cutout is
 * drawn standing on a thin ground line.
 */
using Lanternfall.Art.Acting;
using Lanternfall.Art.Characters;
using Lanternfall.Art.Sheets;

namespace Lanternfall.Art.Review;

/// <summary>Every picture of every clip side by side, for whoever wants to judge how a character moves.</summary>
public static class FilmStrip
{
    private const int Columns = 12;
    private const int Width = 216;
    private const int Height = 236;
    private const float Size = .54f;

    /// <summary>Writes NAME.png into the folder.</summary>
    public static void Save(Character who, string folder)
    {
        var film = new Film(who, Repertoire.Of(who));
        var cells = film.Clips.SelectMany(Cells).ToArray();
        // Rounds the rows up, so that a last row that is not full still gets its place: 25 cells
        // make 36 / 12, or 3 rows, 708 pixels high.
        using var strip = new SKBitmap(
            Columns * Width,
            (cells.Length + Columns - 1) / Columns * Height
        );
        // Closed before the bitmap is encoded, so that all drawing has arrived in it.
        using (var canvas = new SKCanvas(strip))
            Draw(canvas, film, cells);
        using var file = strip.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(Path.Combine(folder, who.Id + ".png"), file.ToArray());
    }

    private static void Draw(SKCanvas canvas, Film film, (string Label, Frame Frame)[] cells)
    {
        // Looked up by name for each cell. Two sprites of the same name would throw here.
        var sprites = film.Sprites.ToDictionary(sprite => sprite.Name, sprite => sprite.Cutout);
        canvas.Clear(Palette.Violet);
        for (int i = 0; i < cells.Length; i++)
        {
            // Fills row by row: cell 14 is the third of the second row, at 432, 236.
            float x = i % Columns * Width;
            float y = i / Columns * Height;
            canvas.Write(cells[i].Label, x + 8, y + 14, 19, Palette.Paper, face: Fonts.Title);
            // Moves 0, 0 to the middle of the cell, 14 above its bottom, where the ground line
            // goes and the feet are to stand.
            canvas.At(
                x + Width / 2,
                y + Height - 14,
                Size,
                () => Draw(canvas, sprites[film[cells[i].Frame]])
            );
        }
    }

    /// <summary>The first picture of a clip bears its name, the others tell how many frames they stay.</summary>
    private static IEnumerable<(string Label, Frame Frame)> Cells(Clip clip)
    {
        // Only a change of frame opens a new cell, so the frames A A B A give three: A for 2, B
        // for 1 and A for 1. A frame that comes back later gets a cell again.
        for (int i = 0; i < clip.Frames.Length; i++)
            if (i == 0 || clip.Frames[i] != clip.Frames[i - 1])
            {
                int stays = clip.Frames.Skip(i).TakeWhile(frame => frame == clip.Frames[i]).Count();
                yield return ((i == 0 ? clip.Name + " " : "") + stays, clip.Frames[i]);
            }
    }

    private static void Draw(SKCanvas canvas, Cutout cutout)
    {
        using var ground = Paints.Fill(Palette.Paper.Opacity(.3f));
        canvas.DrawRect(-80, 0, 160, 2, ground);
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        // Puts the pivot on 0, 0, so that sprites cut to different sizes keep the same footing
        // from cell to cell.
        canvas.DrawBitmap(cutout.Picture, -cutout.Pivot.X, -cutout.Pivot.Y, sampling);
    }
}
