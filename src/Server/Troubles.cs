using Lanternfall.Serving.Routes;

namespace Lanternfall.Serving;

/// <summary>What can become of an answer.</summary>
public enum Trouble
{
    /// <summary>The server says that it has failed, and explains why.</summary>
    Failure,

    /// <summary>The line breaks without a word.</summary>
    Silence,

    /// <summary>The line breaks in the middle of the answer.</summary>
    Cut,

    /// <summary>Something else comes in the answer's place.</summary>
    Nonsense,

    /// <summary>All is well, says the answer, and has nothing in it.</summary>
    Nothing,
}

/// <summary>Lets requests go wrong, to see what the game makes of it.</summary>
public sealed class Troubles
{
    private const int Nobody = int.MaxValue;
    private const string Words = "<html><body>Please log in to the harbour's network</body></html>";

    private readonly Liar liar = new();
    private Trouble kind;
    private int count;
    private int victim = Nobody;
    private bool isLasting;
    private CancellationTokenSource hangingUp = new();

    /// <summary>
    /// How many requests have come since the last call of the others. Lines that stay open and pings do not count.
    /// </summary>
    public int Count => count;

    /// <summary>Something has been told to go wrong, be it over or not.</summary>
    public bool HaveBegun { get; private set; }

    /// <summary>Answers come in small pieces with long waits between them.</summary>
    public bool IsSlow { get; set; }

    /// <summary>Answers are not true.</summary>
    public bool IsLying { get; set; }

    /// <summary>What those waits go by.</summary>
    public TimeProvider Time { get; set; } = TimeProvider.System;

    /// <summary>Nothing works any more.</summary>
    public void Begin(Trouble what) => Set(what, 1, lasts: true);

    /// <summary>One request goes wrong.</summary>
    /// <param name="number">Counted from now on; the next one is the first.</param>
    public void Begin(Trouble what, int number) => Set(what, number, lasts: false);

    public void End()
    {
        Set(kind, Nobody, lasts: false);
        IsSlow = IsLying = false;
    }

    internal async Task Meet(HttpContext context, RequestDelegate next)
    {
        if (context.WebSockets.IsWebSocketRequest)
        {
            await KeepOpen(context, next);
            return;
        }
        if (context.Request.Path == TimeRoutes.Ping && !isLasting)
        {
            await next(context);
            return;
        }
        int number = Interlocked.Increment(ref count);
        bool isHit = isLasting ? number >= victim : number == victim;
        if (isHit && kind == Trouble.Failure)
            context.Response.StatusCode = StatusCodes.Status500InternalServerError;
        if (isHit && kind is Trouble.Failure or Trouble.Nonsense)
            await context.Response.WriteAsync(Words);
        else if (isHit && kind == Trouble.Nothing)
            return;
        else if (isHit && kind == Trouble.Silence)
            context.Abort();
        // What players gave it to keep, nobody else could know.
        else if (IsLying && !context.Request.Path.StartsWithSegments("/clientData"))
            await liar.Answer(context, next);
        else
        {
            if (isHit || IsSlow)
                context.Response.Body = new TroubledStream(context, Time, isCut: isHit);
            await next(context);
        }
    }

    /// <summary>A line breaks only when nothing works any more.</summary>
    private async Task KeepOpen(HttpContext context, RequestDelegate next)
    {
        if (isLasting)
        {
            context.Abort();
            return;
        }
        using var end = CancellationTokenSource.CreateLinkedTokenSource(
            context.RequestAborted,
            hangingUp.Token
        );
        context.RequestAborted = end.Token;
        await next(context);
    }

    private void Set(Trouble what, int number, bool lasts)
    {
        (kind, victim, isLasting) = (what, number, lasts);
        HaveBegun |= number != Nobody;
        count = 0;
        if (!lasts)
            return;
        hangingUp.Cancel();
        hangingUp = new CancellationTokenSource();
    }
}
