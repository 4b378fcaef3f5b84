/*
 * Holds back what the later steps of the pipeline answer, and sends it on only once it is whole.
 * An answer whose content type names JSON is parsed, has some of its inner values replaced by ones
 * from a fixed list, and is written anew; others pass as they are.
 */
using System.Text;
using System.Text.Json.Nodes;

namespace Lanternfall.Serving;

/// <summary>Changes something in each answer, so that it is still one, but not what anybody can expect.</summary>
internal sealed class Liar
{
    private const int MostLies = 3;

    private static readonly string[] Lies =
    [
        "null",
        "-1",
        "2147483647",
        "1e300",
        "\"\"",
        "\"../preferences\"",
        "true",
        "[]",
        "[null]",
        "{}",
    ];

    /// <summary>
    /// The fixed seed makes the draws repeat from run to run, as long as the answers come in the
    /// same order.
    /// </summary>
    private readonly Random chance = new(1);

    public async Task Answer(HttpContext context, RequestDelegate next)
    {
        var line = context.Response.Body;
        using var truth = new MemoryStream();
        context.Response.Body = truth;
        await next(context);
        context.Response.Body = line;
        var told = truth.ToArray();
        if (context.Response.ContentType?.Contains("json") == true)
            told = Twist(told);
        // Counted after the twist, since a lie can be shorter or longer than what it replaces.
        context.Response.ContentLength = told.Length;
        await line.WriteAsync(told);
    }

    private byte[] Twist(byte[] json)
    {
        var whole = JsonNode.Parse(json);
        // Requests can run side by side, and Random is not made for that. The parts are gathered
        // anew for each lie, because the one before may have removed some. The root is skipped: it
        // has no parent to be replaced in.
        lock (chance)
            for (int lies = chance.Next(1, MostLies + 1); lies > 0; lies--)
                if (All(whole).Skip(1).ToArray() is { Length: > 0 } parts)
                    Replace(parts[chance.Next(parts.Length)], Lies[chance.Next(Lies.Length)]);
        return Encoding.UTF8.GetBytes(whole?.ToJsonString() ?? "null");
    }

    private static void Replace(JsonNode? part, string lie)
    {
        if (part?.Parent is JsonArray list)
            list[part.GetElementIndex()] = JsonNode.Parse(lie);
        else if (part?.Parent is JsonObject record)
            record[part.GetPropertyName()] = JsonNode.Parse(lie);
    }

    private static IEnumerable<JsonNode?> All(JsonNode? node)
    {
        yield return node;
        var below = node switch
        {
            JsonArray list => list,
            JsonObject record => record.Select(member => member.Value),
            _ => [],
        };
        foreach (var part in below.SelectMany(All))
            yield return part;
    }
}
