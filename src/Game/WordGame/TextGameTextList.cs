namespace Lanternfall.Game.WordGame;

/// <summary>Words that take about as long to find.</summary>
public sealed class TextGameTextList
{
    /// <summary>Seconds for each of them. Where there is less time, none of them comes.</summary>
    public float time;

    /// <summary>How often they are chosen, compared with the other lists.</summary>
    public float percent;
    public string[] listText = [];
}
