using System.Globalization;

namespace Lanternfall.Charts.Commands;

/// <summary>What is said on the command line behind the names of files: "--speed 1.2 --own-folder".</summary>
internal sealed class Options
{
    private readonly Dictionary<string, string> values = [];

    /// <param name="named">The options that have a value.</param>
    /// <param name="plain">Those that have none.</param>
    /// <exception cref="ArgumentException">Something else was said.</exception>
    public Options(string[] words, string[] named, string[] plain)
    {
        for (int i = 0; i < words.Length; i++)
        {
            var name = words[i];
            if (plain.Contains(name))
                values[name] = "";
            else if (!named.Contains(name))
                throw new ArgumentException($"There is no option {name}");
            else if (++i < words.Length)
                values[name] = words[i];
            else
                throw new ArgumentException($"{name} needs a value");
        }
    }

    public bool Has(string name) => values.ContainsKey(name);

    public string? Text(string name) => values.GetValueOrDefault(name);

    /// <summary>None where nothing was said.</summary>
    /// <exception cref="ArgumentException">It is no number above 0.</exception>
    public float? Number(string name) =>
        Text(name) is not { } text ? null
        : float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number)
        && float.IsFinite(number)
        && number > 0
            ? number
        : throw new ArgumentException($"{name} needs a number such as 1.5, not {text}");
}
