using System.Globalization;
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Engine.Interface.Writing;

/// <param name="Scale">Of the label's font size.</param>
internal readonly record struct TextStyle(SKColorF? Color, float Scale, bool IsBold)
{
    public static readonly TextStyle Plain = new(null, 1, false);
}

/// <summary>Reads the tags color, size and b out of a text. All others are text.</summary>
internal sealed class Markup
{
    private const int LongestTag = 40;
    private readonly Stack<(string Tag, TextStyle Before)> open = new();

    public TextStyle Style { get; private set; } = TextStyle.Plain;

    /// <summary>Begins a new text.</summary>
    public void Reset()
    {
        open.Clear();
        Style = TextStyle.Plain;
    }

    /// <summary>Reads a tag that begins here. Answers its length, or 0 when it is none.</summary>
    /// <param name="fontSize">What sizes given in units are measured by.</param>
    public int Read(ReadOnlySpan<char> text, float fontSize)
    {
        int end = text[..Math.Min(text.Length, LongestTag)].IndexOf('>');
        if (end < 2)
            return 0;
        var tag = text[1..end];
        bool isKnown = tag[0] == '/' ? Close(tag[1..]) : Open(tag, fontSize);
        return isKnown ? end + 1 : 0;
    }

    private bool Open(ReadOnlySpan<char> tag, float fontSize)
    {
        int equals = tag.IndexOf('=');
        var name = equals < 0 ? tag : tag[..equals];
        var value = equals < 0 ? default : tag[(equals + 1)..].Trim('"');
        TextStyle? style = name switch
        {
            "b" => Style with { IsBold = true },
            "color" => HtmlColor.Read(value) is { } color ? Style with { Color = color } : null,
            "size" => ReadScale(value, fontSize) is { } scale ? Style with { Scale = scale } : null,
            _ => null,
        };
        if (style is not { } known)
            return false;
        open.Push((name.ToString(), Style));
        Style = known;
        return true;
    }

    private bool Close(ReadOnlySpan<char> name)
    {
        if (!open.TryPeek(out var last) || !name.SequenceEqual(last.Tag))
            return name is "b" or "color" or "size";
        Style = open.Pop().Before;
        return true;
    }

    private static float? ReadScale(ReadOnlySpan<char> value, float fontSize)
    {
        bool isShare = value.EndsWith("%");
        if (!float.TryParse(value.TrimEnd('%'), CultureInfo.InvariantCulture, out float size))
            return null;
        return isShare ? size / 100 : size / fontSize;
    }
}
