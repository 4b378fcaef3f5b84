namespace Lanternfall.Game.Online;

public class Friend : BaseUser
{
    public string friendId = "";
    public FriendRelationship relationship;

    public override string Id => friendId;
    public override string Type => BaseUser.Friend;
}

/// <summary>Nobody is invited yet.</summary>
public sealed class EmptyFriend : Friend;

public enum FriendRelationship
{
    /// <summary>The other player asked and waits for this one.</summary>
    AskedByFriend = 0,

    /// <summary>This player asked and waits for the other one.</summary>
    AskedByPlayer = 1,

    Friends = 2,
}
