using System.Net;
using System.Text.Json;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend;

/// <summary>A game with a server of its own.</summary>
public abstract class OnlineTest : GameTest
{
    private static readonly HttpClient Http = new();

    protected OnlineTest()
        : this(new WorldOptions { Seed = 1 }) { }

    protected OnlineTest(WorldOptions options)
        : base(options)
    {
        Server = GameServer.Start(time: Time, hasExamples: true).GetAwaiter().GetResult();
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", Server.Address);
        GameConfig.IS_CALL_API_REQUEST = 1;
    }

    protected GameServer Server { get; }

    /// <summary>Another device than that of the game.</summary>
    protected static OnlineIdentity Stranger(string id = "stranger", string key = "key") =>
        new(id, key);

    public override void Dispose()
    {
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", null);
        Server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        base.Dispose();
    }

    /// <summary>As a program can send it that is no game.</summary>
    /// <param name="body">Without one, it only asks.</param>
    /// <returns>The status and what was answered.</returns>
    protected async Task<(HttpStatusCode Status, string Text)> Send(
        string path,
        object? body = null,
        OnlineIdentity? identity = null
    )
    {
        using var request = new HttpRequestMessage(
            body == null ? HttpMethod.Get : HttpMethod.Post,
            Server.Address + path
        )
        {
            Content =
                body == null
                    ? null
                    : new StringContent(JsonSerializer.Serialize(body), null, "application/json"),
        };
        foreach (var (name, value) in identity?.Headers ?? new Dictionary<string, string>())
            request.Headers.Add(name, value);
        var stop = TestContext.Current.CancellationToken;
        using var answer = await Http.SendAsync(request, stop);
        return (answer.StatusCode, await answer.Content.ReadAsStringAsync(stop));
    }

    /// <summary>Plays on until it is so. The disk gets its time too.</summary>
    protected void PlayUntil(Func<bool> condition)
    {
        for (int i = 0; i < 5000 && !condition(); i++)
        {
            World.Web.Answers.Wait(10);
            World.Resources.Preloading.Wait();
            Thread.Sleep(1);
            Play();
        }
        Assert.True(condition());
    }
}
