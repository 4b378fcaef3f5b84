using System.Globalization;
using Lanternfall.Serving;

const int UsualPort = 5080;

int port = args is [var text, ..] ? int.Parse(text, CultureInfo.InvariantCulture) : UsualPort;
await using var server = await GameServer.Start(port);
Console.WriteLine($"The server runs. Start the game with LANTERNFALL_SERVER={server.Address}");
await server.Stopped;
