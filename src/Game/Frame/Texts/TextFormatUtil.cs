/*
 * Stateless helpers that write numbers, check the form of e-mail addresses, strip Vietnamese marks
 * and capitalise texts. Number signs and capitals follow the current culture, while the address
 * check ignores it.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Lanternfall.Game.Frame;

public static partial class TextFormatUtil
{
    private const string Addresses =
        @"\A(?:[a-z0-9!#$%&'*+/=?^_`{|}~-]+(?:\.[a-z0-9!#$%&'*+/=?^_`{|}~-]+)*"
        + @"@(?:[a-z0-9](?:[a-z0-9-]*[a-z0-9])?\.)+[a-z0-9](?:[a-z0-9-]*[a-z0-9])?)\Z";

    private static readonly (char Plain, string Accented)[] Vietnamese =
    [
        ('a', "áàảãạâấầẩẫậăắằẳẵặ"),
        ('d', "đ"),
        ('e', "éèẻẽẹêếềểễệ"),
        ('i', "íìỉĩị"),
        ('o', "óòỏõọôốồổỗộơớờởỡợ"),
        ('u', "úùủũụưứừửữự"),
        ('y', "ýỳỷỹỵ"),
    ];

    /// <summary>A whole number with the digits in groups, as the player's device writes them.</summary>
    public static string FormatThousands(double number) =>
        string.Format(CultureInfo.CurrentCulture, "{0:#,###0}", number);

    public static bool IsValidEmail(string text) => Address().IsMatch(text);

    /// <summary>Lets a search find Vietnamese names that were typed without marks.</summary>
    public static string RemoveVietnameseMarks(string text)
    {
        // Each accented letter is replaced in its small and then its capital form, so "Đường"
        // becomes "Duong". Letters outside the table stay as they are.
        foreach (var (plain, accented) in Vietnamese)
        foreach (char letter in accented)
            text = text.Replace(letter, plain)
                .Replace(
                    char.ToUpper(letter, CultureInfo.CurrentCulture),
                    char.ToUpperInvariant(plain)
                );
        return text;
    }

    /// <summary>
    /// Ignoring case lets the pattern list small letters only; the invariant culture keeps "I"
    /// matching "i" on a Turkish device.
    /// </summary>
    [GeneratedRegex(Addresses, RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex Address();
}

public static class TextCaseUtils
{
    public static string CapitalizeFirst(string? text) =>
        string.IsNullOrEmpty(text)
            ? ""
            : char.ToUpper(text[0], CultureInfo.CurrentCulture) + text[1..];
}
