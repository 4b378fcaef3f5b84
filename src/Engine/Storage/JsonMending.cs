using System.Text;
using System.Text.Unicode;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// Texts cut in the middle of a character reach us from players' names and old charts. What is left of the character
/// becomes a replacement mark here, so that no later reader stumbles over it.
/// </summary>
internal static class JsonMending
{
    private const int EscapeLength = 6;

    /// <summary>The same bytes when nothing is wrong with them, without a byte-order mark.</summary>
    public static byte[] Mend(byte[] utf8)
    {
        if (utf8.AsSpan().StartsWith(Encoding.UTF8.Preamble))
            utf8 = utf8[Encoding.UTF8.Preamble.Length..];
        if (!Utf8.IsValid(utf8))
            utf8 = Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(utf8));
        var mayHoldHalves =
            utf8.AsSpan().IndexOf("\\ud"u8) >= 0 || utf8.AsSpan().IndexOf("\\uD"u8) >= 0;
        return mayHoldHalves ? MendHalves([.. utf8]) : utf8;
    }

    private static byte[] MendHalves(byte[] utf8)
    {
        for (var at = 0; at < utf8.Length; at++)
        {
            if (utf8[at] != '\\')
                continue;
            var isHalf = IsEscape(utf8, at, "89abcdef"u8);
            if (
                isHalf
                && IsEscape(utf8, at, "89ab"u8)
                && IsEscape(utf8, at + EscapeLength, "cdef"u8)
            )
                at += EscapeLength;
            else if (isHalf)
                "\\ufffd"u8.CopyTo(utf8.AsSpan(at));
            at++;
        }
        return utf8;
    }

    /// <summary>Whether an escape such as \ud83c begins here, with one of these as its second digit.</summary>
    private static bool IsEscape(byte[] utf8, int at, ReadOnlySpan<byte> secondDigits) =>
        at + EscapeLength <= utf8.Length
        && utf8.AsSpan(at).StartsWith("\\u"u8)
        && (utf8[at + 2] | 0x20) == 'd'
        && secondDigits.Contains((byte)(utf8[at + 3] | 0x20));
}
