using System.Reflection;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using SkiaSharp;

namespace Lanternfall.Game.Settings;

/// <summary>Fills each field of <see cref="GameConfig"/> that has a <see cref="RemoteAttribute"/>.</summary>
public sealed partial class RemoteConfig
{
    private const string LateDevices = "ADJLATIMED";
    private const string LateBluetooth = "ADJLABTIMED";

    private static readonly FieldInfo[] candidates =
    [
        // First, as it says what counts when a key has no value any more.
        typeof(GameConfig).GetField(nameof(GameConfig.LOAD_LAST_REMOTE_CONFIG_FROM_MEMORY))!,
        .. typeof(GameConfig).GetFields(),
        .. typeof(GameConfig.Online).GetFields(),
    ];

    private static readonly RetunedField[] fields =
    [
        .. from field in candidates.Distinct()
        let remote = field.GetCustomAttribute<RemoteAttribute>()
        where remote != null
        select new RetunedField(field, remote),
    ];

    [Cache]
    private static readonly Lazy<HashSet<string>> keys = new(() =>
        [
            .. fields.Select(one => one.Remote.Key),
            .. Enum.GetValues<RemoteFeatureKey>().Select(one => GameUtils.GetEnumDescription(one)),
            LateDevices,
            LateBluetooth,
            BannersKey,
            BundleKey,
        ]
    );

    /// <summary>Whether a preference is only the last value of one of these.</summary>
    public static bool IsKey(string preference) => keys.Value.Contains(preference);

    /// <summary>What has no value, or one that cannot be read, stays as it is.</summary>
    public static void LoadNewConfig()
    {
        foreach (var (field, remote) in fields)
            field.SetValue(null, Read(remote, field.GetValue(null)));
        LoadLatencies(World.Current.Resources.Load<TextAsset>("audio_latency_data")?.Text);
    }

    private static object Read(RemoteAttribute remote, object? now) =>
        now switch
        {
            int number => (int)remote.Hold(GetRemoteInt(remote.Key, number)),
            float number => (float)remote.Hold(GetRemoteFloat(remote.Key, number)),
            float[] numbers => GetRemoteNumbers(remote.Key, numbers),
            string text => GetRemoteString(remote.Key, text),
            SKColorF color => GetRemoteColor(remote.Key, color),
            _ => throw new NotSupportedException($"No remote value can be like {remote.Key}."),
        };

    /// <summary>Devices that are known to be late. Remote ones come before those of the game's own table.</summary>
    private static void LoadLatencies(string? table)
    {
        var known = Parse(table ?? "");
        TakeLatency(known["device"], ref GameConfig.DEFAULT_LATENCY_TIME);
        TakeLatency(known["bluetooth"], ref GameConfig.DEFAULT_LATENCY_BLUETOOTH_TIME);
        TakeLatency(Parse(GetRemoteString(LateDevices)), ref GameConfig.DEFAULT_LATENCY_TIME);
        TakeLatency(
            Parse(GetRemoteString(LateBluetooth)),
            ref GameConfig.DEFAULT_LATENCY_BLUETOOTH_TIME
        );
    }

    private static void TakeLatency(JsonTree byModel, ref float field) =>
        field = byModel[ApplicationInfo.DeviceModel].AsFloat(field);

    private sealed record RetunedField(FieldInfo Field, RemoteAttribute Remote);
}
