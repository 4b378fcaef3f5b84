/*
 * Turns the arguments into options, taken in pairs of a name and its value; one pair that does not
 * fit makes the whole reading fail. With no arguments all options stay null.
 */
namespace Lanternfall.Desktop;

/// <summary>What the player typed behind the program's name.</summary>
public sealed record ProgramOptions(
    string? Data = null,
    string? Content = null,
    string? Server = null
)
{
    public const string Help = """
        Lanternfall, a rhythm battle game.

          --server ADDRESS   plays with others on a server, such as http://192.168.1.20:5080
          --data FOLDER      keeps the player's things there instead of the user's usual folder
          --content FOLDER   takes the game's content from there
          --help             shows this text
        """;

    /// <summary>Null when it is not understood, or when it asks for help.</summary>
    public static ProgramOptions? Read(string[] arguments)
    {
        var options = new ProgramOptions();
        // A name without a value ends up in a chunk of one and matches no pattern, which is also
        // how a lone --help leads to null. When an option is repeated, the last one counts.
        foreach (var pair in arguments.Chunk(2))
        {
            if (pair is ["--data", var data])
                options = options with { Data = data };
            else if (pair is ["--content", var content])
                options = options with { Content = content };
            else if (pair is ["--server", var server] && IsAddress(server))
                options = options with { Server = server };
            else
                return null;
        }
        return options;
    }

    /// <summary>
    /// The scheme must be written out: "localhost:5080" is refused, since it reads as an address
    /// whose scheme is "localhost".
    /// </summary>
    private static bool IsAddress(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address)
        && address.Scheme is "http" or "https";
}
