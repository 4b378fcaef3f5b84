using Lanternfall.Engine;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Chart;

namespace Lanternfall.Serving.CloudSongs;

/// <summary>
/// Songs that the host has put into a folder, each with its files in one of its own. They may come, change and go at any time.
/// One that games could not play is left out, and the host is told why.
/// </summary>
internal sealed class SongFolders(string root)
{
    private const string Music = "Inst.ogg";
    private const string Voices = "Voices.ogg";
    private const string About = "song.json";

    /// <summary>In bytes. No song needs more.</summary>
    private const long LargestFile = 100 << 20;

    private static readonly string[] Levels = ["easy", "normal", "hard"];

    private readonly DirectoryInfo root = new(root);
    private readonly Lock order = new();
    private readonly Dictionary<string, SharedSong> known = [];

    /// <summary>What the host was told last of a song.</summary>
    private readonly Dictionary<string, string> complaints = [];

    /// <summary>The newest first.</summary>
    public SharedSong[] Read()
    {
        lock (order)
        {
            root.Refresh();
            if (!root.Exists)
                return [];
            var folders = root.EnumerateDirectories().OrderByDescending(one => one.CreationTimeUtc);
            return [.. folders.Select(one => Look(one.Name)).OfType<SharedSong>()];
        }
    }

    private SharedSong? Look(string name)
    {
        try
        {
            string[] names = [Music, Voices, .. Levels.Select(level => level + ".json"), About];
            var places = names.Select(file => Find(name, file)).ToArray();
            var files = Array.FindAll(places, file => file.Exists);
            // Those that are missing count too: a chart can be renamed.
            long version = places.Aggregate(
                0L,
                (sum, file) =>
                    31 * sum + (file.Exists ? file.Length + file.LastWriteTimeUtc.Ticks : 0)
            );
            if (known.GetValueOrDefault(name) is not { } song || song.Version != version)
                known[name] = song = ReadSong(name, files) with { Version = version };
            complaints.Remove(name);
            return song;
        }
        // Files can be broken in all kinds of ways, and one song must not take the others with it.
        catch (Exception reason)
        {
            if (complaints.GetValueOrDefault(name) != reason.Message)
                Log.Warning($"The song {name} is left out: {reason.Message}");
            complaints[name] = reason.Message;
            return null;
        }
    }

    private FileInfo Find(string song, string file) =>
        PathGuard.Resolve(root.FullName, $"{song}/{file}") is { } path
            ? new(path)
            : throw new InvalidDataException($"{file} lies at another place");

    private static string? FindFault(FileInfo file) =>
        file switch
        {
            { Length: > LargestFile } => "is too large",
            { Name: About } => null,
            { Name: Music or Voices } => SongFiles.IsWholeMusic(file.FullName)
                ? null
                : "is no Ogg Vorbis music, or not all of it",
            _ => LevelData.HasNotes(File.ReadAllText(file.FullName))
                ? null
                : "has no notes that can be read",
        };

    private SharedSong ReadSong(string name, FileInfo[] files)
    {
        foreach (var file in files)
            if (FindFault(file) is { } fault)
                throw new InvalidDataException($"{file.Name} {fault}");
        string[] levels = [.. Levels.Where(level => Has(level + ".json"))];
        if (!Has(Music) || levels.Length == 0)
            throw new InvalidDataException($"it needs {Music}, and easy, normal or hard.json");
        var folder = Path.Combine(root.FullName, name);
        var text = Has(About) ? File.ReadAllText(Path.Combine(folder, About)) : "{}";
        var about =
            JsonRecords.ReadOrNull<AboutSong>(text)
            ?? throw new InvalidDataException($"{About} can't be read");
        about.Check();
        return new(
            Shelf.NameOf(name),
            about.name.Length > 0 ? about.name : name,
            about.maker,
            Source: "",
            Speed: 1,
            about.stage,
            string.Join(' ', levels)
        )
        {
            Folder = folder,
            HasVoices = Has(Voices),
            Opponent = about.opponent,
            Girlfriend = about.girlfriend,
            Player = about.player,
        };

        bool Has(string file) => files.Any(one => one.Name == file);
    }

    /// <summary>What the file beside the music may say. The stage and the singers are those of the game.</summary>
    private sealed class AboutSong
    {
        public string name = "";
        public string maker = "";
        public string stage = "";
        public string player = "";
        public string opponent = "";
        public string girlfriend = "";

        public void Check()
        {
            if (stage.Length > 0 && !SongFiles.Has("maps", stage))
                throw new InvalidDataException($"there is no stage {stage}");
            foreach (var singer in (string[])[player, opponent, girlfriend])
                if (singer.Length > 0 && !SongFiles.Has("characters/" + singer, singer))
                    throw new InvalidDataException($"there is no singer {singer}");
        }
    }
}
