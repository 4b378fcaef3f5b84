namespace Lanternfall.Game.Backend.Supporter;

public sealed class FollowUsResponse : GeneralResponse
{
    public bool subscribed;
}
