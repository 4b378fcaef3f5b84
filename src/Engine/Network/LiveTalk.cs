using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;

namespace Lanternfall.Engine.Network;

/// <summary>Texts that two sides tell each other as they come, over a socket that is open.</summary>
/// <param name="toSay">Sent in this order. A text stays in there until it is on its way.</param>
/// <param name="heard">Gets each text, on any thread.</param>
/// <param name="mostBytes">Whoever sends a longer text is hung up on.</param>
public sealed class LiveTalk(
    WebSocket socket,
    ChannelReader<string> toSay,
    Action<string> heard,
    int mostBytes
)
{
    /// <summary>Ends when the other side hangs up. A broken line and a call to stop end it with an exception.</summary>
    public async Task Run(CancellationToken stop)
    {
        using var ending = CancellationTokenSource.CreateLinkedTokenSource(stop);
        var first = await Task.WhenAny(Speak(ending.Token), Listen(ending.Token));
        await ending.CancelAsync();
        await first;
    }

    private async Task Speak(CancellationToken stop)
    {
        while (await toSay.WaitToReadAsync(stop))
            if (toSay.TryPeek(out var text))
            {
                var bytes = Encoding.UTF8.GetBytes(text);
                await socket.SendAsync(bytes, WebSocketMessageType.Text, endOfMessage: true, stop);
                toSay.TryRead(out _);
            }
    }

    private async Task Listen(CancellationToken stop)
    {
        var bytes = new byte[mostBytes];
        for (int length = 0; ; )
        {
            var part = await socket.ReceiveAsync(bytes.AsMemory(length), stop);
            length += part.Count;
            if (part.MessageType == WebSocketMessageType.Close)
                return;
            if (part.EndOfMessage)
            {
                heard(Encoding.UTF8.GetString(bytes, 0, length));
                length = 0;
            }
            else if (length == mostBytes)
                throw new InvalidDataException($"More than {mostBytes} bytes came");
        }
    }
}
