using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Profile;

/// <summary>
/// Base of the stores that keep their state in the preferences: 32-bit integers, single-precision numbers and texts.
/// Nothing is saved before somebody asks the preferences for it.
/// </summary>
public abstract class PrefsValue : IApplicationStorage
{
    private static Preferences Preferences => World.Current.Preferences;

    /// <exception cref="NotSupportedException">The value is of another type.</exception>
    /// <exception cref="InvalidCastException">The value is an integer of another width.</exception>
    public virtual void Set(string key, object value)
    {
        switch (Type.GetTypeCode(value.GetType()))
        {
            case TypeCode.Int16 or TypeCode.Int32 or TypeCode.Int64:
                Preferences.SetInt(key, (int)value);
                break;
            case TypeCode.Single:
                Preferences.SetFloat(key, (float)value);
                break;
            case TypeCode.String:
                Preferences.SetText(key, (string)value);
                break;
            default:
                throw new NotSupportedException($"Unsupport type: {value.GetType().Name}");
        }
    }

    /// <exception cref="NotSupportedException">The type is another one.</exception>
    /// <exception cref="InvalidCastException">The type is an integer of another width.</exception>
    public virtual T Get<T>(string key, T defaultValue)
    {
        object? missing = defaultValue;
        object value = Type.GetTypeCode(typeof(T)) switch
        {
            TypeCode.Int16 or TypeCode.Int32 or TypeCode.Int64 => Preferences.GetInt(
                key,
                (int)missing!
            ),
            TypeCode.Single => Preferences.GetFloat(key, (float)missing!),
            TypeCode.String => Preferences.GetText(key, (string?)missing ?? ""),
            var other => throw new NotSupportedException(
                $"Unsupport type: {typeof(T).Name}, {other}"
            ),
        };
        return (T)value;
    }

    public virtual void Delete(string key) => Preferences.Delete(key);

    public virtual IEnumerable<BackupData> EnumerateBackupData() => [];

    /// <summary>0 or an empty text where there is nothing. Any type but integers and single precision reads as text.</summary>
    public static object GetByTypeCode(string key, TypeCode type) =>
        type switch
        {
            TypeCode.Int16 or TypeCode.Int32 or TypeCode.Int64 => Preferences.GetInt(key),
            TypeCode.Single => Preferences.GetFloat(key),
            _ => Preferences.GetText(key),
        };

    /// <summary>Writes what came from another device; a number that cannot be read becomes 0. Never fails.</summary>
    public static void SetFromText(string key, string text, TypeCode type) =>
        Guard.Run(() =>
        {
            if (type is TypeCode.Int16 or TypeCode.Int32 or TypeCode.Int64)
                Preferences.SetInt(key, Read<int>(text, NumberStyles.Integer));
            else if (type == TypeCode.Single)
                Preferences.SetFloat(key, Read<float>(text, NumberStyles.Float));
            else
                Preferences.SetText(key, text);
        });

    /// <summary>Older backups have numbers as their device wrote them.</summary>
    private static T Read<T>(string text, NumberStyles style)
        where T : struct, INumber<T> =>
        T.TryParse(text, style, CultureInfo.InvariantCulture, out var number)
        || T.TryParse(text, style, CultureInfo.CurrentCulture, out number)
            ? number
            : T.Zero;
}
