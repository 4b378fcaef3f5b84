namespace Lanternfall.Game.Online;

public class Friend : BaseUser
{
    public string friendId = "";
    public FriendRelationship relationship;

    public override string Id => friendId;
    public override string Type => BaseUser.Friend;
}
