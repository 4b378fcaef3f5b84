using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Content;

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
}

/// <summary>No song is left to play.</summary>
public sealed class EmptySongEvent : SongEvent
{
    public override bool Finished => false;
}
