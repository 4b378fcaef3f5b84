/*
 * Writes the game's JSON catalogue from catalogue.txt. Each song listed in a week is joined with
 * its Listing, which comes from the notation or from a finished chart. The anonymous objects set
 * the format: their property names are the JSON keys, so renaming one changes what the game reads.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using Lanternfall.Music.Chart;

namespace Lanternfall.Music.Catalogue;

/// <summary>Writes the list of songs, weeks and mods with the game's own names for everything.</summary>
public static class CatalogueFile
{
    private static readonly JsonSerializerOptions Options = new()
    {
        WriteIndented = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>
    /// Reads the file afresh on each call and keeps the order of its blocks.
    /// </summary>
    public static IReadOnlyList<Week> ReadWeeks() =>
        Week.ReadAll(Path.Combine(Workplace.Notation, "catalogue.txt"));

    /// <returns>The songs that it lists.</returns>
    public static IEnumerable<string> Write(string path, SongBook book)
    {
        var weeks = ReadWeeks();
        // Dates are compared as text, so the latest is found only if they are written with the
        // year first and a fixed number of digits. All weeks that share it count as new.
        var latest = weeks.Max(week => week.Added);
        var catalogue = new
        {
            listSong = weeks.SelectMany(week =>
                week.Songs.Select(entry => Song(week, entry, Listing.Of(entry, book)))
            ),
            listNewSongsID = weeks
                .Where(week => week.Added == latest)
                .SelectMany(week => week.Songs.Select(entry => entry.Id)),
            listHotSongsID = weeks
                .SelectMany(week => week.Songs)
                .Where(entry => entry.IsHot)
                .Select(entry => entry.Id),
            weeksRelationships = weeks.Select(week => Relationship(week, weeks)),
            modInfos = weeks.GroupBy(week => week.ModId).Select(Mod),
            songDataVersion = "4.0",
        };
        // The sequences above are lazy, and the listings are made only while this serializes. That
        // ends before the file is opened for writing, so a song that can't be found throws and
        // leaves an existing catalogue as it was.
        File.WriteAllText(path, JsonSerializer.Serialize(catalogue, Options) + "\n");
        return weeks.SelectMany(week => week.Songs).Select(entry => entry.Id);
    }

    /// <summary>
    /// A price below 0 means open to all: -1 gives unlock true and type 1, while 120 gives false,
    /// type 2 and 120 coins; 0 counts as priced. The speeds rely on Difficulty.All running from
    /// easy to hell. A song without answers also skips TwoBrawler, and Distinct keeps that from
    /// appearing twice. Modes are written as their numbers.
    /// </summary>
    private static object Song(Week week, Entry entry, Listing listing) =>
        new
        {
            id = entry.Id,
            isSelectBackground = entry.BringsStage,
            fileId = entry.Id,
            songName = listing.Title,
            singer = listing.Singer,
            weekId = week.Id,
            modId = week.ModId,
            modName = week.ModName,
            speedMultipleEasy = Difficulty.All[0].Speed,
            speedMultiple = Difficulty.All[1].Speed,
            speedMultipleHard = Difficulty.All[2].Speed,
            speedMultipleHell = Difficulty.All[3].Speed,
            hasVocal = listing.HasVoices,
            myCharacterIcon = IconOf(listing.Player),
            opCharacterIcon = IconOf(listing.Opponent),
            hasNoteUpMode = entry.HasRisingNotes,
            isFreePlayOnly = entry.IsFreePlayOnly,
            unlock = entry.Price < 0,
            unlockType = entry.Price < 0 ? 1 : 2,
            numCoinUnlock = entry.Price,
            gameModeSkip = listing.HasAnswers
                ? entry.SkippedModes
                : entry.SkippedModes.Append(GameMode.TwoBrawler).Distinct(),
            createdDate = week.Added,
            // Lists show a tenth of the points that a song is worth as its difficulty.
            maxPP = 10 * listing.Flames,
            bpm = listing.Tempo,
        };

    private static string IconOf(string character) => "characters/icons#" + character;

    /// <summary>
    /// The notation states only the way forward; the way back is found by searching all weeks for
    /// those that name this one. If A leads to B, B gets A as a previous week.
    /// </summary>
    private static object Relationship(Week week, IReadOnlyList<Week> weeks) =>
        new
        {
            weekId = week.Id,
            nextWeeksId = week.Next,
            previousWeeksId = weeks
                .Where(other => other.Next.Contains(week.Id))
                .Select(other => other.Id),
            nextWeeksIdCanUnlock = week.Next,
        };

    /// <summary>
    /// The name comes from the mod's first week in the file, so weeks that share an id should share
    /// the name as well.
    /// </summary>
    private static object Mod(IGrouping<string, Week> weeks) =>
        new
        {
            modId = weeks.Key,
            modName = weeks.First().ModName,
            listWeekId = weeks.Select(week => week.Id),
        };
}
