using System.Globalization;

namespace Lanternfall.Charts.Commands;

/// <summary>What is said on the command line behind the names of files: "--speed 1.2 --own-folder".</summary>
internal sealed class Options(string[] words)
{
    public bool Has(string name) => Array.IndexOf(words, "--" + name) >= 0;

    public string? Text(string name)
    {
        int place = Array.IndexOf(words, "--" + name);
        return place >= 0 ? words.ElementAtOrDefault(place + 1) : null;
    }

    /// <summary>None where no number stands.</summary>
    public float? Number(string name) =>
        float.TryParse(Text(name), CultureInfo.InvariantCulture, out float number) ? number : null;
}
