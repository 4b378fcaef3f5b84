using System.Buffers.Binary;
using System.Diagnostics;
using System.IO.Compression;
using Lanternfall.Engine.Drawing;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// Resources that come in one file and can go again: a ZIP archive with files as they would lie in the content folder. While
/// it is open, its resources are found by their paths like all others, which come first. It holds data alone: shaders, which
/// are programs for the graphics card, are always the game's own.
/// </summary>
public sealed class ResourceBundle
{
    private const int MostFiles = 20_000;
    private const int MostFolders = 2_000;

    /// <summary>Of all sounds. They are read whole, and take several times their size until they are unpacked.</summary>
    private const long MostSound = 1 << 27;

    /// <summary>Of all that is neither picture nor sound nor film.</summary>
    private const long MostText = 1 << 25;
    private const int MostInEachOther = 16;
    private const long MostBytes = 1L << 30;

    /// <summary>Of all pictures in all that are open: half a gigabyte, should all be seen at once.</summary>
    private const long MostPixels = 1L << 27;

    /// <summary>Before the number of the program that unpacked a bundle.</summary>
    private const string Prefix = "Lanternfall-bundle-";

    private readonly Resources resources;
    private readonly DirectoryInfo unpacked;
    private readonly ResourceFolder folder;

    private ResourceBundle(Resources resources, DirectoryInfo unpacked, string[] names, long pixels)
    {
        this.resources = resources;
        this.unpacked = unpacked;
        folder = resources.Add(unpacked.FullName, pixels);
        Names = names;
    }

    /// <summary>The paths of its files, with their endings, in the order in which they were packed.</summary>
    public IReadOnlyList<string> Names { get; }

    public bool IsOpen { get; private set; } = true;

    /// <summary>Takes its time for a big one, so it may be done on any thread.</summary>
    /// <exception cref="InvalidDataException">The file is no bundle, or holds what no bundle should.</exception>
    /// <exception cref="IOException">The file cannot be read, or there is no room for it beside the others.</exception>
    /// <param name="onProgress">Told the part that is done, from 0 to 1.</param>
    /// <param name="mostBytes">The largest that its files may be together.</param>
    public static ResourceBundle Open(
        Resources resources,
        string path,
        Action<float>? onProgress = null,
        long mostBytes = MostBytes
    )
    {
        var unpacked = Directory.CreateTempSubdirectory($"{Prefix}{Environment.ProcessId}-");
        try
        {
            CheckDirectory(path);
            using var archive = ZipFile.OpenRead(path);
            var names = Unpack(archive, unpacked.FullName, onProgress, mostBytes, out long pixels);
            if (pixels + resources.AddedPixels > MostPixels)
                throw new IOException("The pictures of all open bundles are too large");
            return new ResourceBundle(resources, unpacked, names, pixels);
        }
        catch
        {
            unpacked.Delete(recursive: true);
            throw;
        }
    }

    /// <summary>Deletes the files of bundles that programs had open when they were killed.</summary>
    public static void ClearLeftBehind()
    {
        foreach (var folder in new DirectoryInfo(Path.GetTempPath()).GetDirectories(Prefix + "*"))
            if (
                int.TryParse(folder.Name[Prefix.Length..].Split('-')[0], out int program)
                && !IsRunning(program)
            )
                Delete(folder);
    }

    /// <summary>As <see cref="Resources.Load{T}"/>, from this bundle alone.</summary>
    public T? Load<T>(string path)
        where T : class => (T?)resources.LoadFrom([folder], typeof(T), path);

    /// <summary>The path of the first asset of this kind that has the text in its name, in any letter case.</summary>
    public string? Find<T>(string part)
        where T : class
    {
        foreach (var name in Names)
            if (
                name.Contains(part, StringComparison.OrdinalIgnoreCase)
                && resources.PathOf<T>(name) is { } path
            )
                return path;
        return null;
    }

