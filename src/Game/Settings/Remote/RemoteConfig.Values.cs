using System.Globalization;
using System.Text.Json;
using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using SkiaSharp;

namespace Lanternfall.Game.Settings;

/// <summary>
/// Single values. The last one seen under each key is kept in the preferences; one bundle of JSON can override them all.
/// </summary>
public sealed partial class RemoteConfig
{
    /// <summary>Banners for the first screen, as JSON.</summary>
    public const string BannersKey = "banner";

    private const string BundleKey = "MULTI_CONFIG";
    private const int LongestKey = 12;

    /// <summary>Read once, as every single value asks for it.</summary>
    [Cache]
    private static (string Text, JsonTree Values) bundle = ("", default);

    public static string GetRemoteString(string key, string missing = "")
    {
        if (key.Length > LongestKey)
            Log.Error("ERROR : KEY IS NOT ALLOW THAN 12");
        var value = GetLastValue(key, missing);
        return key == BundleKey ? value : GetOverride(key) ?? value;
    }

    /// <summary>Whether a feature is there. All are until a value takes them away.</summary>
    public static bool IsOn(RemoteFeatureKey feature) =>
        GetRemoteInt(GameUtils.GetEnumDescription(feature), 1) > 0;

    public static int GetRemoteInt(string key, int missing) =>
        int.TryParse(GetRemoteString(key), CultureInfo.InvariantCulture, out int value)
            ? value
            : missing;

    public static float GetRemoteFloat(string key, float missing)
    {
        if (ReadNumber(GetRemoteString(key)) is not { } value)
            return missing;
        Log.Info($"{key} = {value}");
        return value;
    }

    public static SKColorF GetRemoteColor(string key, SKColorF missing) =>
        HtmlColor.Read(GetRemoteString(key)) ?? missing;

    public static string GetRemoteConfigsValueAsString(string key, string missing) =>
        AnalyticsService.Instance.GetRemoteConfigsValueAsString(key, missing);

    /// <summary>Separated by commas. What is no number among them does not count.</summary>
    private static float[] GetRemoteNumbers(string key, float[] missing)
    {
        var pieces = GetRemoteString(key).Split(',');
        float[] numbers = [.. pieces.Select(ReadNumber).OfType<float>()];
        return numbers.Length > 0 ? numbers : missing;
    }

    /// <summary>"NaN" and "Infinity" are none.</summary>
    private static float? ReadNumber(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float number)
        && float.IsFinite(number)
            ? number
            : null;

    /// <summary>None unless it is an object.</summary>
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

    private static string GetLastValue(string key, string missing)
    {
        var preferences = World.Current.Preferences;
        var last = preferences.GetText(key, missing);
        if (!IsRemoteConfigsReady)
            return last;
        bool keepsLast = GameConfig.LOAD_LAST_REMOTE_CONFIG_FROM_MEMORY > 0;
        var value = GetRemoteConfigsValueAsString(key, keepsLast ? last : missing);
        preferences.SetText(key, value);
        return value;
    }

    private static string? GetOverride(string key)
    {
        var text = GetRemoteString(BundleKey).TrimStart();
        if (text != bundle.Text)
            bundle = (text, Parse(text));
        return bundle.Values[key] is { Exists: true } found ? found.AsText() : null;
    }
}
