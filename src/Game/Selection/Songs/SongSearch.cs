using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Finds songs by a part of their name, singer or id, whatever the letters' case and Vietnamese marks.</summary>
public sealed class SongSearch
{
    private readonly List<Entry> all = [];
    private List<Entry> found = [];
    private string lastText = "";

    public SongSearch(IEnumerable<Song> songs)
    {
        foreach (var song in songs)
            all.Add(new(song, Fold(song.songName), Fold(song.singer), Fold(song.id)));
    }

    /// <summary>Names come first, then singers, then ids. Who types on searches only what was found so far.</summary>
    public List<Song> Find(string text)
    {
        text = Fold(text);
        bool isNarrower = lastText.Length > 0 && text.Contains(lastText, StringComparison.Ordinal);
        var source = isNarrower ? found : all;
        Func<Entry, string>[] parts =
        [
            entry => entry.Name,
            entry => entry.Singer,
            entry => entry.Id,
        ];
        found =
        [
            .. parts
                .SelectMany(part =>
                    source.Where(entry => part(entry).Contains(text, StringComparison.Ordinal))
                )
                .Distinct(),
        ];
        lastText = text;
        return found.ConvertAll(entry => entry.Song);
    }

    private static string Fold(string text) =>
        TextFormatUtil.RemoveVietnameseMarks(text.Normalize()).ToLowerInvariant();

    private sealed record Entry(Song Song, string Name, string Singer, string Id);
}
