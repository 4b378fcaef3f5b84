using Lanternfall.Game.Frame;
using Lanternfall.Serving;

namespace Lanternfall.Driving;

/// <summary>A server of the driver's own, as long as the game runs.</summary>
internal sealed class OnlineSide : IDisposable
{
    private const string Setting = "LANTERNFALL_SERVER";
    private const int Tries = 20;

    /// <summary>Below those that a system hands out by itself, so that nobody has it when the server starts again.</summary>
    private const int LowestPort = 10_000;

    /// <inheritdoc cref="LowestPort"/>
    private const int HighestPort = 32_000;

    private readonly string? folder;
    private readonly TimeProvider time;

    /// <param name="folder">Keeps what players send; none to forget it.</param>
    /// <param name="time">The same as on the device.</param>
    public OnlineSide(string? folder, TimeProvider time)
    {
        (this.folder, this.time) = (folder, time);
        Server = StartAnywhere();
        Environment.SetEnvironmentVariable(Setting, Server.Address);
        Enter();
    }

    public GameServer Server { get; private set; }

    /// <summary>Every line breaks, and what the server only had in mind is forgotten.</summary>
    public void Restart()
    {
        int port = new Uri(Server.Address).Port;
        Server.Troubles.Begin(Trouble.Silence);
        End();
        Server = Start(port);
    }

    /// <summary>Lets the game talk to the server that the environment names.</summary>
    public static void Enter()
    {
        var content = LocalSettings.Server + "/content/";
        GameConfig.CUSTOM_CHARACTER_CLOUD_URL = content + "customCharacters/characters.json";
        GameConfig.CHARACTER_CLOUD_URL = content + "resourceManager";
        ServedLooks.TakeFrom(content);
        GameConfig.IS_ENABLE_ONLINE_MODE = 1;
        GameConfig.IS_CALL_API_REQUEST = 1;
    }

    public void Dispose()
    {
        Environment.SetEnvironmentVariable(Setting, null);
        End();
    }

    private GameServer StartAnywhere()
    {
        for (int i = 1; ; i++)
            try
            {
                return Start(Random.Shared.Next(LowestPort, HighestPort));
            }
            catch (IOException) when (i < Tries)
            {
                // Somebody else is there.
            }
    }

    private GameServer Start(int port)
    {
        var server = GameServer
            .Start(port, folder, time, hasExamples: true)
            .GetAwaiter()
            .GetResult();
        server.Troubles.Time = time;
        return server;
    }

    private void End() => Server.DisposeAsync().AsTask().GetAwaiter().GetResult();
}
