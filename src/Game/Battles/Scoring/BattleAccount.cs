using Lanternfall.Game.Backend.Application;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Battles;

/// <summary>What battles have brought a player and cost him, as a server keeps it.</summary>
public class BattleAccount
{
    private const int ForWinning = 12;
    private const int ForLosing = -8;
    private const int BattlesPerLevel = 3;

    public int totalTrophy;

    /// <summary>The highest week that was bought.</summary>
    public int maxWeek;
    public int battles;

    /// <summary>The trophies for a battle that he left are gone already. The game may ask for them once more.</summary>
    public bool hasPaidForLeaving;

    public int Level => 1 + battles / BattlesPerLevel;

    public BattleResultResponse Win() => Book(ForWinning);

    public BattleResultResponse Draw() => Book(0);

    /// <summary>Whoever leaves pays more. He has hit nothing and has no health.</summary>
    public BattleResultResponse Lose(SongTrophy song)
    {
        bool hasLeft = song is { health: 0, accuracy: 0, recordingNotes: [] };
        var result = Book(hasLeft ? -GameConfig.Online.QUIT_GAME_CROWN_PENALTY : ForLosing);
        hasPaidForLeaving = hasLeft;
        return result;
    }

    /// <summary>The game asks for this after a battle that was left. It may have told of it before.</summary>
    public void Lower(int trophies)
    {
        if (!hasPaidForLeaving)
            totalTrophy = Math.Clamp(trophies, 0, totalTrophy);
        hasPaidForLeaving = false;
    }

    public int OpenWeek(int week) => maxWeek = Math.Max(maxWeek, week);

    private BattleResultResponse Book(int change)
    {
        int before = totalTrophy;
        totalTrophy = Math.Max(0, before + change);
        battles++;
        hasPaidForLeaving = false;
        return new BattleResultResponse
        {
            totalTrophy = totalTrophy,
            changedTrophy = totalTrophy - before,
            level = Level,
        };
    }
}
