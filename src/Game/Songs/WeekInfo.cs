using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Songs;

/// <summary>A story week as lists and road maps show it.</summary>
public sealed class WeekInfo
{
    /// <summary>Counted anew in every run: keep <see cref="weekId"/> instead.</summary>
    public int week;
    public string weekId = "";
    public string weekName = "";
    public string modId = "";
    public string modName = "";
    public Sprite? iconMyPlayer;
    public Sprite? iconOP;

    /// <summary>Its row in a list can show the weeks below it.</summary>
    public bool canExpand = true;
    public bool isExpand;

    /// <summary>Stands for a whole row of the story.</summary>
    public bool isMainWeek;
}
