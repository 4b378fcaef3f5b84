using System.Globalization;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Profile;

/// <summary>One preference on its way to another device.</summary>
public class BackupData
{
    public string? data;
    public string? key;

    /// <summary>Travels as its number.</summary>
    public TypeCode typeCode = TypeCode.String;

    /// <summary>The preference as it stands; an <see cref="EmptyBackupData"/> when there is none.</summary>
    public static BackupData Create(string key, TypeCode type)
    {
        if (key.Length == 0 || !World.Current.Preferences.Has(key))
            return new EmptyBackupData();
        var value = PrefsValue.GetByTypeCode(key, type);
        return new BackupData
        {
            key = key,
            data = Convert.ToString(value, CultureInfo.InvariantCulture),
            typeCode = type,
        };
    }

    public void DeleteLocal()
    {
        if (key != null)
            World.Current.Preferences.Delete(key);
    }

    /// <summary>Keeps it on this device. What no backup has is passed over.</summary>
    public void WriteLocal()
    {
        if (string.IsNullOrEmpty(data))
            return;
        if (BackupFiles.IsFile(key))
            BackupFiles.Write(this);
        else if (BackupPreferences.Moves(key))
            PrefsValue.SetFromText(key!, data, typeCode);
    }
}
