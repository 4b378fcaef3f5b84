using System.Globalization;
using Lanternfall.Serving;

// dotnet run --project tests/Server [-- FOLDER [PORT]]
// Serves the game online until it is told to end. What players send lies in the folder.
const int UsualPort = 5080;

var folder = args.FirstOrDefault() ?? Path.Combine(Path.GetTempPath(), "lanternfall-server");
int port = args.Length > 1 ? int.Parse(args[1], CultureInfo.InvariantCulture) : UsualPort;
await using var server = await GameServer.Start(port, folder);
Console.WriteLine(
    $"""
    The server keeps what it is sent in {folder}
    Start the game with LANTERNFALL_SERVER={server.Address}
    To trouble it, type {string.Join(", ", Enum.GetNames<Trouble>())}, Slow or just Enter
    """
);
while (await Console.In.ReadLineAsync() is { } line)
    if (Enum.TryParse<Trouble>(line, ignoreCase: true, out var trouble))
        server.Troubles.Begin(trouble);
    else
    {
        server.Troubles.End();
        server.Troubles.IsSlow = line.Equals("Slow", StringComparison.OrdinalIgnoreCase);
    }
await Task.Delay(Timeout.Infinite);
