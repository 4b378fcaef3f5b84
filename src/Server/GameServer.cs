using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Serving.Battles;
using Lanternfall.Serving.CloudSongs;
using Lanternfall.Serving.Players;
using Lanternfall.Serving.Routes;
using Microsoft.AspNetCore.Http.Features;

namespace Lanternfall.Serving;

/// <summary>Everything that the online side of the game talks to.</summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>How often each side shows that it is still there.</summary>
    private static readonly TimeSpan Beat = TimeSpan.FromSeconds(5);

    private readonly WebApplication app;

    /// <summary>Goes with the server.</summary>
    private readonly DirectoryInfo? ownFolder;

    private GameServer(WebApplication app, string folder, DirectoryInfo? ownFolder) =>
        (this.app, Folder, this.ownFolder) = (app, folder, ownFolder);

    public string Address => app.Urls.First();

    /// <summary>Keeps what players send.</summary>
    public string Folder { get; }

    /// <summary>Whatever the host puts there is shared with everybody.</summary>
    public string SongFolder => Path.Combine(Folder, "songs");

    /// <summary>What shall go wrong.</summary>
    public Troubles Troubles { get; } = new();

    /// <summary>Which games there are to have. None is newer, unless it is told here.</summary>
    public Releases Releases { get; } = new();

    /// <summary>How long a player whose line is broken still counts as present.</summary>
    public TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(10);

    /// <param name="port">0 for any that is free.</param>
    /// <param name="folder">Keeps what players send. Without one, the server forgets all when it ends.</param>
    /// <param name="time">Decides what goes on now and what is over.</param>
    /// <param name="host">Who can reach it: only this computer, or "*" for everybody.</param>
    /// <param name="hasExamples">Invents rivals, shared songs, events and news.</param>
    public static async Task<GameServer> Start(
        int port = 0,
        string? folder = null,
        TimeProvider? time = null,
        string host = "127.0.0.1",
        bool hasExamples = false
    )
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        // Whoever starts a server in vain hears of it by himself.
        builder.Logging.AddFilter("Microsoft.Extensions.Hosting", LogLevel.None);
        builder.Services.AddSingleton<IHostLifetime, LifetimeOfTheProcess>();
        builder.WebHost.UseUrls($"http://{host}:{port}");
        var app = builder.Build();
        var own = folder == null ? Directory.CreateTempSubdirectory("lanternfall-server-") : null;
        folder = Path.GetFullPath(folder ?? own!.FullName);
        var server = new GameServer(app, folder, own);
        app.UseWebSockets(new() { KeepAliveInterval = Beat, KeepAliveTimeout = Beat });
        app.Use(server.Troubles.Meet);
        app.Use(HearOut);
        server.Map(folder, time ?? TimeProvider.System, hasExamples);
        await app.StartAsync();
        return server;
    }

    public async ValueTask DisposeAsync()
    {
        await app.DisposeAsync();
        ownFolder?.Delete(recursive: true);
    }

    /// <summary>
    /// Who sends too much hears so, and may finish while nobody listens. Left to itself, the web server hangs up in the middle, and
    /// all that he knows then is that the line broke.
    /// </summary>
    private static Task HearOut(HttpContext context, RequestDelegate next)
    {
        var limit = context.Features.GetRequiredFeature<IHttpMaxRequestBodySizeFeature>();
        if (!(context.Request.ContentLength > limit.MaxRequestBodySize))
            return next(context);
        limit.MaxRequestBodySize = null;
        context.Response.StatusCode = StatusCodes.Status413PayloadTooLarge;
        return Task.CompletedTask;
    }

    private void Map(string folder, TimeProvider time, bool hasExamples)
    {
        var shelf = new Shelf(folder);
        var files = new ServedFiles(Path.Combine(folder, "packed"), hasExamples);
        var lobby = new Lobby(new KnownPlayers(shelf), files.CountWeeks(), () => Patience);
        var players = Caller.MapGroup(app, lobby);
        app.MapCatalogue(files);
        app.MapFiles(files);
        app.MapBanners(players, shelf, files);
        // Games know the server by its id, wherever the folder goes. Progress is large, and nobody else waits for its shelf.
        players.MapBackups(new Shelf(folder), lobby, new DataFolder(folder).DeviceId);
        players.MapSupporters(shelf);
        app.MapAvatars(players, shelf);
        app.MapBoards(players, shelf, time, hasExamples);
        // On a full disk there is none, but all else.
        Guard.Run(() => Directory.CreateDirectory(SongFolder));
        var songs = new SongList(
            new SongFolders(SongFolder),
            hasExamples ? SharedSongs.Make() : [],
            shelf
        );
        app.MapCloudSongs(songs);
        var events = new SongEventRoutes(songs, files, time);
        events.Map(app);
        BattleRoutes.Map(
            app,
            shelf,
            lobby,
            Releases,
            new Belongings(() => events.FindPromised()),
            time,
            new Ranks(hasExamples)
        );
        app.MapTime(time);
        app.MapGet(TimeRoutes.Ping, static () => "");
        if (hasExamples)
            app.MapCountries();
    }

    /// <summary>Whoever asks the process to end means all of it, be it a server, a driver or a test.</summary>
    private sealed class LifetimeOfTheProcess : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
