using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters;

/// <summary>Folded paper between two hands: it bows away from the face, however they are held.</summary>
/// <param name="Thick">From one edge to the other.</param>
public sealed record Bellows(SKColor Light, SKColor Dark, SKColor Fold, float Thick, int Folds = 6)
{
    /// <summary>How far it bows, as a share of its length.</summary>
    private const float Bow = .3f;

    /// <summary>On their way from below to above they would cross the face, so they go behind it.</summary>
    public bool Passes(Face face, Hand left, Hand right)
    {
        float middle = (left.Y + right.Y) / 2 + Sag(left, right) / 2;
        return middle > face.Y - 160 && middle < face.Y + 100;
    }

    public Part Between(Hand left, Hand right)
    {
        var from = new SKPoint(left.X, left.Y);
        var to = new SKPoint(right.X, right.Y);
        var middle = new SKPoint((from.X + to.X) / 2, (from.Y + to.Y) / 2);
        float bow = Sag(left, right);
        var pull = new SKPoint(middle.X, middle.Y + bow);

        var rows = Enumerable.Range(0, Folds * 2 + 1).Select(Row).ToArray();
        var edge = rows.Select(row => row.Upper).Concat(rows.Reverse().Select(row => row.Lower));
        var folds = Build(b =>
        {
            foreach (var (upper, lower) in rows)
            {
                b.MoveTo(upper);
                b.LineTo(lower);
            }
        });
        return new(
            RoundPolygon(5, edge.Select(point => (point.X, point.Y)).ToArray()),
            new Fall(
                middle.Y - Thick / 2,
                middle.Y + Thick / 2 + Math.Max(0, bow / 2),
                Light,
                Dark
            ),
            new Seam(folds, Fold, 5)
        );

        // The two ends of one fold; every other fold lies deeper.
        (SKPoint Upper, SKPoint Lower) Row(int i)
        {
            float way = i / (Folds * 2f);
            float back = 1 - way;
            var (x, y) = (
                back * back * from.X + 2 * back * way * pull.X + way * way * to.X,
                back * back * from.Y + 2 * back * way * pull.Y + way * way * to.Y
            );
            var along = new SKPoint(
                back * (pull.X - from.X) + way * (to.X - pull.X),
                back * (pull.Y - from.Y) + way * (to.Y - pull.Y)
            );
            float half = Thick * (i % 2 == 0 ? .36f : .5f) / Math.Max(1, along.Length);
            return (
                new(x + along.Y * half, y - along.X * half),
                new(x - along.Y * half, y + along.X * half)
            );
        }
    }

    private static float Sag(Hand left, Hand right) =>
        (left.Y + right.Y < 0 ? -1 : 1)
        * Bow
        * SKPoint.Distance(new(left.X, left.Y), new(right.X, right.Y));
}
