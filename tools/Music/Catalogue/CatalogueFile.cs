using System.Text.Encodings.Web;
using System.Text.Json;
using Lanternfall.Music.Chart;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Catalogue;

/// <summary>Writes the list of songs, weeks and mods with the game's own names for everything.</summary>
public static class CatalogueFile
{
    private static readonly JsonSerializerOptions Options = new()
    {
        WriteIndented = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public static void Write(string path, SongBook book)
    {
        var weeks = Week.ReadAll(Path.Combine(Workplace.Notation, "catalogue.txt"));
        var latest = weeks.Max(week => week.Added);
        var catalogue = new
        {
            listSong = weeks.SelectMany(week =>
                week.Songs.Select(entry => Song(week, entry, book.Read(entry.Id), book))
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
        File.WriteAllText(path, JsonSerializer.Serialize(catalogue, Options) + "\n");
    }

    private static object Song(Week week, Entry entry, Song song, SongBook book) =>
        new
        {
            id = song.Id,
            isSelectBackground = entry.BringsStage,
            fileId = song.Id,
            songName = song.Title,
            singer = song.Cast[Role.Opponent].Name,
            weekId = week.Id,
            modId = week.ModId,
            modName = week.ModName,
            speedMultipleEasy = Difficulty.All[0].Speed,
            speedMultiple = Difficulty.All[1].Speed,
            speedMultipleHard = Difficulty.All[2].Speed,
            speedMultipleHell = Difficulty.All[3].Speed,
            hasVocal = song.Voices != VoiceKind.Played,
            myCharacterIcon = Icon(song, Role.Player),
            opCharacterIcon = Icon(song, Role.Opponent),
            hasNoteUpMode = entry.HasRisingNotes,
            isFreePlayOnly = entry.IsFreePlayOnly,
            unlock = entry.Price < 0,
            unlockType = entry.Price < 0 ? 1 : 2,
            numCoinUnlock = entry.Price,
            gameModeSkip = entry.SkippedModes,
            createdDate = week.Added,
            // Lists show a tenth of the points that a song is worth as its difficulty.
            maxPP = 10 * Strain.Flames(song, book.ChartsOf(song)),
            bpm = (int)song.Clock.TempoAt(0),
        };

    private static string Icon(Song song, Role role) =>
        "characters/icons#" + song.Cast[role].Character;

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

    private static object Mod(IGrouping<string, Week> weeks) =>
        new
        {
            modId = weeks.Key,
            modName = weeks.First().ModName,
            listWeekId = weeks.Select(week => week.Id),
        };
}
