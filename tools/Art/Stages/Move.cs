namespace Lanternfall.Art.Stages;

/// <summary>How something is away from its place at one moment.</summary>
/// <param name="Turn">In degrees, clockwise.</param>
/// <param name="Wide">Times its width.</param>
/// <param name="High">Times its height.</param>
/// <param name="Light">How much of it is seen, from 0 to 1.</param>
public sealed record Move(
    float Right = 0,
    float Up = 0,
    float Turn = 0,
    float Wide = 1,
    float High = 1,
    float Light = 1
);

/// <summary>Things that move with the music while their drawing stays the same: the game moves them itself.</summary>
public static class Moving
{
    /// <summary>The beats after which all movements begin again, if nothing else is said.</summary>
    public const int UsualLoop = 2;

    /// <summary>Draws something that hangs or stands at x, y. It is drawn around 0, 0.</summary>
    /// <param name="loop">The beats after which the movement begins again.</param>
    public static void Moves(
        this SKCanvas canvas,
        Beat beat,
        float x,
        float y,
        Func<Beat, Move> movement,
        Action draw,
        int loop = UsualLoop
    )
    {
        if (beat.Cutter != null)
            beat.Cutter.Cut(canvas, new(x, y), movement, draw, loop);
        else
            Draw(canvas, x, y, movement(beat), draw);
    }

    private static void Draw(SKCanvas canvas, float x, float y, Move move, Action draw)
    {
        if (move.Light <= 0)
            return;
        canvas.Save();
        canvas.Translate(x + move.Right, y - move.Up);
        canvas.RotateDegrees(move.Turn);
        canvas.Scale(move.Wide, move.High);
        if (move.Light < 1)
        {
            using var veil = Paints.Fill(SKColors.White.Opacity(move.Light));
            canvas.SaveLayer(veil);
            draw();
            canvas.Restore();
        }
        else
            draw();
        canvas.Restore();
    }
}
