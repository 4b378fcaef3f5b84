using System.Buffers;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Chart;

internal static class ChartText
{
    private static readonly SearchValues<char> Escaped = SearchValues.Create([
        .. Enumerable.Range(0, ' ').Select(code => (char)code),
        '"',
        '\\',
    ]);

    /// <summary>
    /// The value as compact JSON, less every quote. Stages match tags against this, so a line break in one reads "\n".
    /// </summary>
    public static string WithoutQuotes(ref JsonCursor json)
    {
        var isWritten = json.IsObject || json.IsArray;
        var text = json.AsText();
        if (!isWritten && text.AsSpan().ContainsAny(Escaped))
            text = json.AsTree().ToString();
        return text.Replace("\"", "");
    }
}
