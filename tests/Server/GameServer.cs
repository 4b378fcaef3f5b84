using Lanternfall.Serving.Boards;
using Lanternfall.Serving.CloudSongs;

namespace Lanternfall.Serving;

/// <summary>
/// Everything that the online side of the game talks to, on this computer alone. It forgets all when it ends.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly WebApplication app;

    private GameServer(WebApplication app) => this.app = app;

    public string Address => app.Urls.First();

    /// <summary>What shall go wrong.</summary>
    public Troubles Troubles { get; } = new();

    public Task Stopped => app.WaitForShutdownAsync();

    /// <param name="port">0 for any that is free.</param>
    public static async Task<GameServer> Start(int port = 0)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        builder.WebHost.UseUrls($"http://127.0.0.1:{port}");
        var app = builder.Build();
        var server = new GameServer(app);
        app.Use(server.Troubles.Meet);
        app.MapCloudSongs();
        app.MapBoards();
        await app.StartAsync();
        return server;
    }

    public async ValueTask DisposeAsync() => await app.DisposeAsync();
}
