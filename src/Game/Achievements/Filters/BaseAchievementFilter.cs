using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>One condition of an achievement.</summary>
public interface IAchievementFilter
{
    AchievementProgress Progress { get; }

    /// <summary>Whether the condition holds. What it cannot judge does not.</summary>
    bool Evaluate(IActivityContext? context);
}

/// <summary>A condition that can be watched while a song plays.</summary>
public interface IPlayRecordFilter
{
    /// <summary>Whether it can no longer come true.</summary>
    bool IsBroken(GamePlayRecord record);

    /// <summary>How it stands, in colour.</summary>
    string LiveText(GamePlayRecord record);

    /// <summary>How it ended, in colour.</summary>
    string ResultText(SongPlayContext? context);
}

/// <summary>Knows words that texts may hold between waves, such as "~songName~".</summary>
public interface IKeywordFilter
{
    string ReplaceKeywords(string text);
}

/// <summary>Knows whose song or week it is about.</summary>
public interface IIconFilter
{
    Sprite? Icon { get; }
}

public abstract class BaseAchievementFilter : Asset, IAchievementFilter
{
    /// <summary>Whose condition it is: the achievement says so before it asks anything.</summary>
    public string achievementId = "";

    public virtual AchievementProgress Progress => AchievementProgress.None;

    /// <summary>In the player's language.</summary>
    public abstract string Description { get; }

    public virtual bool IsAvatarAchievementFilter => this is IIconFilter;

    public abstract bool Evaluate(IActivityContext? context);
}
