namespace Lanternfall.Game.Profile;

/// <summary>A film that introduces the game.</summary>
public sealed class GameIntroData
{
    /// <summary>Names the film: what was shown once is known by it.</summary>
    public string url = "";

    /// <summary>The part of it that is shown, in seconds. An end of 0 is that of the film.</summary>
    public float startTime;

    /// <inheritdoc cref="startTime"/>
    public float endTime;
}
