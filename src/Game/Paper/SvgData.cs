using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;

namespace Lanternfall.Game.Paper;

/// <summary>
/// Lets <see cref="Shapes.Svg(SvgData)"/> take computed points in an interpolated text: they keep their decimal
/// point, whatever the language of the machine.
/// </summary>
[InterpolatedStringHandler]
public readonly ref struct SvgData(int literalLength, int formattedCount)
{
    private readonly StringBuilder text = new(literalLength + formattedCount * 8);

    public void AppendLiteral(string part) => text.Append(part);

    public void AppendFormatted(float number) =>
        text.Append(number.ToString(CultureInfo.InvariantCulture));

    public override string ToString() => text.ToString();
}
