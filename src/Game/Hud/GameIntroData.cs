namespace Lanternfall.Game.Hud;

/// <summary>A film that introduces the game.</summary>
public sealed class GameIntroData
{
    /// <summary>Names the film: what was shown once is known by it.</summary>
    public string url = "";

    /// <summary>In seconds.</summary>
    public float startTime;
    public float endTime;
}
