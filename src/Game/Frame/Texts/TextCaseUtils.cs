/*
 * Raises a text's first letter by the current culture; null gives an empty text.
 */
using System.Globalization;

namespace Lanternfall.Game.Frame;

public static class TextCaseUtils
{
    public static string CapitalizeFirst(string? text) =>
        string.IsNullOrEmpty(text)
            ? ""
            : char.ToUpper(text[0], CultureInfo.CurrentCulture) + text[1..];
}
