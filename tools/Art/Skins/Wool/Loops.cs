/*
 * Draws the pictures of a touch in wool: loops that fly outwards on a hit, a ring of threads that
 * turns during a hold, and a button as the loose piece. Time drives the first two, which share one
 * list of tones.
 */
namespace Lanternfall.Art.Skins.Wool;

/// <summary>A note that is met comes undone: its thread springs away in loops.</summary>
public sealed class Loops : TouchSet
{
    private const int Count = 8;

    private static readonly Tone[] Wool =
    [
        new("#FFFFFF", "#FFEFD8", "#D9BFA6"),
        new("#FFD2DC", "#F2849B", "#A83A64"),
        new("#FFFFFF", "#FFEFD8", "#D9BFA6"),
        new("#D6EEFF", "#7DBDF2", "#2F69B0"),
    ];

    protected override Flight Flight => new(Count: 6, Speed: 2, Fall: 3.5f, Spin: 220);

    protected override void DrawHit(SKCanvas canvas, float time)
    {
        float left = 1 - time;
        // Fast at first, then slower: at time .5 this is .75, which puts the loops 95.5 out and
        // turns them by 30 degrees. Until then they keep their size, afterwards they shrink to
        // nothing at time 1.
        float way = 1 - left * left;
        using var loop = Shapes.Svg("M -16,26 C -6,10 -26,-22 0,-24 C 26,-22 6,10 16,26");
        for (int i = 0; i < Count; i++)
            canvas.At(
                0,
                0,
                1,
                () =>
                    canvas.At(
                        0,
                        -76 - 26 * way,
                        (i % 2 == 0 ? 1 : .72f) * MathF.Min(1, left * 2),
                        () => canvas.Thread(loop, Wool[i % Wool.Length], 10)
                    ),
                i * 360f / Count + 40 * way
            );
    }

    /// <summary>It is wound up again, round and round.</summary>
    protected override void DrawHold(SKCanvas canvas, float time)
    {
        for (int i = 0; i < 3; i++)
        {
            // An arc of 84 degrees in every 120 leaves gaps of 36. At time 1 each arc lies where
            // the next one began.
            using var round = Shapes.Build(path =>
                path.AddArc(new(-112, -112, 112, 112), i * 120 + 120 * time, 84)
            );
            // Begins at the second tone, as the first and the third are alike; i + 1 ends at 3,
            // the last index.
            canvas.Thread(round, Wool[i + 1], 13);
        }
    }

    /// <summary>A button.</summary>
    protected override void DrawPiece(SKCanvas canvas)
    {
        using var button = Shapes
            .Circle(0, 0, 22)
            .Without(Shapes.Circle(-7, -7, 4), Shapes.Circle(7, -7, 4))
            .Without(Shapes.Circle(-7, 7, 4), Shapes.Circle(7, 7, 4));
        canvas.Fill(button, SKColors.White);
    }
}
