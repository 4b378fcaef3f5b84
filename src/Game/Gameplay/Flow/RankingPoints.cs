/*
 * Works out the ranking points of a finished song, enters them in the player's lists and posts
 * them. The public Earn gives 0 unless the song was won, a level and its song are present and
 * CanEarn agrees. The private Earn then takes the song's maximum from GetMaxPP and lets Counted
 * turn it into points by the accuracy of the play. Counted can come from an earlier scene through
 * GoOn, which has to run before Earn to have an effect on the points.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What a song brings the player among the best singers.</summary>
internal sealed class RankingPoints(GameController game)
{
    /// <summary>What every song has to begin with.</summary>
    private const int BasePoints = 3;

    /// <summary>What the points depend on.</summary>
    public PPRankingService Counted { get; private set; } = new();

    /// <summary>With what was counted in another scene.</summary>
    public void GoOn(RankingPoints before) => Counted = before.Counted;

    public int Earn(SongResult result) =>
        result == SongResult.WIN
        && LevelController.ins is { } level
        && level.Play.Song is { } song
        && CanEarn(level, song)
            ? Earn(level, song)
            : 0;

    /// <summary>How fast the song is at its hardest, by the usual speed, cut to one decimal.</summary>
    public float FindSpeed()
    {
        // Speed relative to the default one, in tenths: 1.37 times the default gives 13.7, is cut
        // to 13 and comes out as 1.3. The hell multiple is used whatever difficulty is played, and
        // a missing song counts as 1.
        const float usual = 10;
        float own =
            game.Travel.SpeedOfChart
            * (PresentPlay.ins?.Song?.GetSpeedMultiple(GameDifficulty.hell) ?? 1)
            * GameConfig.BOOST_SPEED_UP_RATE;
        float speed = Math.Max(own, GameConfig.DEFAULT_BOX_SPEED * GameConfig.HELL_MODE_MIN_SPEED);
        return (int)(speed / GameConfig.DEFAULT_BOX_SPEED * usual) / usual;
    }

    private bool CanEarn(LevelController level, Song song)
    {
        // An event play gets past the checks for enabled ranking, ranked mode and the tutorial.
        // The conditions in the return below bind both kinds, so an event song that is only
        // practised still earns nothing.
        bool isRanked =
            level.Play.IsEvent
            || (
                PPRankingService.IsEnabled
                && PPRankingService.IsRankedGameMode(level.Play.Mode)
                && song.id != Song.TutorialId
            );
        return isRanked
            && !level.Play.Start.PlaysItself
            && !level.Play.IsPractice
            && !game.StageChoice.IsCustomPlay
            && LocalStoreHub.Instance.GetPlayerDataStorage().HasPlayerName()
            && game.Score.TopPercent <= GameConfig.TOP_PERCENT_PLAYER_CAN_SUBMIT_PP;
    }

    private int Earn(LevelController level, Song song)
    {
        int most = GetMaxPP(song, level.Play.Difficulty);
        int points = Counted.CalculatePP(game.Score.Tally.Accuracy, most);
        // Other events count in their own way.
        if (level.Play.IsEvent && !level.eventService.IsCurrentPPRankingEvent(level.Play.EventId))
            return points;
        var table = level.Play.EventId != "" ? level.Play.EventId : GameConfig.PP_RANKING_TABLE_KEY;
        // The song is posted only if this update returns true. The list of all songs is updated
        // either way, and the caller gets the points even when nothing was posted.
        if (PPRankingService.UpdatePlayerPPList(table, song.id, points))
            PostPoints(table, song.id, points, most, level.Play.Difficulty);
        PPRankingService.UpdateAllSongPP(table, song.id, points);
        return points;
    }

    private int GetMaxPP(Song song, GameDifficulty difficulty)
    {
        int most = song.maxPP;
        // A maximum of 0 means that the song sets none, so it is calculated; a missing player or
        // chart counts as 0 there.
        if (most == 0)
            most = PPRankingService.CalculateMaxPP(
                game.musicController?.musicPlayer?.GetLength() ?? 0,
                FindSpeed(),
                BasePoints,
                game.musicController?.levelData?.CalculateAvarageTimeBetweenTwoNote() ?? 0,
                song.specialMaxPPBonus
            );
        // Difficulty comes in only here, for set and calculated maximums alike. A ratio of 0.75 on
        // 50 gives 37.5, which is floored to 37.
        return (int)MathF.Floor(PPRankingService.GetMaxPPRatio(difficulty) * most);
    }

    /// <summary>The song first, and then what all songs of the player come to.</summary>
    private void PostPoints(string table, string song, int points, int most, GameDifficulty level)
    {
        ApplicationClient.Instance.LeaderboardClient.PostPlayerPP(
            new(table, song, points, most, (int)level, game.GetSpeedRate()),
            _ => PPRankingService.PostTotal(table),
            null
        );
    }
}
