/*
 * Defines goals that differ in the activities they listen to and in when they are shown. Each
 * class overrides Concerns to pick its kind of activity: finished songs and action events,
 * finished songs alone, or lost songs. The static properties offer goals for unlocking modes, all
 * built by ForMode from their texts and one story week filter.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>Reached by winning a song, or by what happens on its stage.</summary>
public sealed class GeneralAchievement : BaseAchievement
{
    /// <summary>Of all goals that open a way to play.</summary>
    internal const string ModeIcon = "achievements/unlock_mode_icon";

    public bool show = true;

    /// <summary>
    /// Each read builds a new goal, so a change to one object does not show in the next read. The
    /// id is the property's own name: renaming the property changes the id.
    /// </summary>
    public static GeneralAchievement TwoBrawlerModeAchievement =>
        ForMode(
            nameof(TwoBrawlerModeAchievement),
            "Two Brawler mode is unlocked",
            "You unlock Two Brawler mode! Let's enjoy!",
            StoryModeWeekFilter.UnlockTwoBrawlerFilter
        );

    public static GeneralAchievement ShottingModeAchievement =>
        ForMode(
            nameof(ShottingModeAchievement),
            "Shooting mode is unlocked",
            "You unlock Shooting mode! Let's enjoy!",
            StoryModeWeekFilter.UnlockShottingModeFilter
        );

    public static GeneralAchievement TilesHopModeAchievement =>
        ForMode(
            nameof(TilesHopModeAchievement),
            "Hop Runner mode is unlocked",
            "You unlock Hop Runner mode! Let's enjoy!",
            StoryModeWeekFilter.UnlockTilesHopModeFilter
        );

    /// <summary>
    /// Inside this class the bare name means this property, not the class of the same name in this
    /// namespace.
    /// </summary>
    public static GeneralAchievement ChallengeAchievement =>
        ForMode(
            nameof(ChallengeAchievement),
            "Challenge mode is unlocked",
            "You unlock Challenge mode! Let's enjoy!",
            StoryModeWeekFilter.UnlockChallengeModeFilter
        );

    public static GeneralAchievement NodeUpModeAchievement =>
        ForMode(
            nameof(NodeUpModeAchievement),
            "Note Up mode is unlocked",
            "You unlock Note Up mode! Let's enjoy!",
            StoryModeWeekFilter.UnlockNoteUpModeFilter
        );

    public override bool Show => show;

    /// <summary>
    /// Finishing the tutorial song does not count, while an action event passes without a look at
    /// any song.
    /// </summary>
    protected override bool Concerns(IGameActivity activity) =>
        activity is ActionEventActivity
        || activity is FinishedSongActivity { Record.songId: not Song.TutorialId };

    /// <summary>
    /// Show stays false until the show field is set, and the week is the only filter.
    /// </summary>
    private static GeneralAchievement ForMode(
        string id,
        string title,
        string content,
        StoryModeWeekFilter week
    ) =>
        new()
        {
            id = id,
            title = title,
            content = content,
            show = false,
            icon = World.Current.Resources.Load<Sprite>(ModeIcon),
            filters = [week],
        };
}

/// <summary>Nobody hears of it before he has reached it.</summary>
[Promised]
public sealed class HiddenAchievement : BaseAchievement
{
    public override bool Show => Collected;

    /// <summary>
    /// Action events do not count here, unlike in GeneralAchievement.
    /// </summary>
    protected override bool Concerns(IGameActivity activity) =>
        activity is FinishedSongActivity { Record.songId: not Song.TutorialId };
}

/// <summary>Reached by losing.</summary>
[Promised]
public sealed class LostGameAchievement : BaseAchievement
{
    public bool show = true;

    public override bool Show => show;

    /// <summary>
    /// No song is left out here, not even the tutorial.
    /// </summary>
    protected override bool Concerns(IGameActivity activity) => activity is LostSongActivity;
}
