using System.ComponentModel;
using System.Diagnostics;
using System.Text.Json;

namespace Lanternfall.Engine.Sound;

/// <summary>Asks the system whether its default output is a wireless one, which SDL doesn't tell.</summary>
public static class WirelessOutput
{
    /// <summary>None where the system gives no answer. Takes a while.</summary>
    public static bool? Find()
    {
        if (OperatingSystem.IsLinux())
            return ReadSink(Ask("pactl", "get-default-sink"));
        if (OperatingSystem.IsMacOS())
            return ReadProfile(Ask("system_profiler", "SPAudioDataType -json"));
        if (OperatingSystem.IsWindows())
            return ReadEnumerator(WindowsOutput.FindEnumerator());
        return null;
    }

    /// <param name="name">As the sound server of Linux calls its output, such as "bluez_output.AC_12_2F.1".</param>
    public static bool? ReadSink(string name) =>
        name.Trim() is { Length: > 0 } sink and not "@DEFAULT_SINK@"
            ? sink.StartsWith("bluez", StringComparison.Ordinal)
            : null;

    /// <param name="json">All that macOS knows of its sound devices.</param>
    public static bool? ReadProfile(string json)
    {
        if (json.Length == 0)
            return null;
        using var profile = JsonDocument.Parse(json);
        foreach (var group in profile.RootElement.GetProperty("SPAudioDataType").EnumerateArray())
        foreach (var device in group.GetProperty("_items").EnumerateArray())
            if (device.TryGetProperty("coreaudio_default_audio_output_device", out _))
                return device.TryGetProperty("coreaudio_device_transport", out var way)
                    && way.GetString() == "coreaudio_device_type_bluetooth";
        return null;
    }

    /// <param name="name">What Windows has its output from. Some bring wired and wireless ones alike, such as "INTELAUDIO".</param>
    public static bool? ReadEnumerator(string name) =>
        name.StartsWith("BTH", StringComparison.OrdinalIgnoreCase) ? true
        : name.ToUpperInvariant() is "HDAUDIO" or "USB" ? false
        : null;

    private static string Ask(string program, string question)
    {
        try
        {
            using var asked = Process.Start(
                new ProcessStartInfo(program, question)
                {
                    RedirectStandardOutput = true,
                    RedirectStandardError = true,
                }
            )!;
            return asked.StandardOutput.ReadToEnd();
        }
        catch (Win32Exception)
        {
            // There is no such program here.
            return "";
        }
    }
}
