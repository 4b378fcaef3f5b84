namespace Lanternfall.Game.Backend;

/// <summary>What the function knows of the player.</summary>
public sealed class GetUserInformationResponse : IBackendRecord
{
    public string email = "";
    public bool subscribed;
}
