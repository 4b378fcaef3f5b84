using Lanternfall.Music.Notation;

namespace Lanternfall.Music.Catalogue;

/// <summary>A week of the story: a few songs against one opponent.</summary>
public sealed record Week(string Id, string ModId, string ModName, string Added)
{
    public required IReadOnlyList<Entry> Songs { get; init; }

    /// <summary>The weeks that the road leads to from here.</summary>
    public required IReadOnlyList<string> Next { get; init; }

    public static IReadOnlyList<Week> ReadAll(string path) =>
        [.. TextBlocks.Read(path).Skip(1).Select(Read)];

    private static Week Read(Block block)
    {
        var mod = block.Get("mod").Split(' ', 2);
        return new(block.Name, mod[0], mod[^1], block.Get("added"))
        {
            Songs = [.. block.Fields.Where(field => field.Name == "song").Select(Entry.Read)],
            Next = (block.Find("next") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries),
        };
    }
}
