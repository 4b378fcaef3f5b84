using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Backend;

/// <summary>Carries the messages of all services. It is open from the first word on; who has it open is there for others.</summary>
internal sealed class ServerLine(string address, OnlineIdentity identity) : IDisposable
{
    /// <summary>Stays the same when the line breaks, so that the server can tell that from a game that begins anew.</summary>
    private readonly string start = Guid.NewGuid().ToString("N");
    private LiveLine? line;

    public event Action<LiveMessage>? Heard;

    public void Open()
    {
        if (line != null)
            return;
        line = World.Current.Web.Listen(
            address,
            new Dictionary<string, string>(identity.Headers)
            {
                [OnlineIdentity.StartHeader] = start,
            }
        );
        line.Heard += text =>
        {
            if (LiveMessage.Read(text) is { } message)
                Heard?.Invoke(message);
        };
    }

    public void Say(LiveMessage message)
    {
        Open();
        line!.Say(message.ToString());
    }

    public void Dispose() => line?.Dispose();
}
