using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>
/// Best scores and ratings. A score key is the event's id (empty outside events) followed by a song's id, by "mode-story"
/// or by "week-" with a week's id.
/// </summary>
public static partial class LocalProgressStore
{
    public static int GetHighScore(GameMode mode, string scoreKey) =>
        Larger(HighScoreKey(mode, scoreKey), "high_score_" + MakeLegacyScoreKey(mode, scoreKey));

    /// <summary>Whether the score is a new best one, and so was written.</summary>
    public static bool SetHighScoreIfHigher(GameMode mode, string scoreKey, int score)
    {
        if (GetHighScore(mode, scoreKey) >= score)
            return false;
        SetAndSave(HighScoreKey(mode, scoreKey), score);
        return true;
    }

    public static bool IsHighScorePosted(GameMode mode, string scoreKey, int score) =>
        Preferences.GetInt("post_" + HighScoreKey(mode, scoreKey)) >= score;

    public static void SetPostedHighScore(GameMode mode, string scoreKey, int score) =>
        Preferences.SetInt("post_" + HighScoreKey(mode, scoreKey), score);

    /// <summary>Higher is better; 0 when there is none.</summary>
    public static int GetRating(string songId, GameDifficulty difficulty, GameMode mode) =>
        Preferences.GetInt(RatingKey(songId, difficulty, mode));

    /// <summary>Whether it was written: when it is better than the stored one, or when that one is 0.</summary>
    public static bool SetRatingIfHigher(
        string songId,
        GameDifficulty difficulty,
        int rating,
        GameMode mode
    )
    {
        int best = GetRating(songId, difficulty, mode);
        if (best != 0 && best >= rating)
            return false;
        SetAndSave(RatingKey(songId, difficulty, mode), rating);
        return true;
    }

    private static string HighScoreKey(GameMode mode, string scoreKey) =>
        $"high_score_{mode}_{scoreKey}";

    private static string RatingKey(string songId, GameDifficulty difficulty, GameMode mode) =>
        $"Rating_{mode}_{songId}_{difficulty}";
}
