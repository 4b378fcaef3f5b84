using System.Globalization;

namespace Lanternfall.Game.Frame;

/// <summary>How numbers are written for the player.</summary>
public static class NumberSigns
{
    /// <summary>What some alphabets have of their own to part thousands is in none of the game's fonts.</summary>
    private const string KnownSeparators = ".,'’ \u00A0\u202F";

    /// <summary>
    /// Takes digits and signs from the language that the game speaks. Thousands are parted as the device does it, unless that
    /// would look like a fraction.
    /// </summary>
    /// <param name="language">Its code, such as "en".</param>
    public static void Speak(string language)
    {
        var device = new CultureInfo(CultureInfo.CurrentCulture.Name);
        var numbers = (NumberFormatInfo)CultureInfo.GetCultureInfo(language).NumberFormat.Clone();
        var separator = device.NumberFormat.NumberGroupSeparator;
        if (
            separator != numbers.NumberDecimalSeparator
            && KnownSeparators.Contains(separator, StringComparison.Ordinal)
        )
            numbers.NumberGroupSeparator = separator;
        device.NumberFormat = numbers;
        CultureInfo.CurrentCulture = device;
    }
}
