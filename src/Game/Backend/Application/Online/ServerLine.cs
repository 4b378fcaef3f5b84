using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Backend;

/// <summary>Carries the messages of all services. It is open from the first word on; who has it open is there for others.</summary>
internal sealed class ServerLine(string address, OnlineIdentity identity) : IDisposable
{
    private LiveLine? line;

    public event Action<LiveMessage>? Heard;

    public void Open()
    {
        if (line != null)
            return;
        line = World.Current.Web.Listen(address, identity.Headers);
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
