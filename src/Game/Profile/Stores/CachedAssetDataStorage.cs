/*
 * Keeps one write time per sanitized address and compares it with the device's UTC clock; an entry
 * without a readable time counts as expired.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

public sealed class CachedAssetDataStorage : PrefsValue, ICachedAssetDataStorage
{
    public bool IsExpired(string address) =>
        IsExpired(address, GameConfig.NUM_HOUR_EXPIRE_SONGDATA);

    /// <summary>
    /// The limit itself still passes: with 24 hours, an age of 24.0 is good and 24.1 is not.
    /// </summary>
    public bool IsExpired(string address, int hours) =>
        StoredTime.HoursBetween(Get(KeyOf(address), ""), World.Current.Device.UtcNow) is not { } age
        || age > hours;

    public void SetCachedTime(DateTime time, string address) =>
        Set(KeyOf(address), StoredTime.Write(time));

    private static string KeyOf(string address) =>
        "CachedAssetDataKey/" + GameUtils.SanitizeFileName(address);
}
