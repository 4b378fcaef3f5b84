using Lanternfall.Music.Mix;
using Lanternfall.Music.Notation;
using Lanternfall.Music.Score;

namespace Lanternfall.Music;

/// <summary>All songs as they are written, and the studio that records them.</summary>
public sealed class SongBook
{
    private static readonly string Songs = Path.Combine(Workplace.Notation, "songs");

    private readonly Lazy<Studio> studio;

    public SongBook() =>
        studio = new(() => new(Library, new MeltySynth.SoundFont(Workplace.SoundFont)));

    public static IReadOnlyList<string> All =>
        [
            .. Directory
                .GetFiles(Songs, "*.txt")
                .Select(Path.GetFileNameWithoutExtension)
                .Order(StringComparer.Ordinal)!,
        ];

    public Library Library { get; } = new(Path.Combine(Workplace.Notation, "library"));

    public Song Read(string id) => SongReader.Read(Path.Combine(Songs, id + ".txt"), Library);

    public IEnumerable<Recording> Record(IEnumerable<string> ids) =>
        ids.Select(id => studio.Value.Record(Read(id)));
}
