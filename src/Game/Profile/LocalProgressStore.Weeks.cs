/*
 * Keeps the state of story weeks and pinned mods in the preferences, under keys made of the mode
 * and, where there is one, the id, beside two flags for one-time work on scores. The setters only
 * call SetInt, without the Save that the song setters add, so saving is left to a call made
 * elsewhere.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>Story weeks, pinned mods and what was done once for good.</summary>
public static partial class LocalProgressStore
{
    /// <summary>
    /// The text finds the stored flag again, not the constant's name: with another text the flag
    /// would read as 0 and finished work would look undone.
    /// </summary>
    private const string ScoresConverted = "IsConvertHighScoreOldToNew";
    private const string ScoresCleaned = "IsRePostStoryModeScoreToServer";

    public static bool IsWeekUnlocked(GameMode mode, string weekId) =>
        IsOn($"WeekUnlock-{weekId}-{mode}");

    public static void SetWeekUnlock(GameMode mode, string weekId, int value) =>
        Preferences.SetInt($"WeekUnlock-{weekId}-{mode}", value);

    public static bool IsWeekComplete(GameMode mode, string weekId) =>
        IsOn($"WeekComplete-{weekId}-{mode}");

    public static void SetWeekComplete(GameMode mode, string weekId, int value) =>
        Preferences.SetInt($"WeekComplete-{weekId}-{mode}", value);

    /// <summary>
    /// Handed out as the raw number and not through IsOn, so the caller can tell 1 from 2.
    /// </summary>
    public static int GetModPinStatus(GameMode mode, string modId) =>
        Preferences.GetInt($"ModPinStatus_{mode}_{modId}");

    public static void SetModPinStatus(GameMode mode, string modId, int value) =>
        Preferences.SetInt($"ModPinStatus_{mode}_{modId}", value);

    public static int GetModPinnedIndex(GameMode mode) =>
        Preferences.GetInt($"ModPinnedIndex_{mode}");

    public static void SetModPinnedIndex(GameMode mode, int index) =>
        Preferences.SetInt($"ModPinnedIndex_{mode}", index);

    /// <summary>Each week's best score was copied from its number to its id.</summary>
    public static bool IsConvertHighScoreOldToNew() => IsOn(ScoresConverted);

    public static void SetConvertHighScoreOldToNew(int value = 1) =>
        Preferences.SetInt(ScoresConverted, value);

    /// <summary>The first scene's clean-up of scores has run.</summary>
    public static bool IsRePostStoryModeScoreToServer() => IsOn(ScoresCleaned);

    public static void SetRePostStoryModeScoreToServer(int value = 1) =>
        Preferences.SetInt(ScoresCleaned, value);
}
