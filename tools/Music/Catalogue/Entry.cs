using Lanternfall.Music.Notation;

namespace Lanternfall.Music.Catalogue;

/// <summary>The modes in which the game offers songs, with the numbers under which it stores them.</summary>
public enum GameMode
{
    StoryMode = 1,
    TilesHopFreePlay = 4,
    FreePlayShottingGame = 5,
    StoryModeNoteUp = 8,
    TwoBrawler = 9,
    Food = 10,
    FreePlayLandscape = 12,
}

/// <summary>A song in its week, with what is special about how it is offered.</summary>
public sealed record Entry(string Id)
{
    /// <summary>Of a song that was made elsewhere, if its chart has it without spaces.</summary>
    public string? Title { get; init; }

    /// <summary>In coins; below 0 where it is open to all.</summary>
    public int Price { get; init; } = -1;
    public bool IsFreePlayOnly { get; init; }
    public bool HasRisingNotes { get; init; } = true;

    /// <summary>Whether players win its stage; a place that several songs share is won with one of them.</summary>
    public bool BringsStage { get; init; } = true;

    /// <summary>Much sung; results recommend it.</summary>
    public bool IsHot { get; init; }
    public IReadOnlyList<GameMode> SkippedModes { get; init; } = [];

    /// <summary>Reads "candle-thief  price 120, free play only".</summary>
    public static Entry Read(Field field)
    {
        var words = field.Value.Split(' ', 2, StringSplitOptions.TrimEntries);
        var remarks = words.Length > 1 ? words[1].Split(',', StringSplitOptions.TrimEntries) : [];
        return remarks.Aggregate(
            new Entry(words[0]),
            (entry, remark) => entry.With(remark, field.Place)
        );
    }

    private Entry With(string remark, string place) =>
        remark.Split(' ') switch
        {
            ["price", var coins] => this with
            {
                Price = NotationException.Locate(place, () => int.Parse(coins)),
            },
            ["title", .. var title] => this with { Title = string.Join(' ', title) },
            ["free", "play", "only"] => this with { IsFreePlayOnly = true },
            ["no", "rising", "notes"] => this with { HasRisingNotes = false },
            ["hot"] => this with { IsHot = true },
            ["borrowed", "stage"] => this with { BringsStage = false },
            ["not", "in", var mode] => this with
            {
                SkippedModes =
                [
                    .. SkippedModes,
                    NotationException.Locate(place, () => Enum.Parse<GameMode>(mode)),
                ],
            },
            _ => throw new NotationException(place, $"\"{remark}\" says nothing about a song."),
        };
}
