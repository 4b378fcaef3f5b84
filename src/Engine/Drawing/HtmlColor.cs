using System.Globalization;
using SkiaSharp;
using Named = System.Drawing.Color;

namespace Lanternfall.Engine.Drawing;

/// <summary>Colours as web pages and marked up texts write them.</summary>
public static class HtmlColor
{
    /// <summary>#rgb or #rrggbb, where alpha may follow, or a name such as "orange". Null for anything else.</summary>
    public static SKColorF? Read(ReadOnlySpan<char> text)
    {
        // The first name that is asked for takes a while.
        if (text.IsEmpty)
            return null;
        if (text is not ['#', .. var digits])
            return ByName(text.ToString());
        if (digits.Length is not (3 or 4 or 6 or 8))
            return null;
        int length = digits.Length > 4 ? 2 : 1;
        Span<float> parts = [0, 0, 0, 1];
        for (int i = 0; i * length < digits.Length; i++)
        {
            var part = digits.Slice(i * length, length);
            if (!byte.TryParse(part, NumberStyles.AllowHexSpecifier, null, out byte level))
                return null;
            parts[i] = level / (length == 1 ? 15f : 255f);
        }
        return new SKColorF(parts[0], parts[1], parts[2], parts[3]);
    }

    private static SKColorF? ByName(string name) =>
        Named.FromName(name) is { IsKnownColor: true, IsSystemColor: false } color
            ? new SKColor((uint)color.ToArgb())
            : null;
}
