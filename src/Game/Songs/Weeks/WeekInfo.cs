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

/// <summary>Where a story week lies among the others.</summary>
public sealed class WeekRelationship
{
    public string weekId = "";

    /// <summary>In the order in which the road map draws them.</summary>
    public string[] nextWeeksId = [];
    public string[] previousWeeksId = [];

    /// <summary>Those that clearing the week opens.</summary>
    public string[] nextWeeksIdCanUnlock = [];
}
