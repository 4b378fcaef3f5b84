using System.Net.WebSockets;
using System.Threading.Channels;

namespace Lanternfall.Engine.Network;

/// <summary>
/// A line to a server that stays open, for news that cannot wait until somebody asks. When it breaks it is opened again, and
/// again, until it is disposed.
/// </summary>
public sealed class LiveLine : IDisposable
{
    /// <summary>Said while the line is down. After that, the oldest words are forgotten.</summary>
    private const int MostWaiting = 100;
    private const int MostBytes = 256 * 1024;

    /// <summary>Heard and not dealt with yet. Whoever says more has to wait: no frame may drown in it.</summary>
    private const int MostHeard = 500;

    private static readonly TimeSpan Rest = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan Beat = TimeSpan.FromSeconds(5);

    /// <summary>A server that takes the call and then says nothing for so long is asked again.</summary>
    private static readonly TimeSpan LongestConnecting = TimeSpan.FromSeconds(12);

    private readonly string address;
    private readonly IReadOnlyDictionary<string, string> headers;
    private readonly Action<Action> post;
    private readonly CancellationTokenSource closing = new();
    private readonly SemaphoreSlim room = new(MostHeard);
    private readonly Channel<string> toSay = Channel.CreateBounded<string>(
        new BoundedChannelOptions(MostWaiting)
        {
            FullMode = BoundedChannelFullMode.DropOldest,
            SingleReader = true,
        }
    );

    /// <param name="post">Brings what was heard to the main thread.</param>
    internal LiveLine(
        string address,
        IReadOnlyDictionary<string, string> headers,
        Action<Action> post
    )
    {
        (this.address, this.headers, this.post) = (address, headers, post);
        Task.Run(Keep);
    }

    /// <summary>Comes between frames, like everything that comes from the network.</summary>
    public event Action<string>? Heard;

    /// <summary>Told in this order, as soon as the line is there.</summary>
    public void Say(string text) => toSay.Writer.TryWrite(text);

    public void Dispose() => closing.Cancel();

    private async Task Keep()
    {
        bool isKnownToBeDown = false;
        while (!closing.IsCancellationRequested)
        {
            try
            {
                using var socket = new ClientWebSocket();
                await Connect(socket);
                isKnownToBeDown = false;
                await new LiveTalk(socket, toSay.Reader, Hear, MostBytes).Run(closing.Token);
            }
            catch (Exception error)
            {
                if (!isKnownToBeDown && !closing.IsCancellationRequested)
                    post(() => Log.Warning("The line to the server is down: " + error.Message));
                isKnownToBeDown = true;
            }
            await Task.Delay(Rest);
        }
    }

    private async Task Connect(ClientWebSocket socket)
    {
        foreach (var (name, value) in headers)
            socket.Options.SetRequestHeader(name, value);
        socket.Options.KeepAliveInterval = socket.Options.KeepAliveTimeout = Beat;
        using var waiting = CancellationTokenSource.CreateLinkedTokenSource(closing.Token);
        waiting.CancelAfter(LongestConnecting);
        // "ws" stands for "http", and "wss" for "https".
        await socket.ConnectAsync(new Uri("ws" + address["http".Length..]), waiting.Token);
    }

    private void Hear(string text)
    {
        room.Wait(closing.Token);
        post(() =>
        {
            room.Release();
            if (!closing.IsCancellationRequested)
                Heard?.Invoke(text);
        });
    }
}
