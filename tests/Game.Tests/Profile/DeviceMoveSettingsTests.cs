/*
 * Finds by reflection which settings of SettingController are stored under keys that a backup
 * doesn't collect, and compares them with the list of those that belong to the machine. KeysOf
 * changes a setting and sees which stored keys differ; the backup is collected afterwards and
 * searched for those keys.
 */
using System.Globalization;
using System.Reflection;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Profile;

/// <summary>Whoever adds a setting sees to it that it goes with the player, or adds it to those that belong to a machine.</summary>
public sealed class DeviceMoveSettingsTests : GameTest
{
    private static readonly string[] OfTheMachine =
    [
        nameof(SettingController.CurrentLanguage),
        nameof(SettingController.FPS),
        nameof(SettingController.IsUseMainServer),
        nameof(SettingController.Quality),
    ];

    public DeviceMoveSettingsTests() => new GameObject("level").Add<LevelController>();

    [Fact]
    public void EverySettingOfThePlayerMovesToAnotherDevice()
    {
        // IsPrimitive lets bools and numbers through, but no strings or enums. ToDictionary runs
        // KeysOf at once, so the changed values are stored before the backup is collected.
        var settings = typeof(SettingController)
            .GetProperties(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
            .Where(setting => setting.CanWrite && setting.PropertyType.IsPrimitive)
            .ToDictionary(setting => setting.Name, KeysOf);
        var moved = new BackupDataCollection("");
        moved.CollectBackupDatas();

        // One key left behind is enough to list a setting; a setting that changed no key isn't
        // listed.
        var left =
            from setting in settings
            from key in setting.Value
            where moved.backupDatas.TrueForAll(entry => entry.key != key)
            select setting.Key;
        Assert.Equal(OfTheMachine.Order(), left.Distinct().Order());
    }

    [Fact]
    public void HowLateItsSpeakersAreIsOfTheMachineToo()
    {
        // 42 is looked for as a value, so the name of its key doesn't matter.
        SettingController.SetTimeNoteDelay(42, "");
        var moved = new BackupDataCollection("");
        moved.CollectBackupDatas();
        Assert.DoesNotContain(moved.backupDatas, entry => entry.data == "42");
    }

    /// <summary>Under which the setting is stored when it changes.</summary>
    private List<string> KeysOf(PropertyInfo setting)
    {
        var before = World.Preferences.Keys.ToDictionary(key => key, World.Preferences.Find);
        var value = setting.GetValue(null);
        // The new value has to differ, or no key would change: true becomes false, 60 becomes 61.
        object other = value is bool isOn
            ? !isOn
            : Convert.ChangeType(
                Convert.ToDouble(value, CultureInfo.InvariantCulture) + 1,
                setting.PropertyType,
                CultureInfo.InvariantCulture
            );
        setting.SetValue(null, other);
        // A key that wasn't there before is compared with null, and so counts as changed.
        return
        [
            .. World.Preferences.Keys.Where(key =>
                !Equals(before.GetValueOrDefault(key), World.Preferences.Find(key))
            ),
        ];
    }
}
