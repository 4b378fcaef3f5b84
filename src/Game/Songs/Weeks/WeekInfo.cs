using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Frame;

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

    /// <summary>As players count: the first week has the number 0.</summary>
    public static string Tell(int week) => string.Format("Week {0}".Translated(), week + 1);

    /// <summary>Those of the songs that are shown.</summary>
    public static List<WeekInfo> Of(List<Song> songs) =>
        [
            .. songs
                .Where(song => song.week >= 0 && song.week <= GameConfig.MAX_WEEK_SHOW_IN_GAME)
                .GroupBy(song => song.week)
                .OrderBy(week => week.Key)
                .Select(week => Describe([.. week])),
        ];

    /// <summary>The tutorial does not speak for its week.</summary>
    private static WeekInfo Describe(List<Song> songs)
    {
        var song = songs is [{ id: Song.TutorialId }, var second, ..] ? second : songs[0];
        return new WeekInfo
        {
            week = song.week,
            weekId = song.weekId,
            weekName = song.singer,
            modId = song.ModOrWeekId,
            modName = song.modName.Length > 0 ? song.modName : song.singer,
            iconOP = song.opCharacterIcon,
        };
    }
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
