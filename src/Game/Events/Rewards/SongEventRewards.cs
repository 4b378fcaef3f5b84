using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>What a shared song of an event brings.</summary>
internal static class SongEventRewards
{
    extension(SongEvent song)
    {
        /// <summary>As they are shown.</summary>
        public List<IEventRewardItem> Rewards
        {
            get
            {
                var rewards = new List<IEventRewardItem>();
                if (song.coin > 0)
                    rewards.Add(new EventCoinReward(song.coin));
                if (song.rewardCharacter != null)
                    rewards.Add(new EventCharacterReward(song.rewardCharacter));
                return rewards;
            }
        }

        /// <summary>The first time that the song is won, its rewards are the player's, saved together with the mark that says so.</summary>
        /// <returns>Whether it was the first time.</returns>
        public bool Win()
        {
            var storage = LocalStoreHub.Instance.GetPlayerDataStorage();
            if (storage.IsSongEventPlayed(song.identifier))
                return false;
            World.Current.Preferences.SaveTogether(() =>
            {
                storage.SetSongEventPlayed(song.identifier);
                RewardSystem.ins.HandleReceivedRewards(ListGifts(song), showPopup: true);
            });
            // What the server does not hear now, it is told when the singers are next looked at.
            foreach (var singer in song.Rewards.OfType<EventCharacterReward>())
                singer.Claim(null, null);
            return true;
        }
    }

    private static List<RewardData> ListGifts(SongEvent song)
    {
        var gifts = new List<RewardData>();
        if (song.coin > 0)
            gifts.Add(RewardData.Coins("event-coins", song.coin));
        if (
            song.rewardCharacter is { characterId: var id } singer
            && SelectedCharacterResource.Instance.Remember(singer)
        )
            gifts.Add(new(id, RewardType.UNLOCK_CHARACTER_BF, 1) { specialRewardId = id });
        return gifts;
    }
}
