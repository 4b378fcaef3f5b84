using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Backend;

/// <summary>
/// Brings the songs that players share, and the events with them, from a server. All else is still answered on this device.
/// What was played once can be played again when the server is gone.
/// </summary>
/// <param name="host">Where the questions run; they outlive every scene.</param>
/// <param name="address">Of the server, without a slash at its end.</param>
public partial class CloudSongServer(Component host, string address) : SoloServer
{
    private readonly ServerRequests requests = new(host, address);

    public override IEventServer EventServer { get; } =
        EventsApiClient.HasServer ? new EventsApiClient(host) : new MockEventServer();
}
