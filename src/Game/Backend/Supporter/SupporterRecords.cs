using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>What a player has to say.</summary>
public sealed class Feedback
{
    public string userId = World.Current.Data.DeviceId;

    /// <summary>The place of the chosen kind in the list of kinds.</summary>
    public int type;
    public string gamePackageId = GamePlayer.GamePackageId;
    public string email = "";
    public string content = "";
}

public sealed class SendFeedbackRequest(Feedback feedback) : IBackendRecord
{
    public Feedback feedback = feedback;
}

public sealed class SendFeedbackResponse : GeneralResponse
{
    public string id = "";
    public string message = "";
}

/// <summary>The player wants news by mail.</summary>
public sealed class FollowUsRequest(string email) : ExtendedRequest
{
    public string email = email;
}

public sealed class FollowUsResponse : GeneralResponse
{
    public bool subscribed;
}

public sealed class SubscribeRequest : ExtendedRequest;

public sealed class UnsubscribeRequest : ExtendedRequest;

public sealed class GetUserInformationRequest : ExtendedRequest
{
    public Dictionary<string, string> ToQueries() =>
        new()
        {
            ["os"] = os,
            ["deviceId"] = deviceId,
            ["gamePackageId"] = gamePackageId,
        };
}

/// <summary>What the function knows of the player.</summary>
public sealed class GetUserInformationResponse : IBackendRecord
{
    public string email = "";
    public bool subscribed;
}
