namespace Lanternfall.Game.Backend;

/// <summary>The player wants news by mail.</summary>
public sealed class FollowUsRequest(string email) : ExtendedRequest
{
    public string email = email;
}
