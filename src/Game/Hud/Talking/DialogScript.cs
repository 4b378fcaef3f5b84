using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Reads dialogues. One line of text is one line said, as ":portrait:expression:text" or, in all lines of a dialogue alike,
/// ":portrait:text". The other form is JSON, with the same things by their names.
/// </summary>
internal static class DialogScript
{
    private const int PartsWithExpression = 4;

    public static List<DialogLine> Read(string text) =>
        text.StartsWith('{') ? ReadJson(text) : ReadLines(text);

    private static List<DialogLine> ReadJson(string text) =>
        [
            .. JsonTree
                .Parse(text)["dialogue"]
                .Items.Select(line => new DialogLine(
                    line["portrait"].AsText(),
                    line["expression"].AsText(),
                    line["text"].AsText(),
                    line["boxState"].AsText(),
                    line["sound"].AsText()
                )),
        ];

    private static List<DialogLine> ReadLines(string text)
    {
        var lines = text.Split('\n').Where(line => line.Trim().Length > 0).ToList();
        bool hasExpression = lines.All(line => line.Split(':').Length >= PartsWithExpression);
        int shortest = hasExpression ? 3 : 2;
        return
        [
            .. lines
                .Where(line => line.Length > shortest)
                .Select(line => ReadLine(line, hasExpression)),
        ];
    }

    /// <summary>The first sign is a colon and means nothing. Those in the text belong to it.</summary>
    private static DialogLine ReadLine(string line, bool hasExpression)
    {
        var parts = line.TrimEnd('\r')[1..].Split(':', hasExpression ? 3 : 2);
        return new(parts[0], hasExpression ? parts[1] : "", parts.Length > 1 ? parts[^1] : "");
    }
}

/// <summary>What somebody says.</summary>
/// <param name="Portrait">Who says it; "bf" is the player.</param>
/// <param name="Expression">What the speaker does meanwhile.</param>
/// <param name="BoxState">How the box looks.</param>
/// <param name="Sound">The name of a voice; empty for the speaker's own.</param>
public sealed record DialogLine(
    string Portrait,
    string Expression,
    string Text,
    string BoxState = "",
    string Sound = ""
);
