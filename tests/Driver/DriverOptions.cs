namespace Lanternfall.Driving;

/// <param name="Data">Where the player's things are kept; forgotten with the game when none is given.</param>
/// <param name="Out">Where pictures go.</param>
/// <param name="Seed">The same seed gives the same game.</param>
public sealed record DriverOptions(string? Data = null, string Out = ".", int Seed = 1)
{
    /// <summary>Of the window, in pixels. An upright one turns with the scenes.</summary>
    public int Width { get; init; } = 540;
    public int Height { get; init; } = 960;

    /// <summary>In seconds. Longer ones play faster, as on a slow machine.</summary>
    public double FrameTime { get; init; } = 1.0 / 60;

    /// <summary>The only game of its process: it takes no more memory than it does for a player.</summary>
    public bool IsAlone { get; init; }

    /// <summary>Somebody sees and hears it. Else pictures and sounds are only as large and as long as they are.</summary>
    public bool HasAudience { get; init; } = true;

    /// <summary>Played in a real window, as quickly as a player would see it.</summary>
    public bool IsLive { get; init; }
}
