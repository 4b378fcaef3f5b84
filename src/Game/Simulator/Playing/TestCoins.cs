using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Simulator;

/// <summary>What trying out a singer pays. It is the same for every singer.</summary>
internal static class TestCoins
{
    public static int For(SongResult result)
    {
        DataTransaction.Instance.xCoinTimes = 1;
        if (result != SongResult.WIN || LevelController.ins is not { } level)
            return 0;
        int coins = level.GetSongCoins(GameConfig.NUM_COIN_BONUS_EACH_SONG_CHARACTER_TEST);
        return (int)(GameConfig.REWARD_COIN_BOOST_RATIO * coins);
    }
}
