using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>The movement of a piece as curves of the game's animator. A second of a clip is a beat.</summary>
/// <param name="path">The place of the piece's object below the animated one.</param>
public sealed class Curves(string path, Piece piece)
{
    private const int StepsToABeat = 16;

    /// <summary>In units, in degrees, and in shares of the size and of the light.</summary>
    private const float WayTolerance = .003f,
        TurnTolerance = .12f,
        ShareTolerance = .006f;

    /// <summary>The beats after which it begins again.</summary>
    public int Loop => piece.Loop;

    /// <param name="beats">The clip's length, a multiple of the loop.</param>
    public IEnumerable<object> For(int beats)
    {
        var moves = Enumerable
            .Range(0, beats * StepsToABeat + 1)
            .Select(step => piece.Movement!(new Beat(step / (float)StepsToABeat)))
            .ToArray();
        var places = moves.Select(Place).ToArray();
        (string, float, float, IEnumerable<float>)[] tracks =
        [
            ("position.x", places[0].X, WayTolerance, places.Select(place => place.X)),
            ("position.y", places[0].Y, WayTolerance, places.Select(place => place.Y)),
            ("rotation", 0, TurnTolerance, moves.Select(move => -Side * move.Turn)),
            ("scale.x", 1, ShareTolerance, moves.Select(move => move.Wide)),
            ("scale.y", 1, ShareTolerance, moves.Select(move => move.High)),
            ("color.a", 1, ShareTolerance, moves.Select(move => move.Light)),
        ];
        foreach (var (property, rest, tolerance, values) in tracks)
            if (values.Any(value => MathF.Abs(value - rest) >= tolerance))
                yield return Curve(property, tolerance, [.. values]);
    }

    /// <summary>-1 for a piece that is drawn mirrored.</summary>
    private float Side =>
        MathF.Sign(
            piece.Matrix.ScaleX * piece.Matrix.ScaleY - piece.Matrix.SkewX * piece.Matrix.SkewY
        );

    private SKPoint Place(Move move) =>
        View.ToWorld(piece.Place!.Value + piece.Matrix.MapVector(move.Right, -move.Up));

    private object Curve(string property, float tolerance, float[] values)
    {
        var keys = new SortedSet<int> { 0, values.Length - 1 };
        Follow(values, 0, values.Length - 1, tolerance, keys);
        return new
        {
            path,
            property,
            keys = keys.Select(key =>
                new[]
                {
                    Math.Round(key / (double)StepsToABeat, 4),
                    Math.Round(values[key], 4) + 0.0,
                }
            ),
        };
    }

    /// <summary>Adds keys until straight lines between them are near enough everywhere.</summary>
    private static void Follow(
        float[] values,
        int from,
        int to,
        float tolerance,
        SortedSet<int> keys
    )
    {
        int worst = from;
        float most = tolerance;
        for (int i = from + 1; i < to; i++)
        {
            float straight = values[from] + (values[to] - values[from]) * (i - from) / (to - from);
            float off = MathF.Abs(values[i] - straight);
            if (off <= most)
                continue;
            (worst, most) = (i, off);
        }
        if (worst == from)
            return;
        keys.Add(worst);
        Follow(values, from, worst, tolerance, keys);
        Follow(values, worst, to, tolerance, keys);
    }
}
