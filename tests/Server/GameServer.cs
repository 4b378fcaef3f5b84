using Lanternfall.Serving.CloudSongs;
using Lanternfall.Serving.Routes;

namespace Lanternfall.Serving;

/// <summary>Everything that the online side of the game talks to, on this computer alone.</summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly WebApplication app;

    /// <summary>Goes with the server.</summary>
    private readonly DirectoryInfo? ownFolder;

    private GameServer(WebApplication app, DirectoryInfo? ownFolder) =>
        (this.app, this.ownFolder) = (app, ownFolder);

    public string Address => app.Urls.First();

    /// <summary>What shall go wrong.</summary>
    public Troubles Troubles { get; } = new();

    public Task Stopped => app.WaitForShutdownAsync();

    /// <param name="port">0 for any that is free.</param>
    /// <param name="folder">Keeps what players send. Without one, the server forgets all when it ends.</param>
    /// <param name="time">Decides what goes on now and what is over.</param>
    public static async Task<GameServer> Start(
        int port = 0,
        string? folder = null,
        TimeProvider? time = null
    )
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        builder.WebHost.UseUrls($"http://127.0.0.1:{port}");
        var app = builder.Build();
        var own = folder == null ? Directory.CreateTempSubdirectory("lanternfall-server-") : null;
        var server = new GameServer(app, own);
        app.Use(server.Troubles.Meet);
        Map(app, folder ?? own!.FullName, time ?? TimeProvider.System);
        await app.StartAsync();
        return server;
    }

    public async ValueTask DisposeAsync()
    {
        await app.DisposeAsync();
        ownFolder?.Delete(recursive: true);
    }

    private static void Map(WebApplication app, string folder, TimeProvider time)
    {
        var shelf = new Shelf(folder);
        var files = new ServedFiles(Path.Combine(folder, "packed"));
        app.MapCatalogue(files);
        app.MapFiles(files);
        app.MapBanners(shelf, files);
        app.MapBackups(shelf);
        app.MapSupporters(shelf);
        app.MapAvatars(shelf);
        app.MapBoards(shelf, time);
        app.MapCloudSongs();
        app.MapTime(time);
        app.MapCountries();
    }
}
