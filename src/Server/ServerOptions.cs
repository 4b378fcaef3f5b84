/*
 * Turns the words of the command line into the server's settings. Read starts from the defaults
 * and goes through the words from left to right, and each option it accepts gives a changed copy
 * of the record. ReadPort and ReadHost check and convert the values. The first thing that is not
 * accepted makes the whole result null, so a caller gets complete options or none at all.
 */
using System.Globalization;
using System.Net;
using System.Net.Sockets;

namespace Lanternfall.Serving;

/// <summary>What the host typed behind the program's name.</summary>
/// <param name="Host">Where the server can be reached, as an address has it. "*" for wherever this computer can be.</param>
internal sealed record ServerOptions(
    string Folder,
    string Host = "127.0.0.1",
    int Port = 5080,
    bool HasExamples = false,
    bool TakesTroubles = false
)
{
    /// <summary>
    /// Plain text that nothing here ties to the code: the 5080 repeats the default of Port, and the
    /// names repeat those in Read, so a change there needs one here too.
    /// </summary>
    public const string Help = """
        A server for Lanternfall: battles between players, friends, boards, shared songs and moving progress.

          --address any       lets everybody in who can reach this computer; without it, only games on this computer
          --address ADDRESS   listens only there, if this computer has several addresses
          --port NUMBER       another port than 5080
          --folder FOLDER     keeps there what players send, and shares the songs that lie in its folder "songs"
          --examples          invents rivals, shared songs, events and news, to try out the game
          --troubles          lets you type what shall go wrong
          --help              shows this text
        """;

    /// <summary>Null when it is not understood, or when it asks for help.</summary>
    public static ServerOptions? Read(string[] arguments)
    {
        var options = new ServerOptions(UsualFolder);
        var words = new Queue<string>(arguments);
        while (words.TryDequeue(out var name))
        {
            // The value is only peeked at, since whether the option takes one is known later. At
            // the end of the line it is "", which the folder's pattern, ReadPort and ReadHost all
            // refuse. "--help" has no case of its own and ends in null like an unknown word.
            var next = (name, words.TryPeek(out var value) ? value : "") switch
            {
                ("--examples", _) => options with { HasExamples = true },
                ("--troubles", _) => options with { TakesTroubles = true },
                ("--folder", { Length: > 0 } folder) => options with { Folder = folder },
                ("--port", var text) when ReadPort(text) is { } port => options with
                {
                    Port = port,
                },
                ("--address", var text) when ReadHost(text) is { } host => options with
                {
                    Host = host,
                },
                _ => null,
            };
            if (next == null)
                return null;
            // Only these three use up a second word. In "--port 6000 --examples" the 6000 is taken
            // off here; otherwise the next round would read it as an option and give null.
            if (name is "--folder" or "--port" or "--address")
                words.Dequeue();
            options = next;
        }
        return options;
    }

    /// <summary>That of the user, or beside the program for a service that belongs to nobody.</summary>
    private static string UsualFolder =>
        Path.Combine(
            Environment.GetFolderPath(
                Environment.SpecialFolder.LocalApplicationData,
                Environment.SpecialFolderOption.DoNotVerify
            )
                is { Length: > 0 } ofUser
                ? ofUser
                : AppContext.BaseDirectory,
            "Lanternfall-Server"
        );

    /// <summary>
    /// Digits only: NumberStyles.None refuses signs and blanks, and ushort sets the range from 0 to
    /// 65535, so "+80" and "70000" both give null.
    /// </summary>
    private static int? ReadPort(string text) =>
        ushort.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out ushort port)
            ? port
            : null;

    /// <summary>
    /// Takes "any" or a numeric address; a name such as "localhost" is not looked up and gives
    /// null.
    /// </summary>
    private static string? ReadHost(string text)
    {
        if (text == "any")
            return "*";
        if (!IPAddress.TryParse(text, out var address))
            return null;
        // An IPv6 address has colons itself, so it needs brackets before a port can follow it:
        // "::1" becomes "[::1]".
        return address.AddressFamily == AddressFamily.InterNetworkV6
            ? $"[{address}]"
            : address.ToString();
    }
}
