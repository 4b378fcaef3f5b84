/*
 * Turns a text file into blocks of named fields and gives typed access to them. Read goes through
 * the file once: a line with an opening bracket starts a block, and other lines that are neither
 * empty nor comments become fields of the latest block. Values stay text until a caller asks for a
 * number, a pair or a tone, and only then is their form checked. Every field and block carries its
 * place, so that such a late mistake can still name the line.
 */
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Notation;

/// <summary>The one text format of songs, singers, instruments and grooves.</summary>
public static class TextBlocks
{
    private const char Together = '&';

    /// <summary>Lines before the first heading form a block without a name.</summary>
    public static IReadOnlyList<Block> Read(string path)
    {
        // Each block holds the very list that this variable points to, and is filled through it
        // after it was made. A heading has to put a new list here, or its fields would land in the
        // block above.
        var fields = new List<Field>();
        var blocks = new List<Block> { new("", "", Path.GetFileName(path), fields) };
        foreach (var (index, line) in File.ReadLines(path).Index())
        {
            var text = line.Trim();
            var place = $"{Path.GetFileName(path)}, line {index + 1}";
            if (text.StartsWith('['))
                blocks.Add(ReadHeading(text, place, fields = []));
            else if (text.Length > 0 && text[0] != '#')
                fields.Add(ReadField(text, place));
        }
        return blocks;
    }

    private static Block ReadHeading(string text, string place, List<Field> fields)
    {
        // "[Verse] like Intro" gives the name "Verse" and the remark "like Intro".
        var end = text.IndexOf(']');
        if (end < 0)
            throw new NotationException(place, "The heading has no closing bracket.");
        return new(text[1..end].Trim(), text[(end + 1)..].Trim(), place, fields);
    }

    private static Field ReadField(string text, string place)
    {
        var isTogether = text[0] == Together;
        // Only the first gap splits, so the value keeps its inner spaces: "& bell 1000 -2" becomes
        // the name "bell" and the value "1000 -2", with IsTogether set.
        var words = text.TrimStart(Together, ' ')
            .Split((char[]?)null, 2, StringSplitOptions.RemoveEmptyEntries);
        return new(words[0], words.Length > 1 ? words[1].Trim() : "", isTogether, place);
    }
}

/// <param name="IsTogether">Whether the line starts with an ampersand: it sounds at the same time as the one above.</param>
public sealed record Field(string Name, string Value, bool IsTogether, string Place);

/// <param name="Remark">What follows the closing bracket of the heading.</param>
public sealed record Block(string Name, string Remark, string Place, IReadOnlyList<Field> Fields)
{
    public string? Find(string name) => FieldOf(name)?.Value;

    /// <summary>
    /// A missing line has no place of its own, so the heading's place stands in for it.
    /// </summary>
    public string PlaceOf(string name) => FieldOf(name)?.Place ?? Place;

    public string Get(string name) =>
        Find(name) ?? throw new NotationException(Place, $"The line \"{name}\" is missing.");

    public double Number(string name) => ParseNumber(Get(name), name);

    /// <summary>
    /// The fallback is for a missing line only; a line that is there but holds no number still
    /// throws.
    /// </summary>
    public double Number(string name, double otherwise) =>
        Find(name) is { } text ? ParseNumber(text, name) : otherwise;

    public (double First, double Second) Pair(string name)
    {
        var words = Get(name).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return words is [var first, var second]
            ? (ParseNumber(first, name), ParseNumber(second, name))
            : throw new NotationException(PlaceOf(name), $"\"{name}\" needs two numbers.");
    }

    /// <summary>Lines such as "bell 1000 -2" or "lowcut 80".</summary>
    public IReadOnlyList<Tone> Tones => [.. Fields.Select(ReadTone).OfType<Tone>()];

    /// <summary>
    /// Null means that the field is no tone at all, and Tones leaves it out; that is how tones can
    /// stand among other lines. The second number is optional: "lowcut 80" gives 80 and 0.
    /// </summary>
    private static Tone? ReadTone(Field field)
    {
        if (!Enum.TryParse<ToneShape>(field.Name, ignoreCase: true, out var shape))
            return null;
        var numbers = NotationException.Locate(
            field.Place,
            () =>
                field
                    .Value.Split(' ', StringSplitOptions.RemoveEmptyEntries)
                    .Select(double.Parse)
                    .ToArray()
        );
        return numbers.Length > 0
            ? new(shape, numbers[0], numbers.ElementAtOrDefault(1))
            : throw new NotationException(field.Place, $"\"{field.Name}\" needs a frequency.");
    }

    /// <summary>
    /// If a name occurs more than once, the last line wins. Names must match in upper and lower
    /// case too, unlike those of tones.
    /// </summary>
    private Field? FieldOf(string name) => Fields.LastOrDefault(field => field.Name == name);

    private double ParseNumber(string text, string name) =>
        double.TryParse(text, out var number)
            ? number
            : throw new NotationException(PlaceOf(name), $"\"{text}\" is no number.");
}
