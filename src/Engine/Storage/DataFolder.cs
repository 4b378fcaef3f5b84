using System.Security.Cryptography;
using System.Text;
using Lanternfall.Engine.Platform;

namespace Lanternfall.Engine.Storage;

/// <summary>The folder that holds everything the game keeps on this device.</summary>
public sealed class DataFolder
{
    /// <summary>How Linux, macOS and Windows say it.</summary>
    private static readonly int[] HeldByAnother = [11, 35, unchecked((int)0x80070020)];

    private const string IdFile = "device-id";
    private const string KeyFile = "device-key";

    private readonly Lazy<string> deviceKey;
    private string? deviceId;

    /// <param name="named">A folder to use in place of the platform's usual one for this user.</param>
    /// <exception cref="CannotPlayException">It can't be made, or nobody can read now who plays here.</exception>
    public DataFolder(string? named = null)
    {
        Path = System.IO.Path.GetFullPath(string.IsNullOrEmpty(named) ? UsualFolder() : named);
        try
        {
            Directory.CreateDirectory(Path);
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            throw new CannotPlayException(
                $"The folder {Path} for your progress can't be made: {refusal.Message}"
            );
        }
        try
        {
            var key = Find(KeyFile);
            deviceKey = new(() => key ?? Make(KeyFile));
            deviceId = Find(IdFile);
        }
        catch (IOException refusal)
        {
            throw new CannotPlayException($"Your progress can't be read: {refusal.Message}");
        }
    }

    public string Path { get; }

    /// <summary>
    /// Who plays here, to others: a random text that says nothing about the device. It stays the same until the player moves.
    /// </summary>
    public string DeviceId => deviceId ??= Make(IdFile);

    /// <summary>
    /// Proves to a server that it is this device that speaks: others know the id, but never this. It is as random, lasts as
    /// long as the folder does, whoever plays, and must not be logged.
    /// </summary>
    public string DeviceKey => deviceKey.Value;

    /// <summary>From now on somebody else plays here.</summary>
    /// <param name="id">As <see cref="MakeId"/> makes them. Any other text changes nothing.</param>
    /// <exception cref="IOException">It lasts only for this run.</exception>
    public void Become(string id)
    {
        if (!Guid.TryParseExact(id, "N", out var known))
            return;
        deviceId = known.ToString("N");
        Save(IdFile, deviceId);
    }

    /// <summary>32 random digits.</summary>
    public static string MakeId() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    /// <summary>
    /// Keeps other games out until it is disposed: two that save to one folder would undo each other's progress. Where the
    /// disk takes no file, there is nothing to undo.
    /// </summary>
    /// <exception cref="CannotPlayException">Another game has the folder.</exception>
    public IDisposable? Claim()
    {
        try
        {
            return new FileStream(
                System.IO.Path.Combine(Path, "lock"),
                FileMode.OpenOrCreate,
                FileAccess.ReadWrite,
                FileShare.None
            );
        }
        catch (IOException refusal) when (HeldByAnother.Contains(refusal.HResult))
        {
            throw new CannotPlayException("Lanternfall is running already");
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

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

    private string? Find(string file) =>
        SafeFile.Load(
            System.IO.Path.Combine(Path, file),
            bytes => Guid.Parse(Encoding.UTF8.GetString(bytes)).ToString("N")
        );

    /// <summary>A random text of 32 digits that is made once and then kept in this file.</summary>
    private string Make(string file)
    {
        var made = MakeId();
        try
        {
            Save(file, made);
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The {file} cannot be saved and lasts only for this run: {refusal.Message}");
        }
        return made;
    }

    private void Save(string file, string text) =>
        SafeFile.Save(System.IO.Path.Combine(Path, file), Encoding.UTF8.GetBytes(text));
}
