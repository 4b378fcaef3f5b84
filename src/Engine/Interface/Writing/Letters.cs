using System.Globalization;
using System.Text;

namespace Lanternfall.Engine.Interface.Writing;

/// <summary>What letters are like, and where a line may end between them.</summary>
internal static class Letters
{
    private const string NeverFirst =
        "、。，．・：；？！ー」』）】〉》〕］｝…‥々〻ゝゞヽヾ％"
        + "ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ,.!?:;)]}%»›”’";

    /// <summary>Signs that some languages write after a space.</summary>
    private const string NeverAlone = "!?:;%»";

    private const string NeverLast = "「『（【〈《〔［｛＄＃([{$#«‹¿¡“‘";

    /// <summary>
    /// Letters with marks as one sign each. Whatever a text comes from, half of a pair that was cut apart becomes "\uFFFD".
    /// </summary>
    public static string Compose(string text)
    {
        if (text.AsSpan().ContainsAnyInRange('\uD800', '\uDFFF'))
            text = Encoding.UTF8.GetString(Encoding.UTF8.GetBytes(text));
        return text.IsNormalized() ? text : text.Normalize();
    }

    /// <summary>Marks and signs that change their neighbours: nothing is missing where one is left out.</summary>
    public static bool IsInvisible(Rune letter) =>
        Rune.GetUnicodeCategory(letter)
            is UnicodeCategory.Control
                or UnicodeCategory.Format
                or UnicodeCategory.NonSpacingMark
                or UnicodeCategory.EnclosingMark;

    /// <summary>Whether a line may end at this letter and go on with the next.</summary>
    public static bool MayPart(Rune letter, Rune next)
    {
        if (IsSpace(next))
            return false;
        if (IsSpace(letter) || letter.Value == 0x200B)
            return !Has(NeverAlone, next);
        if (letter.Value == '-')
            return Rune.IsLetter(next);
        return (IsIdeograph(letter) || IsIdeograph(next))
            && !Has(NeverLast, letter)
            && !Has(NeverFirst, next);
    }

    /// <summary>
    /// Whether Japanese readers take breath here, where a line may end: words are followed by small ones in hiragana, and the
    /// next begins with another kind of letter.
    /// </summary>
    public static bool EndsPhrase(Rune letter, Rune next) =>
        IsHiragana(letter)
            ? !IsHiragana(next) && !Has("おご", letter)
            : !Rune.IsLetterOrDigit(letter);

    public static bool IsHiragana(Rune letter) => letter.Value is >= 0x3041 and <= 0x309F;

    /// <summary>A space that a line may end with; others hold their neighbours together.</summary>
    public static bool IsSpace(Rune letter) =>
        letter.Value is ' ' or '\t' or 0x3000 or (>= 0x2000 and <= 0x200A and not 0x2007);

    /// <summary>A space that holds its neighbours together, such as the narrow one in French numbers.</summary>
    public static bool IsHoldingSpace(Rune letter) => letter.Value is 0x00A0 or 0x2007 or 0x202F;

    /// <summary>Chinese and Japanese writing, which has no spaces. Korean has them, and keeps its words whole.</summary>
    private static bool IsIdeograph(Rune letter) =>
        letter.Value
            is (>= 0x2E80 and < 0x3130)
                or (>= 0x3190 and < 0xA000)
                or (>= 0xF900 and < 0xFB00)
                or (>= 0xFF00 and < 0xFFF0)
                or (>= 0x20000 and < 0x40000);

    private static bool Has(string letters, Rune letter) =>
        letter.IsBmp && letters.Contains((char)letter.Value);
}
