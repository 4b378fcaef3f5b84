using System.Text;

namespace Lanternfall.Engine.Storage;

/// <summary>The folder that holds everything the game keeps on this device.</summary>
public sealed class DataFolder
{
    private readonly Lazy<string> deviceId;

    /// <param name="named">A folder to use in place of the platform's usual one for this user.</param>
    public DataFolder(string? named = null)
    {
        Path = System.IO.Path.GetFullPath(string.IsNullOrEmpty(named) ? UsualFolder() : named);
        Directory.CreateDirectory(Path);
        deviceId = new(FindDeviceId);
    }

    public string Path { get; }

    /// <summary>A random text that stays the same as long as the folder does; it says nothing about the device.</summary>
    public string DeviceId => deviceId.Value;

    private static string UsualFolder()
    {
        var ofUser = Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData,
            Environment.SpecialFolderOption.DoNotVerify
        );
        return System.IO.Path.Combine(
            ofUser.Length > 0 ? ofUser : AppContext.BaseDirectory,
            "Lanternfall"
        );
    }

    private string FindDeviceId()
    {
        var path = System.IO.Path.Combine(Path, "device-id");
        var known = SafeFile.Load(
            path,
            bytes => Guid.Parse(Encoding.UTF8.GetString(bytes)).ToString("N")
        );
        if (known is not null)
            return known;
        var id = Guid.NewGuid().ToString("N");
        try
        {
            SafeFile.Save(path, Encoding.UTF8.GetBytes(id));
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Log.Error(
                $"The device id cannot be saved and lasts only for this run: {refusal.Message}"
            );
        }
        return id;
    }
}
