using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Audio;

/// <summary>Wireless speakers are late, and the system does not always tell by how much.</summary>
public static class BluetoothAudioDetector
{
    private const string Key = "is_bluetooth_output";

    /// <summary>Where the system does not say what kind of output it has, the player does, in the settings.</summary>
    public static bool IsBluetoothOutputConnected() =>
        World.Current.Sound.IsWireless ?? World.Current.Preferences.GetInt(Key) > 0;

    public static void Tell(bool isBluetooth) =>
        World.Current.Preferences.SetInt(Key, isBluetooth ? 1 : 0);
}
