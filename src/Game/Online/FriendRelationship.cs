namespace Lanternfall.Game.Online;

public enum FriendRelationship
{
    /// <summary>The other player asked and waits for this one.</summary>
    AskedByFriend = 0,

    /// <summary>This player asked and waits for the other one.</summary>
    AskedByPlayer = 1,

    Friends = 2,
}
