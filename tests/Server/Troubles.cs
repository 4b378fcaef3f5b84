namespace Lanternfall.Serving;

/// <summary>What can become of an answer.</summary>
public enum Trouble
{
    /// <summary>The server says that it has failed.</summary>
    Failure,

    /// <summary>The line breaks without a word.</summary>
    Silence,

    /// <summary>The line breaks in the middle of the answer.</summary>
    Cut,

    /// <summary>Something else comes in the answer's place.</summary>
    Nonsense,
}

/// <summary>Lets requests go wrong, to see what the game makes of it.</summary>
public sealed class Troubles
{
    private const string Words = "<html><body>Please log in to the harbour's network</body></html>";

    private int count;

    /// <summary>How many requests have come.</summary>
    public int Count => count;

    /// <summary>The one that goes wrong, counted from 0; none below 0.</summary>
    public int Victim { get; set; } = -1;

    /// <summary>So do all that follow it.</summary>
    public bool IsLasting { get; set; }

    public Trouble Kind { get; set; }

    /// <summary>Counts anew.</summary>
    public void Restart() => count = 0;

    internal async Task Meet(HttpContext context, RequestDelegate next)
    {
        int number = Interlocked.Increment(ref count) - 1;
        bool isHit = Victim >= 0 && (IsLasting ? number >= Victim : number == Victim);
        if (!isHit)
            await next(context);
        else if (Kind == Trouble.Failure)
            context.Response.StatusCode = StatusCodes.Status500InternalServerError;
        else if (Kind == Trouble.Nonsense)
            await context.Response.WriteAsync(Words);
        else
            await BreakOff(context);
    }

    private async Task BreakOff(HttpContext context)
    {
        if (Kind == Trouble.Cut)
        {
            context.Response.ContentLength = 2 * Words.Length;
            await context.Response.WriteAsync(Words);
            await context.Response.Body.FlushAsync();
        }
        context.Abort();
    }
}
