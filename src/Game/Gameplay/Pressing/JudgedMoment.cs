using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Judges what the player did at the moment when he did it, which is before the frame that sees it: until that is done, the
/// notes are back where they were then.
/// </summary>
internal sealed class JudgedMoment(GameController game)
{
    private long frame;
    private float place;

    /// <summary>Where the song went on after it last stood still. Nothing was played before.</summary>
    private float start;

    /// <summary>How far the song came in the running frame: less than the frame lasted where its sound had a gap.</summary>
    private float step;

    /// <summary>How far back it is, in seconds of the song; 0 for whatever belongs to the running frame.</summary>
    public float Back { get; private set; }

    /// <summary>To be called in every frame in which the song goes on.</summary>
    /// <param name="now">The place in the song.</param>
    public void GoOn(float now)
    {
        if (now < place)
            start = now;
        else if (frame != game.Clock.FrameCount - 1)
            start = Math.Max(place, now - game.Clock.FrameTime);
        step = Math.Clamp(now - Math.Max(place, start), 0, game.Clock.FrameTime);
        (frame, place) = (game.Clock.FrameCount, now);
    }

    /// <summary>Lasts until the result is disposed.</summary>
    /// <param name="time">On the clock's real time.</param>
    public Stay At(double time)
    {
        bool isRunning = frame == game.Clock.FrameCount;
        return Visit(isRunning ? (float)game.Clock.ProgressSince(time, step) : 0);
    }

    /// <summary>The moment when a note was at its line.</summary>
    /// <inheritdoc cref="At"/>
    public Stay AtLine(BoxBase note)
    {
        return Visit(Back + note.PastLine / game.Travel.Speed);
    }

    private Stay Visit(float ago)
    {
        var stay = new Stay(this, Back);
        GoBack(Math.Clamp(ago, 0, place - start));
        return stay;
    }

    private void GoBack(float seconds)
    {
        if (seconds == Back)
            return;
        Back = seconds;
        game.NoteClock.Read();
        game.Travel.Carry();
    }

    internal readonly struct Stay(JudgedMoment moment, float before) : IDisposable
    {
        public void Dispose() => moment.GoBack(before);
    }
}
