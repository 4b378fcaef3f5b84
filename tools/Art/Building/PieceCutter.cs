using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>
/// Cuts a layer into what moves and what stays, in the order in which it is drawn. Give it to the layer with the beat.
/// </summary>
public sealed class PieceCutter(SKBitmap table, SKColor ground)
{
    private readonly List<Piece> pieces = [];
    private bool isCutting;

    /// <summary>Draws the layer and gives its pieces, each before the ground.</summary>
    public static List<Piece> Cut(
        SKSizeI size,
        SKMatrix placement,
        SKColor ground,
        Action<SKCanvas, PieceCutter> draw
    )
    {
        using var table = new SKBitmap(
            new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul)
        );
        table.Erase(ground);
        using var canvas = new SKCanvas(table);
        canvas.SetMatrix(placement);
        var cutter = new PieceCutter(table, ground);
        draw(canvas, cutter);
        cutter.Take(new Piece(table));
        return cutter.pieces;
    }

    /// <summary>What moves inside something that moves is drawn as it is at rest.</summary>
    public void Cut(
        SKCanvas canvas,
        SKPoint place,
        Func<Beat, Move> movement,
        Action draw,
        int loop
    )
    {
        bool isPart = isCutting;
        if (!isPart)
            Take(new Piece(table));
        isCutting = true;
        canvas.Save();
        canvas.Translate(place.X, place.Y);
        draw();
        canvas.Restore();
        isCutting = isPart;
        if (!isPart)
            Take(
                new Piece(
                    table,
                    canvas.TotalMatrix.MapPoint(place),
                    canvas.TotalMatrix,
                    movement,
                    loop
                )
            );
    }

    private void Take(Piece piece)
    {
        pieces.Add(piece with { Picture = table.Copy() });
        table.Erase(ground);
    }
}
