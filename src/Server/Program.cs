/*
 * Reads the options, claims the data folder, starts the server and then waits until SIGINT or
 * SIGTERM completes a task that the signal handler and the serving method share. Leaving that
 * method disposes the server first and the claim after it. Failures that a host can meet become
 * one line on the error stream and exit code 1.
 */
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Storage;
using Lanternfall.Serving;

// Serves the game online until it is told to end. README.md tells hosts how.
if (ServerOptions.Read(args) is not { } options)
{
    // Help that was asked for is a success, 0; options that can't be read end with 2.
    Console.WriteLine(ServerOptions.Help);
    return args is ["--help"] ? 0 : 2;
}
var ending = new TaskCompletionSource();
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
try
{
    await Serve(options);
    return 0;
}
catch (Exception obstacle)
    when (obstacle
            is IOException
                or SocketException
                or UnauthorizedAccessException
                or CannotPlayException
    )
{
    Console.Error.WriteLine("The server cannot begin: " + obstacle.Message);
    return 1;
}

void End(PosixSignalContext signal)
{
    // Without this, the runtime would end the process at once and nothing would be disposed. A
    // second signal finds the task completed, which TrySetResult bears without throwing.
    signal.Cancel = true;
    ending.TrySetResult();
}

async Task Serve(ServerOptions options)
{
    var folder = new DataFolder(options.Folder);
    // Claimed before the server starts, so that a second one stops here before it touches the
    // folder.
    using var claim = Claim(folder);
    await using var server = await GameServer.Start(
        options.Port,
        folder.Path,
        host: options.Host,
        hasExamples: options.HasExamples
    );
    Console.WriteLine(
        $"""
        The server is open. Whoever wants to play here starts the game with
        {string.Join("\n", FindAddresses(server, options).Select(one => "  --server " + one))}
        It keeps what players send in {folder.Path}
        Songs that you put into {server.SongFolder} are there for everybody.
        Ctrl+C ends it.
        """
    );
    // Nobody awaits it: reading the console blocks until a line comes, and that must not hold up
    // the end.
    if (options.TakesTroubles)
        _ = Task.Run(() => TakeTroubles(server.Troubles));
    await ending.Task;
    Console.WriteLine("The server is closed.");
}

// Two servers would undo each other's work.
static IDisposable? Claim(DataFolder folder)
{
    try
    {
        return folder.Claim();
    }
    catch (CannotPlayException)
    {
        throw new IOException($"Another server has the folder {folder.Path}");
    }
}

static IEnumerable<string> FindAddresses(GameServer server, ServerOptions options)
{
    // Taken from the running server, because the port in the options may be 0, for any free one.
    int port = new Uri(server.Address).Port;
    if (options.Host != "*")
        return [$"http://{options.Host}:{port}"];
    // "*" is nothing that a game can connect to, so each IPv4 address of the interfaces that are
    // up is listed, or loopback when there is none.
    return NetworkInterface
        .GetAllNetworkInterfaces()
        .Where(one => one.OperationalStatus == OperationalStatus.Up)
        .SelectMany(one => one.GetIPProperties().UnicastAddresses)
        .Select(one => one.Address)
        .Where(one => one.AddressFamily == AddressFamily.InterNetwork && !IPAddress.IsLoopback(one))
        .DefaultIfEmpty(IPAddress.Loopback)
        .Select(one => $"http://{one}:{port}");
}

static void TakeTroubles(Troubles troubles)
{
    Console.WriteLine(
        $"To trouble it, type {string.Join(", ", Enum.GetNames<Trouble>())}, Slow or just Enter"
    );
    // "slow" ends the trouble and sets IsSlow; an empty line ends the trouble and clears it. The
    // loop ends with the input.
    while (Console.ReadLine() is { } line)
        if (Enum.TryParse<Trouble>(line, ignoreCase: true, out var trouble))
            troubles.Begin(trouble);
        else
        {
            troubles.End();
            troubles.IsSlow = line.Equals("Slow", StringComparison.OrdinalIgnoreCase);
        }
}
