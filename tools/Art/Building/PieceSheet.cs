using Lanternfall.Art.Pictures;
using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>
/// Cuts drawings into pieces, puts their pictures on one sheet, and describes the game's objects that show them.
/// </summary>
/// <param name="path">Where the game finds the sheet.</param>
public sealed class PieceSheet(string path) : IDisposable
{
    private const int Quality = 82;

    private readonly Sheets.Sheet sheet = new(Album.WindowUnit, isSoft: true);
    private readonly Photographer photographer = new(View.Size, View.Placement);

    /// <summary>The place of the next piece in the game's drawing order.</summary>
    public int Order { get; set; }

    /// <param name="name">That of the pieces, with a number behind.</param>
    /// <param name="moment">At which whatever moves has its picture taken.</param>
    /// <param name="finish">Draws over each piece.</param>
    /// <param name="material">Of all pieces, if they need one.</param>
    public (List<object> Objects, List<Curves> Movements) Add(
        string name,
        Action<SKCanvas, Beat> draw,
        float moment,
        Action<SKCanvas>? finish = null,
        string? material = null
    )
    {
        var objects = new List<object>();
        var movements = new List<Curves>();
        var pieces = photographer.Take(
            (canvas, cutter) => draw(canvas, new Beat(moment, cutter)),
            finish ?? (_ => { })
        );
        foreach (var piece in pieces)
            using (piece.Picture)
            {
                var pivot = piece.Place ?? View.Origin;
                if (Cutout.Trimmed(piece.Picture, pivot) is not { } cutout)
                    continue;
                string number = $"{name}-{objects.Count}";
                sheet.Add(number, cutout);
                objects.Add(Object(number, View.ToWorld(pivot), material));
                if (piece.Movement != null)
                    movements.Add(new Curves(number, piece));
            }
        return (objects, movements);
    }

    /// <param name="file">Without an ending.</param>
    public void Save(string file) => sheet.Save(file, Quality);

    public void Dispose() => photographer.Dispose();

    private object Object(string name, SKPoint place, string? material) =>
        new
        {
            name,
            position = place == default
                ? null
                : new[] { Math.Round(place.X, 4), Math.Round(place.Y, 4) },
            components = new[]
            {
                new
                {
                    type = "SpriteRenderer",
                    sprite = $"{path}#{name}",
                    sortingOrder = Order++,
                    material,
                },
            },
        };
}
