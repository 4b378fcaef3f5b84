/*
 * Adds to the general answer a subscription flag, which FollowUs hands to its success callback.
 */
namespace Lanternfall.Game.Backend;

public sealed class FollowUsResponse : GeneralResponse
{
    public bool subscribed;
}
