/*
 * Turns an object into JSON text that is broken only where a line would get too long. Save makes a
 * tree of nodes, and Write decides for each node whether it fits on the rest of its line. If not,
 * WriteBlock gives each entry a line of its own and calls Write again for its value, two spaces
 * further in. InOneLine gives the short form, which is both measured and written.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Lanternfall.Art.Sheets;

/// <summary>Writes data that people read too: whatever fits on a line stays on one.</summary>
public static class DataFile
{
    private const int Line = 110;

    private static readonly JsonSerializerOptions Options = new()
    {
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    /// <summary>What is null is left out.</summary>
    public static void Save(string path, object data)
    {
        var text = new StringBuilder();
        // Counting the line as full already makes the outermost object or array a block, however
        // short it is.
        Write(text, JsonSerializer.SerializeToNode(data, Options), indent: 0, used: Line);
        File.WriteAllText(path, text.Append('\n').ToString());
    }

    /// <param name="used">How much of the line stands there already.</param>
    private static void Write(StringBuilder text, JsonNode? node, int indent, int used)
    {
        string line = InOneLine(node);
        // A plain value cannot be broken, so it is written even when it is too long. After
        // "width": at indent 2, 11 characters are used and 99 are left; a comma that follows is
        // not counted.
        if (node is null or JsonValue || used + line.Length <= Line)
            text.Append(line);
        else if (node is JsonObject members)
            WriteBlock(
                text,
                "{}",
                members.Select(member => ($"\"{member.Key}\": ", member.Value)),
                indent
            );
        else
            WriteBlock(text, "[]", node.AsArray().Select(element => ("", element)), indent);
    }

    private static void WriteBlock(
        StringBuilder text,
        string brackets,
        IEnumerable<(string Name, JsonNode? Value)> entries,
        int indent
    )
    {
        text.Append(brackets[0]);
        // Goes before each entry instead of after it, so that none follows the last.
        string comma = "\n";
        foreach (var (name, value) in entries)
        {
            text.Append(comma).Append(' ', indent + 2).Append(name);
            Write(text, value, indent + 2, indent + 2 + name.Length);
            comma = ",\n";
        }
        text.Append('\n').Append(' ', indent).Append(brackets[1]);
    }

    /// <summary>
    /// An empty object falls through to the last case and becomes {}, without the inner spaces.
    /// </summary>
    private static string InOneLine(JsonNode? node) =>
        node switch
        {
            JsonObject { Count: > 0 } members =>
                $"{{ {string.Join(", ", members.Select(m => $"\"{m.Key}\": {InOneLine(m.Value)}"))} }}",
            JsonArray elements => $"[{string.Join(", ", elements.Select(InOneLine))}]",
            _ => node?.ToJsonString() ?? "null",
        };
}
