using System.Net;

namespace Lanternfall.Engine.Network;

/// <summary>Asks web servers. No call ever fails by itself: what went wrong stands in the transfer.</summary>
public sealed class Web(Action<Action> post) : IDisposable
{
    private static readonly TimeSpan LongestConnecting = TimeSpan.FromSeconds(30);

    private readonly HttpClient client = Connect(followsElsewhere: true);

    /// <summary>For requests with headers: what they tell a server, such as who asks, is for nobody else.</summary>
    private readonly HttpClient loyalClient = Connect(followsElsewhere: false);

    private readonly Dictionary<string, Transfer> arriving = [];
    private readonly SilentServers silent = new();

    /// <summary>Done when everything that was asked for is answered. For who plays faster than servers can be.</summary>
    public Task Answers { get; private set; } = Task.CompletedTask;

    /// <param name="queries">Added behind a question mark, in this order. Values are escaped, names are not.</param>
    public Transfer Get(
        string address,
        IReadOnlyDictionary<string, string>? headers = null,
        IReadOnlyDictionary<string, string>? queries = null,
        TransferLimits? limits = null
    ) => Send(HttpMethod.Get, WithQueries(address, queries), null, headers, limits);

    /// <summary>
    /// Brings a file to a place on the disk, however large it is. It stands there whole or as it was. What a broken line
    /// left of it is not asked for again. Ask <see cref="FindArriving"/> before.
    /// </summary>
    public Transfer Fetch(string address, string path, TransferLimits? limits = null) =>
        LastFetched = arriving[path] = Start(
            Prepare(
                address,
                silent.Shorten(address, limits ?? TransferLimits.File),
                new ArrivingFile(address, path)
            ),
            HttpMethod.Get,
            address,
            null,
            null
        );

    /// <summary>The file that is on its way to this place. Who wants it too waits for it.</summary>
    public Transfer? FindArriving(string path) =>
        arriving.TryGetValue(path, out var transfer) && !transfer.IsDone ? transfer : null;

    /// <summary>The latest download of a file; null when there was none.</summary>
    public Transfer? LastFetched { get; private set; }

    /// <param name="body">Such as <see cref="StringContent"/> or <see cref="MultipartFormDataContent"/>.</param>
    public Transfer Post(
        string address,
        HttpContent body,
        IReadOnlyDictionary<string, string>? headers = null,
        TransferLimits? limits = null
    ) => Send(HttpMethod.Post, address, body, headers, limits);

    public Transfer Send(
        HttpMethod method,
        string address,
        HttpContent? body,
        IReadOnlyDictionary<string, string>? headers = null,
        TransferLimits? limits = null
    )
    {
        limits ??= TransferLimits.Answer;
        // What the player sends has all the time that it needs.
        if (body == null)
            limits = silent.Shorten(address, limits);
        return Start(Prepare(address, limits), method, address, body, headers);
    }

    /// <summary>Opens a line over which the server tells news. Whoever opens it disposes it.</summary>
    public LiveLine Listen(string address, IReadOnlyDictionary<string, string> headers) =>
        new(address, headers, post);

    /// <summary>The address with the queries behind a question mark, values escaped.</summary>
    public static string WithQueries(
        string address,
        IReadOnlyDictionary<string, string>? queries
    ) =>
        queries == null
            ? address
            : $"{address}?{string.Join('&', queries.Select(query => $"{query.Key}={Uri.EscapeDataString(query.Value)}"))}";

    public void Dispose()
    {
        client.Dispose();
        loyalClient.Dispose();
    }

    private static HttpClient Connect(bool followsElsewhere) =>
        new(
            new SocketsHttpHandler
            {
                AutomaticDecompression = DecompressionMethods.All,
                ConnectTimeout = LongestConnecting,
                AllowAutoRedirect = followsElsewhere,
            }
        )
        {
            Timeout = Timeout.InfiniteTimeSpan,
        };

    private Transfer Prepare(string address, TransferLimits limits, ArrivingFile? file = null) =>
        new(limits, file) { Judged = isSilent => silent.Note(address, isSilent) };

    private Transfer Start(
        Transfer transfer,
        HttpMethod method,
        string address,
        HttpContent? body,
        IReadOnlyDictionary<string, string>? headers
    )
    {
        var fields = headers?.ToArray() ?? [];
        var asking = fields.Length > 0 ? loyalClient : client;
        Answers = Task.WhenAll(Answers, Task.Run(() => transfer.Run(asking, Ask, post)));
        return transfer;

        HttpRequestMessage Ask()
        {
            var request = new HttpRequestMessage(method, address) { Content = body };
            foreach (var (name, value) in fields)
                request.Headers.TryAddWithoutValidation(name, value);
            return request;
        }
    }
}
