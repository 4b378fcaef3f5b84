using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>What the end of a story week pays.</summary>
public sealed class WeekBonus(LevelController level)
{
    /// <summary>Since the song was begun that is played now.</summary>
    private bool isPaid;

    /// <summary>For the present week, as hard as it is played.</summary>
    public int Coins =>
        GameConfig.IS_COIN_SYSTEM_ENABLED == 0
            ? 0
            : (int)(
                level.Songs.OfWeek(level.Play.Week).Sum(GetBonus)
                * GameConfig.REWARD_COIN_BOOST_RATIO
            );

    public void Reset() => isPaid = false;

    /// <summary>Returns the coins: none when only the last song was sung again since the week was paid for.</summary>
    public int Pay()
    {
        int coins = isPaid ? 0 : Coins;
        isPaid = true;
        Balance.Add(CurrencyType.Coin, coins);
        return coins;
    }

    /// <summary>The player leaves the week behind: pays what is still due.</summary>
    public void LeaveWeek()
    {
        Pay();
        level.Score.EndWeek();
    }

    private int GetBonus(Song song) =>
        song.GetCoinBonus(level.Play.Difficulty) is not -1 and var own
            ? own
            : level.Play.Difficulty switch
            {
                GameDifficulty.easy => GameConfig.NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_EASY,
                GameDifficulty.hard => GameConfig.NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_HARD,
                GameDifficulty.hell => GameConfig.NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_HELL,
                _ => GameConfig.NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR,
            };
}
