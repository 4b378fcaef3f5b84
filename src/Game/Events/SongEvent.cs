using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>A shared song that pays a reward.</summary>
public class SongEvent
{
    /// <summary>Of the shared song.</summary>
    public string identifier = "";
    public string songId = "";
    public string songName = "";

    /// <summary>For the first time that the song is won.</summary>
    public int coin;
    public int requireAds;
    public string rewardCharacterId = "";

    /// <inheritdoc cref="coin"/>
    public SongCharacter? rewardCharacter;

    /// <summary>That the song belongs to.</summary>
    public string EventId { get; set; } = "";

    /// <summary>The song was won, and its reward given.</summary>
    public virtual bool Finished =>
        LocalStoreHub.Instance.GetPlayerDataStorage().IsSongEventPlayed(identifier);

    /// <summary>As they are shown.</summary>
    public List<IEventRewardItem> Rewards
    {
        get
        {
            var rewards = new List<IEventRewardItem>();
            if (coin > 0)
                rewards.Add(new EventCoinReward(coin));
            if (rewardCharacter != null)
                rewards.Add(new EventCharacterReward(rewardCharacter));
            return rewards;
        }
    }

    /// <summary>The first time that the song is won, its rewards are the player's, saved together with the mark that says so.</summary>
    /// <returns>Whether it was the first time.</returns>
    public bool Win()
    {
        var storage = LocalStoreHub.Instance.GetPlayerDataStorage();
        if (storage.IsSongEventPlayed(identifier))
            return false;
        World.Current.Preferences.SaveTogether(() =>
        {
            storage.SetSongEventPlayed(identifier);
            RewardSystem.ins.HandleReceivedRewards(ListGifts(), showPopup: true);
        });
        // What the server does not hear now, it is told when the singers are next looked at.
        foreach (var singer in Rewards.OfType<EventCharacterReward>())
            singer.Claim(null, null);
        return true;
    }

    private List<RewardData> ListGifts()
    {
        var gifts = new List<RewardData>();
        if (coin > 0)
            gifts.Add(RewardData.Coins("event-coins", coin));
        if (
            rewardCharacter is { characterId: var id } singer
            && SelectedCharacterResource.Instance.Remember(singer)
        )
            gifts.Add(new(id, RewardType.UNLOCK_CHARACTER_BF, 1) { specialRewardId = id });
        return gifts;
    }
}

/// <summary>No song is left to play.</summary>
public sealed class EmptySongEvent : SongEvent
{
    public override bool Finished => false;
}
