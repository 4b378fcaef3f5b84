using System.Globalization;
using System.Reflection;

namespace Lanternfall.Game.Frame;

/// <summary>Fills records from named values, as some services send them.</summary>
public static class DictionaryObjectMapper
{
    /// <summary>
    /// Gives each public field the value of exactly its name. What names no field, and what a field cannot take, is passed
    /// over.
    /// </summary>
    public static void Fill(object record, IReadOnlyDictionary<string, object?> values)
    {
        foreach (
            var field in record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
        )
        {
            if (!values.TryGetValue(field.Name, out var value))
                continue;
            if (field.FieldType != typeof(int))
            {
                if (
                    value == null
                        ? !field.FieldType.IsValueType
                        : field.FieldType.IsInstanceOfType(value)
                )
                    field.SetValue(record, value);
            }
            else if (
                decimal.TryParse(
                    Convert.ToString(value, CultureInfo.InvariantCulture),
                    CultureInfo.InvariantCulture,
                    out var number
                ) && number is >= int.MinValue and <= int.MaxValue
            )
                field.SetValue(record, (int)number);
        }
    }
}
