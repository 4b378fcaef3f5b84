using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>The end of a story week, and what it pays.</summary>
public partial class LevelController
{
    /// <summary>Since the song was begun that is played now.</summary>
    private bool isWeekPaid;

    /// <summary>The current song is the last one of its week.</summary>
    public bool IsClearWeek() =>
        !isBotPlay && IsStoryMode() && GetNextSong()?.week != GetCurrentSong()?.week;

    /// <summary>In coins, for the current week at the current difficulty.</summary>
    public int GetCoinBonusWhenClearWeek()
    {
        if (GameConfig.IS_COIN_SYSTEM_ENABLED == 0)
            return 0;
        int sum = Songs.OfWeek(currentWeek).Sum(GetBonus);
        return (int)(sum * GameConfig.REWARD_COIN_BOOST_RATIO);
    }

    /// <summary>The player leaves the week behind: pays what is still due, and lets the next week begin its own score.</summary>
    public void ClearWeek()
    {
        PayWeekBonus();
        weekScore = 0;
        weekScoreWeek = NoWeek;
    }

    /// <summary>Returns the coins: none when only the last song was sung again since the week was paid for.</summary>
    public int PayWeekBonus()
    {
        int coins = isWeekPaid ? 0 : GetCoinBonusWhenClearWeek();
        isWeekPaid = true;
        Balance.Add(CurrencyType.Coin, coins);
        return coins;
    }

    private int GetBonus(Song song) =>
        song.GetCoinBonus(gameDifficultMode) is not -1 and var own
            ? own
            : gameDifficultMode switch
            {
                GameDifficulty.easy => GameConfig.NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_EASY,
                GameDifficulty.hard => GameConfig.NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_HARD,
                GameDifficulty.hell => GameConfig.NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_HELL,
                _ => GameConfig.NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR,
            };
}
