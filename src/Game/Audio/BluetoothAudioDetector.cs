namespace Lanternfall.Game.Audio;

/// <summary>Wireless speakers are late, and the system does not always tell by how much.</summary>
public static class BluetoothAudioDetector
{
    /// <summary>False where the system does not tell what kind of output it has.</summary>
    public static bool IsBluetoothOutputConnected() => false;
}
