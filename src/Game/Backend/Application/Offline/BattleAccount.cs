using System.Globalization;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

/// <summary>What battles have brought a player and cost him, as a server keeps it. It also counts his adverts for coins.</summary>
public class BattleAccount
{
    private const int ForWinning = 12;
    private const int ForLosing = -8;
    private const int BattlesPerLevel = 3;
    private const int CoinAdsADay = 5;
    private const int MostVictories = 20;

    public int totalTrophy;

    /// <summary>The highest week that was bought.</summary>
    public int maxWeek;
    public int battles;

    /// <summary>The ids of those that were won last. The game tells of one again when it has heard no answer.</summary>
    public List<string> victories = [];

    /// <summary>The trophies for a battle that he left are gone already. The game may ask for them once more.</summary>
    public bool hasPaidForLeaving;

    /// <summary>How many adverts have paid coins on <see cref="coinAdsDay"/>.</summary>
    public int coinAds;
    public string coinAdsDay = "";

    public int Level => 1 + battles / BattlesPerLevel;

    /// <param name="gameId">The same battle is won once. Empty for a game that names none.</param>
    public BattleResultResponse Win(string gameId = "")
    {
        if (victories.Contains(gameId))
            return Tell(ForWinning);
        if (gameId.Length > 0)
            victories = [.. victories.TakeLast(MostVictories - 1), gameId];
        return Book(ForWinning);
    }

    public BattleResultResponse Draw() => Book(0);

    /// <summary>Whoever leaves pays more. He has hit nothing and has no health.</summary>
    public BattleResultResponse Lose(SongTrophy song)
    {
        bool hasLeft = song is { health: 0, accuracy: 0, recordingNotes: [] };
        var result = Book(hasLeft ? -GameConfig.Online.QUIT_GAME_CROWN_PENALTY : ForLosing);
        hasPaidForLeaving = hasLeft;
        return result;
    }

    /// <summary>
    /// The game asks for this after a battle that was left. It may have told of it before, and it may not know how many there
    /// were: no more than one battle costs is ever taken.
    /// </summary>
    public void Lower(int trophies)
    {
        int least = Math.Max(0, totalTrophy - GameConfig.Online.QUIT_GAME_CROWN_PENALTY);
        if (!hasPaidForLeaving)
            totalTrophy = Math.Clamp(trophies, least, totalTrophy);
        hasPaidForLeaving = false;
    }

    public int OpenWeek(int week) => maxWeek = Math.Max(maxWeek, week);

    /// <summary>The player as he sees himself.</summary>
    public Player ToPlayer(string playerId, PlayerCard card, DateTime now) =>
        new()
        {
            playerId = playerId,
            name = card.name,
            avatarId = card.avatarId,
            avatarIdText = card.avatarIdText,
            favoriteCharacter = card.favoriteCharacter,
            level = Level,
            totalTrophy = totalTrophy,
            availableCoinAds = CoinAdsLeft(now),
            playerTrophy = ToTrophy(playerId),
        };

    public PlayerTrophy ToTrophy(string playerId) =>
        new()
        {
            playerId = playerId,
            totalTrophy = totalTrophy,
            maxWeek = maxWeek,
        };

    public int CoinAdsLeft(DateTime now) => CoinAdsADay - (coinAdsDay == DayOf(now) ? coinAds : 0);

    /// <summary>The coins themselves are on the player's device.</summary>
    public OnWatchedCoinAdsResponse WatchCoinAd(DateTime now)
    {
        int left = CoinAdsLeft(now) - 1;
        if (left < 0)
            return new() { availableCoinAds = left, message = "No adverts are left today" };
        (coinAds, coinAdsDay) = (CoinAdsADay - left, DayOf(now));
        return new() { availableCoinAds = left, coinBonus = GameConfig.Online.COIN_ADS_BONUS };
    }

    private static string DayOf(DateTime now) =>
        now.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    private BattleResultResponse Book(int change)
    {
        int before = totalTrophy;
        totalTrophy = Math.Max(0, before + change);
        battles++;
        hasPaidForLeaving = false;
        return Tell(totalTrophy - before);
    }

    private BattleResultResponse Tell(int change) =>
        new()
        {
            totalTrophy = totalTrophy,
            changedTrophy = change,
            level = Level,
        };
}