    /// <summary>Its resources are found no more. Those that were loaded stay usable.</summary>
    public void Close()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        resources.Remove(folder);
        // Thousands of files take their time.
        Task.Run(() => Delete(unpacked));
    }

    private static bool IsRunning(int program)
    {
        try
        {
            using var process = Process.GetProcessById(program);
            return !process.HasExited;
        }
        catch (ArgumentException)
        {
            return false;
        }
    }

    private static void Delete(DirectoryInfo folder)
    {
        try
        {
            folder.Delete(recursive: true);
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"A bundle's files stay behind: {refusal.Message}");
        }
    }

    /// <summary>
    /// An archive ends with a list of all its files, which is read whole. This tells beforehand whether it is too long, for a
    /// small file can list millions.
    /// </summary>
    private static void CheckDirectory(string path)
    {
        const int lastWords = 22;
        const int longestRemark = ushort.MaxValue;
        const int longestLine = 300;
        using var file = File.OpenRead(path);
        var end = new byte[Math.Min(file.Length, lastWords + longestRemark)];
        file.Seek(-end.Length, SeekOrigin.End);
        file.ReadExactly(end);
        int place = end.AsSpan(0, Math.Max(0, end.Length - lastWords + 4))
            .LastIndexOf("PK\x05\x06"u8);
        if (place < 0)
            throw new InvalidDataException("The file is no archive");
        uint start = BinaryPrimitives.ReadUInt32LittleEndian(end.AsSpan(place + 16));
        long length = file.Length - end.Length + place - start;
        if (length > MostFiles * longestLine || start == uint.MaxValue)
            throw new InvalidDataException("The bundle has too many files");
    }

    private static string[] Unpack(
        ZipArchive archive,
        string folder,
        Action<float>? onProgress,
        long left,
        out long pixels
    )
    {
        var files = archive.Entries.Where(entry => !entry.FullName.EndsWith('/')).ToArray();
        if (files.Length > MostFiles)
            throw new InvalidDataException($"The bundle has over {MostFiles} files");
        CheckFolders(files);
        if (
            Array.Exists(
                files,
                file => file.Name.EndsWith(".sksl", StringComparison.OrdinalIgnoreCase)
            )
        )
            throw new InvalidDataException("The bundle has a shader");
        pixels = 0;
        var room = new Dictionary<FileKind, long>
        {
            [FileKind.Seen] = left,
            [FileKind.Heard] = MostSound,
            [FileKind.Read] = MostText,
        };
        for (int i = 0; i < files.Length; i++)
        {
            var kind = KindOf(files[i].Name);
            long size = Unpack(files[i], folder, Math.Min(left, room[kind]));
            left -= size;
            room[kind] -= size;
            pixels += Picture.CountPixels(Path.Combine(folder, files[i].FullName));
            if (pixels > MostPixels)
                throw new InvalidDataException("The pictures of the bundle are too large");
            onProgress?.Invoke((i + 1f) / files.Length);
        }
        return [.. files.Select(file => file.FullName)];
    }

    private static FileKind KindOf(string file) =>
        Path.GetExtension(file).ToLowerInvariant() switch
        {
            ".webm" or ".png" or ".webp" or ".jpg" or ".gif" => FileKind.Seen,
            ".ogg" or ".mp3" or ".wav" => FileKind.Heard,
            _ => FileKind.Read,
        };

    /// <summary>A short name can stand for a hundred folders, and each takes its room on the disk.</summary>
    private static void CheckFolders(ZipArchiveEntry[] files)
    {
        if (Array.Exists(files, file => file.FullName.Count('/') > MostInEachOther))
            throw new InvalidDataException("The bundle has too many folders in each other");
        var folders = new HashSet<string>();
        foreach (var file in files)
            for (
                var folder = Path.GetDirectoryName(file.FullName);
                !string.IsNullOrEmpty(folder) && folders.Add(folder);
                folder = Path.GetDirectoryName(folder)
            )
                if (folders.Count > MostFolders)
                    throw new InvalidDataException("The bundle has too many folders");
    }

    /// <summary>Gives the number of bytes, which the archive itself may not tell truly.</summary>
    private static long Unpack(ZipArchiveEntry entry, string folder, long mostBytes)
    {
        var path =
            PathGuard.Resolve(folder, entry.FullName)
            ?? throw new InvalidDataException($"The bundle has a file named {entry.FullName}");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var packed = entry.Open();
        using var file = File.Create(path);
        var piece = new byte[64 * 1024];
        int count;
        while ((count = packed.Read(piece)) > 0)
        {
            file.Write(piece, 0, count);
            if (file.Length > mostBytes)
                throw new InvalidDataException("The bundle has too many bytes");
        }
        return file.Length;
    }

    private enum FileKind
    {
        /// <summary>Films are never read whole, and the pixels of pictures are counted.</summary>
        Seen,
        Heard,
        Read,
    }
}
