using System.Text.Json;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using SkiaSharp;

namespace Lanternfall.Game.Settings;

public sealed partial class RemoteConfig
{
    /// <summary>What has no value, or one that cannot be read, stays as it is.</summary>
    public static void LoadNewConfig()
    {
        // First, as it says what counts when a key has no value any more.
        Take("LLRCFM", ref GameConfig.LOAD_LAST_REMOTE_CONFIG_FROM_MEMORY);
        LoadSettings();
        LoadPlaying();
        LoadHealth();
        LoadEconomy();
        LoadAds();
        LoadFeatures();
        LoadAddresses();
        LoadCatalogue();
        LoadCoinBoosts();
        LoadLatencies(World.Current.Resources.Load<TextAsset>("audio_latency_data")?.Text);
    }

    private static void Take(string key, ref int field) => field = GetRemoteInt(key, field);

    private static void Take(string key, ref float field) => field = GetRemoteFloat(key, field);

    /// <summary>Held to what a song can still be played with.</summary>
    private static void Take(string key, ref int field, int least, int most) =>
        field = Math.Clamp(GetRemoteInt(key, field), least, most);

    /// <inheritdoc cref="Take(string, ref int, int, int)"/>
    private static void Take(string key, ref float field, float least, float most) =>
        field = Math.Clamp(GetRemoteFloat(key, field), least, most);

    private static void Take(string key, ref string field) => field = GetRemoteString(key, field);

    private static void Take(string key, ref SKColorF field) => field = GetRemoteColor(key, field);

    /// <summary>What testers can switch off or lead elsewhere.</summary>
    private static void LoadCatalogue()
    {
        if (LocalProgressStore.IsEnableRemoteConfigLoadSongData())
            Take("ETLSD", ref GameConfig.ENABLE_TO_LOAD_SONG_DATA);
        else
            GameConfig.ENABLE_TO_LOAD_SONG_DATA = 0;
        if (LocalProgressStore.IsEnableRemoteConfigCharacterCloudUrl())
            Take(
                "CHACU",
                ref GameConfig.CHARACTER_CLOUD_URL,
                LocalProgressStore.GetDebugCharacterCloudUrl()
            );
        Take("SONGDTURL", ref GameConfig.SONG_DATA_URL, LocalProgressStore.GetDebugSongDataUrl());
        Take(
            "SONGDTBURL",
            ref GameConfig.SONG_DATA_BACKUP_URL,
            LocalProgressStore.GetDebugSongDataBackupUrl()
        );
    }

    private static void Take(string key, ref string field, string debugValue)
    {
        if (debugValue.Length > 0)
            field = debugValue;
        else
            Take(key, ref field);
    }

    /// <summary>What is no number among them does not count.</summary>
    private static void LoadCoinBoosts()
    {
        var boosts = new List<float>();
        foreach (var piece in GetRemoteString("LCOINBRBA").Split(','))
            if (ReadNumber(piece) is { } boost)
                boosts.Add(boost);
        if (boosts.Count > 0)
            GameConfig.LIST_COIN_BOOST_RATE_BY_ADS = [.. boosts];
    }

    /// <summary>Devices that are known to be late. Remote ones come before those of the game's own table.</summary>
    private static void LoadLatencies(string? table)
    {
        var known = Parse(table ?? "");
        TakeLatency(known["device"], ref GameConfig.DEFAULT_LATENCY_TIME);
        TakeLatency(known["bluetooth"], ref GameConfig.DEFAULT_LATENCY_BLUETOOTH_TIME);
        TakeLatency(Parse(GetRemoteString("ADJLATIMED")), ref GameConfig.DEFAULT_LATENCY_TIME);
        TakeLatency(
            Parse(GetRemoteString("ADJLABTIMED")),
            ref GameConfig.DEFAULT_LATENCY_BLUETOOTH_TIME
        );
    }

    private static void TakeLatency(JsonTree byModel, ref float field) =>
        field = byModel[ApplicationInfo.DeviceModel].AsFloat(field);

    private static JsonTree Parse(string json)
    {
        try
        {
            return json.StartsWith('{') ? JsonTree.Parse(json) : default;
        }
        catch (JsonException)
        {
            return default;
        }
    }
}
