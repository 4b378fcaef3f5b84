/*
 * Conditions about how, when and in which mode a song was played, and one about an event of a
 * stage clip. Each is stateless apart from its settings: Evaluate matches the type of the context
 * first, then compares a value from it with those settings. A null context or one of another kind
 * fails the match and gives false. None of them reads achievementId or stores anything.
 */
using System.Globalization;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

public sealed class DifficultyModeFilter(GameDifficulty difficulty) : BaseAchievementFilter
{
    public GameDifficulty difficultMode = difficulty;

    /// <summary>
    /// Starts with the enum's zero value, so difficultMode has to be set afterwards if another
    /// difficulty is meant.
    /// </summary>
    public DifficultyModeFilter()
        : this(default) { }

    /// <summary>
    /// Each read makes a new filter, as with the three below, so an achievementId set on one does
    /// not reach another.
    /// </summary>
    [Promised]
    public static DifficultyModeFilter Easy => new(GameDifficulty.easy);

    [Promised]
    public static DifficultyModeFilter Normal => new(GameDifficulty.normal);

    [Promised]
    public static DifficultyModeFilter Hard => new(GameDifficulty.hard);

    [Promised]
    public static DifficultyModeFilter Hell => new(GameDifficulty.hell);

    public override string Description =>
        string.Format("Play in {0} mode".Translated(), difficultMode.ToString().Translated());

    public override bool Evaluate(IActivityContext? context) =>
        context is SongPlayContext { Record: var record } && record.difficulty == difficultMode;
}

/// <summary>The song was played in a certain mode, or in any other one.</summary>
public sealed class GameModeFilter : BaseAchievementFilter, IKeywordFilter
{
    public GameMode gameMode;
    /// <summary>
    /// False turns the condition round: any mode but gameMode then counts.
    /// </summary>
    public bool playedInMode = true;

    [Promised]
    public GameMode GameMode => gameMode;

    [Promised]
    public bool PlayedInMode => playedInMode;

    public override string Description =>
        string.Format(
            "Finish song in <color=#00FF00>{0}</color> mode".Translated(),
            GameModes.NameOf(gameMode)
        );

    /// <summary>
    /// The two equalities are read from left to right: first whether the modes match, then whether
    /// that answer equals playedInMode. With playedInMode false, a play in another mode gives false
    /// == false, which holds.
    /// </summary>
    public override bool Evaluate(IActivityContext? context) =>
        context is SongPlayContext { Record: var record }
        && record.gameMode == gameMode == playedInMode;

    public string ReplaceKeywords(string text) =>
        text.Replace(
            "~mode~",
            $"<color={ConditionColors.MetColor}>{GameModes.NameOf(gameMode)}</color>"
        );
}

/// <summary>The song ended on a certain day of the week, between certain hours.</summary>
[Promised]
public sealed class PlayAtDayOfWeekFilter : BaseAchievementFilter
{
    public DayOfWeek dayOfWeek;
    public float fromHour;

    /// <summary>All of this hour counts.</summary>
    public float toHour;

    public override string Description =>
        string.Format(
            CultureInfo.InvariantCulture,
            "Playing from {0} to {1} on {2}".Translated(),
            fromHour,
            toHour,
            CultureInfo.GetCultureInfo(Language.Code).DateTimeFormat.GetDayName(dayOfWeek)
        );

    /// <summary>
    /// Hour is a whole number from 0 to 23, and both ends count. From 18 to 20 accepts 18:00 up to
    /// 20:59 and refuses 21:00. The window lies within one day, so fromHour must not be greater
    /// than toHour.
    /// </summary>
    public override bool Evaluate(IActivityContext? context) =>
        context is SongPlayContext { Record.date: var date }
        && date.DayOfWeek == dayOfWeek
        && fromHour <= date.Hour
        && date.Hour <= toHour;
}

/// <summary>No other lanes than so many were pressed in the whole song.</summary>
[Promised]
public sealed class LimitLaneFilter : BaseAchievementFilter
{
    public int limitLane;

    public override string Description =>
        string.Format("Only press on {0} lanes".Translated(), limitLane);

    /// <summary>
    /// The count must match exactly: with a limit of 3, a song played on 2 lanes does not hold
    /// either.
    /// </summary>
    public override bool Evaluate(IActivityContext? context) =>
        context is SongPlayContext { Record: var record }
        && record.GetPressedLaneCount() == limitLane;
}

/// <summary>A clip of a stage came to a certain moment.</summary>
[Promised]
public sealed class ActionEventFilter : BaseAchievementFilter
{
    public string eventId = "";

    public override string Description => "Hit".Translated() + " " + eventId;

    public override bool Evaluate(IActivityContext? context) =>
        context is ActionEventContext { Event: var action } && action.EventId == eventId;
}
