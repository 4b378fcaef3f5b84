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

    /// <summary>In all ways to play but the food run, which sings whatever comes.</summary>
    public static void ForgetHighScores(string scoreKey)
    {
        foreach (var mode in Enum.GetValues<GameMode>().Where(mode => mode != GameMode.Food))
        {
            Preferences.Delete(HighScoreKey(mode, scoreKey));
            Preferences.Delete("post_" + HighScoreKey(mode, scoreKey));
            Preferences.Delete("high_score_" + MakeLegacyScoreKey(mode, scoreKey));
        }
    }

    /// <summary>The mark of the charts on which the best scores of a song were sung.</summary>
    public static string GetScoredChart(string songId) =>
        Preferences.GetText("ScoredChart_" + songId);

    public static void SetScoredChart(string songId, string mark) =>
        Preferences.SetText("ScoredChart_" + songId, mark);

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
