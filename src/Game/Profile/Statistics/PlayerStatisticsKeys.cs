/*
 * Gathers a player's points, best song and favourites from one of two sources. The constructor
 * goes once through the rows of a board; OfDevice starts from an empty board and fills in what the
 * local stores know. Fields that neither source sets keep their starting values, and
 * PlayerStatisticsUI shows those as unknown or leaves the usual singers standing.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>What a player's board tells of him.</summary>
public sealed class PlayerStatisticsKeys
{
    public const string Unknown = "???";

    private static readonly GameMode[] UsualModes = [GameMode.FreePlay, GameMode.FreePlayNoteUp];

    public int totalPP;
    public string maxPPSongName = Unknown;
    /// <summary>
    /// Below zero, so that even a row with a score of 0 beats it and brings its name along.
    /// </summary>
    public int maxPP = -1;

    /// <summary>Of the song with the most points, where nobody gives performance points for songs.</summary>
    public int bestScore;
    public int favoriteSongCount = -1;
    public int favoriteBFCount = -1;
    public int favoriteGFCount = -1;
    public string favoriteSongName = Unknown;
    public string favoriteBFId = "";
    public string favoriteGFId = "";

    /// <summary>Of several rows of a kind the highest counts; of totals, the last.</summary>
    public PlayerStatisticsKeys(IEnumerable<PlayerInfoRowData> board)
    {
        foreach (var row in board)
        {
            // What it is about may have a "_" of its own.
            var about = row.playerId.Split('_', 2) is [_, var rest] ? rest : "";
            switch (row.ReceivedType)
            {
                // Strictly greater, so of equal rows the first stays: scores 5, 9, 9 keep the
                // second row. A row that fails its condition matches no later case and is passed
                // over.
                case PlayerInfoType.MaxPPOfSong when row.score > maxPP:
                    (maxPP, maxPPSongName) = (row.score, NameOf(about));
                    break;
                case PlayerInfoType.FavoriteSong when row.score > favoriteSongCount:
                    (favoriteSongCount, favoriteSongName) = (row.score, NameOf(about));
                    break;
                case PlayerInfoType.FavoriteCharacterBF when row.score > favoriteBFCount:
                    (favoriteBFCount, favoriteBFId) = (row.score, about);
                    break;
                case PlayerInfoType.FavoriteCharacterGF when row.score > favoriteGFCount:
                    (favoriteGFCount, favoriteGFId) = (row.score, about);
                    break;
                case PlayerInfoType.TotalPP:
                    totalPP = row.score;
                    break;
            }
        }
    }

    /// <summary>What this device knows of its player, without any server.</summary>
    public static PlayerStatisticsKeys OfDevice()
    {
        var table = GameConfig.PP_RANKING_TABLE_KEY;
        var choices = LocalStoreHub.Instance.GetPlayerDataStorage();
        var known = new PlayerStatisticsKeys([])
        {
            totalPP = PPRankingService.GetTotalPP(table),
            favoriteBFId = choices.GetInUseBoyfriend(),
            favoriteGFId = choices.GetInUseGirlfriend(),
        };
        // Performance points come first and the score is only the substitute. Both share
        // maxPPSongName; with a score, maxPP stays at -1, which tells PlayerStatisticsUI which
        // number belongs to the name.
        if (PPRankingService.GetBestSongPP(table) is { } best)
            (known.maxPP, known.maxPPSongName) = (best.pp, NameOf(best.songId));
        else if (FindBestScore() is { Score: > 0 } song)
            (known.bestScore, known.maxPPSongName) = (song.Score, song.Name);
        // Only the name is filled in; favoriteSongCount stays at -1 here.
        if (PlayerInfoController.GetSongPlayMost() is { } favorite)
            known.favoriteSongName = NameOf(favorite.songId);
        return known;
    }

    /// <summary>
    /// Each song counts with the better of its two modes: 1200 and 1500 give 1500. Without a
    /// catalogue or songs, DefaultIfEmpty supplies a pair with score 0, since MaxBy would throw on
    /// an empty sequence of such pairs; the caller's check for a score above 0 then turns it away.
    /// </summary>
    private static (string Name, int Score) FindBestScore() =>
        (LevelController.ins?.Catalogue.Main?.listSong ?? [])
            .Select(song =>
                (song.songName, UsualModes.Max(m => LocalProgressStore.GetHighScore(m, song.id)))
            )
            .DefaultIfEmpty()
            .MaxBy(best => best.Item2);

    /// <summary>
    /// The id itself stands in when there is no level controller, the song is not found or its name
    /// is empty.
    /// </summary>
    private static string NameOf(string songId) =>
        LevelController.ins?.Songs.FindAnywhere(songId)?.songName is { Length: > 0 } name
            ? name
            : songId;
}
