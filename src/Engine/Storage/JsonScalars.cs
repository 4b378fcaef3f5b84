using System.Buffers.Text;
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Lanternfall.Engine.Storage;

/// <summary>What single values mean as numbers and flags, however they are written.</summary>
internal static class JsonScalars
{
    private static readonly double[] Powers =
    [
        .. Enumerable.Range(0, 15).Select(places => Math.Pow(10, places)),
    ];

    /// <summary>Whether it is a finite number, or a text that holds one. The number is 0 if not.</summary>
    /// <param name="raw">The value as it is written, without quotes.</param>
    public static bool TryNumber(JsonTokenType kind, ReadOnlySpan<byte> raw, out double number)
    {
        number = 0;
        var isNumber = kind switch
        {
            JsonTokenType.Number => TryShort(raw, out number)
                || Utf8Parser.TryParse(raw, out number, out _),
            JsonTokenType.String => double.TryParse(
                raw,
                NumberStyles.Float,
                CultureInfo.InvariantCulture,
                out number
            ),
            _ => false,
        };
        if (isNumber && double.IsFinite(number))
            return true;
        number = 0;
        return false;
    }

    /// <summary>False for 0, "false" and the empty text, true for anything else that is there.</summary>
    /// <param name="raw">The value as it is written, without quotes.</param>
    public static bool IsOn(JsonTokenType kind, ReadOnlySpan<byte> raw) =>
        kind switch
        {
            JsonTokenType.Number => TryNumber(kind, raw, out var number) && number != 0,
            JsonTokenType.String => !raw.IsEmpty && !Ascii.EqualsIgnoreCase(raw, "false"),
            _ => kind != JsonTokenType.False,
        };

    /// <summary>Most numbers are short decimals. Read as a fraction of whole numbers they come out exact, and quick.</summary>
    private static bool TryShort(ReadOnlySpan<byte> raw, out double number)
    {
        number = 0;
        if (raw.Length > Powers.Length)
            return false;
        long digits = 0;
        int point = raw.Length - 1;
        for (int i = raw[0] == '-' ? 1 : 0; i < raw.Length; i++)
            if (raw[i] is >= (byte)'0' and <= (byte)'9')
                digits = digits * 10 + raw[i] - '0';
            else if (raw[i] == '.')
                point = i;
            else
                return false;
        number = digits / Powers[raw.Length - 1 - point];
        if (raw[0] == '-')
            number = -number;
        return true;
    }
}
