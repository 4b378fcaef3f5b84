/*
 * Rolls a number of items for each gacha box after a won song, adds them to the player's progress
 * and lists them in the current DataTransaction. Difficulty sets the upper bound of the roll
 * through MostItems, and the share of the song that was played scales the result down.
 */
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>A won song also brings items for every gacha box that there is.</summary>
internal static class SongGifts
{
    /// <summary>The harder the song, the more there can be. The lesson brings none.</summary>
    public static void Grant(GameController game, SongResult result)
    {
        // Replaced before the checks, so that a lost song or the tutorial leaves an empty list and
        // not the gifts of the song before.
        var granted = DataTransaction.Instance.listGachaItemRewards = [];
        if (
            result != SongResult.WIN
            || GameConfig.GACHA_SYSTEM_ENABLE < 1
            || game.songID == Song.TutorialId
            || PresentPlay.ins is not { } play
        )
            return;
        int most = MostItems(play.Difficulty);
        var boxes = game.World.Resources.Load<GachaMasterCollection>(GachaMasterCollection.Path);
        foreach (var box in boxes?.listGachaMaster ?? [])
        {
            if (box.itemRequire is not { } item)
                continue;
            // The cast drops fractions: with a boost of 1 and half the song played, a roll of 3
            // gives 1.5 and so 1 item, while a roll of 1 gives 0 and the box is passed over.
            int count = (int)(
                GameConfig.REWARD_COIN_BOOST_RATIO
                * game.World.Random.Next(1, Math.Max(most, 1))
                * game.Outcome.EarnedShare
            );
            if (count < 1)
                continue;
            LocalProgressStore.AddGachaItem(item.id, count);
            granted.Add(new GachaItemData(item, count));
        }
    }

    private static int MostItems(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => GameConfig.MAX_NUM_ITEM_BONUS_EACH_SONG_EASY,
            GameDifficulty.hard => GameConfig.MAX_NUM_ITEM_BONUS_EACH_SONG_HARD,
            GameDifficulty.hell => GameConfig.MAX_NUM_ITEM_BONUS_EACH_SONG_HELL,
            _ => GameConfig.MAX_NUM_ITEM_BONUS_EACH_SONG,
        };
}
