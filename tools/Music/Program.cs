/*
 * Picks one task from the command line, carries it out and returns the exit code: 0 for success, 1
 * for a mistake or a measurement out of range, 2 for an unknown command. The publishing tasks
 * write into the game's content folder, while drafts, charts and pictures go to the drafts folder.
 * Each task makes a SongBook and passes it on to its helpers, which read or record from it and
 * leave the writing to SongFiles.
 */
using Lanternfall.Music;
using Lanternfall.Music.Catalogue;
using Lanternfall.Music.Notation;
using Lanternfall.Music.Proof;
using Lanternfall.Music.Score;

const string usage = """
    (nothing)           renders all songs, charts and sounds of the game, and writes its catalogue
    song <id>...        renders only these songs
    catalogue           writes only the catalogue of songs
    remove <id>         deletes what the game has of a song that catalogue.txt no longer lists
    sounds              renders only the small sounds of screens and menus
    sound <id>...       renders only these
    auditions           writes only what players need to try out singers
    hops                writes only the charts of the hop runner
    draft <id>...       renders them into out/music instead, and measures them
    charts <id>...      writes only the charts into out/music, and measures them
    measure <id>...     prints measurements of songs, or of all, and draws a picture of each
    measure sounds      prints measurements of the small sounds
    """;

// Only mistakes in the notation and trouble with files are reduced to a message and code 1. Any
// other exception passes through with its stack trace, since it points to an error in the program.
try
{
    // The first pattern that fits wins, so "measure sounds" has to stand above "measure" with ids,
    // or "sounds" would be taken for a song. With no arguments the three tasks run from left to
    // right, and the sum of their codes is 0 only if each returned 0.
    return args switch
    {
        [] => Publish(SongBook.All) + PublishSounds() + PublishAuditions(),
        ["catalogue"] => PublishCatalogue(new()),
        ["remove", var id] => Remove(id),
        ["hops"] => PublishHops(),
        ["auditions"] => PublishAuditions(),
        ["sounds"] => PublishSounds(),
        ["sound", .. var ids] => PublishPieces(new SongBook(), ids),
        ["song", .. var ids] => Publish(ids),
        ["measure", "sounds"] => MeasureSounds(),
        ["charts", .. var ids] => MakeCharts(ids.Length > 0 ? ids : SongBook.All),
        ["draft", .. var ids] => Measure(ids, withSound: true),
        ["measure", .. var ids] => Measure(ids.Length > 0 ? ids : SongBook.All, withSound: false),
        _ => ShowUsage(),
    };
}
catch (Exception mistake)
    when (mistake is NotationException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(mistake.Message);
    return 1;
}

static int Publish(IReadOnlyList<string> ids)
{
    var book = new SongBook();
    // Each song is written before the loop asks for the next, and the catalogue comes last, from
    // the same book. If a song fails, the files of those before it stay, but the catalogue is not
    // rewritten.
    foreach (var recording in book.Record(ids))
    {
        new SongFiles(Workplace.Content).Write(recording);
        PublishHopsOf(recording.Song, book);
    }
    return PublishCatalogue(book);
}

static int PublishCatalogue(SongBook book)
{
    var listed = CatalogueFile.Write(Path.Combine(Workplace.Content, "SongData.json"), book);
    // A song without a line is a warning, not a failure: the code stays 0, so new songs can be
    // rendered before they are listed.
    foreach (var id in SongBook.All.Except(listed))
        Console.Error.WriteLine(
            $"{id} has no line in catalogue.txt yet, so the game lists it nowhere."
        );
    return 0;
}

static int Remove(string id)
{
    // Refuses while a week still lists the song, before anything is deleted; otherwise the
    // catalogue would name a song without files.
    if (CatalogueFile.ReadWeeks().Any(week => week.Songs.Any(song => song.Id == id)))
        throw new NotationException("catalogue.txt", $"Delete the line of {id} first.");
    foreach (var file in new SongFiles(Workplace.Content).Remove(id))
        Console.WriteLine($"Deleted {Path.GetRelativePath(Workplace.Root, file)}");
    return PublishCatalogue(new());
}

static int PublishSounds()
{
    var book = new SongBook();
    // Three groups of sounds come from one book: the pieces, the single notes, and a sample for
    // each singer who has samples.
    PublishPieces(book, [.. book.Pieces.Select(piece => piece.Id)]);
    foreach (var (name, sound) in book.RecordNotes())
        new SongFiles(Workplace.Content).Write(name, sound);
    foreach (var singer in book.Library.Singers.Where(singer => singer.Samples is not null))
        new SongFiles(Workplace.Content).Write(singer.Character, book.Sample(singer));
    return 0;
}

static int PublishPieces(SongBook book, IReadOnlyList<string> ids)
{
    // Pieces are read one by one as the loop runs, so a mistake in a later id leaves the earlier
    // sounds written.
    foreach (var piece in ids.Select(book.Read))
        new SongFiles(Workplace.Content).Write(piece.Id, book.RecordSound(piece));
    return 0;
}

static int PublishAuditions()
{
    Auditions.Write(new SongBook(), new SongFiles(Workplace.Content));
    return 0;
}

static int PublishHops()
{
    // Needs only the songs and their charts, so nothing is recorded here.
    var book = new SongBook();
    foreach (var song in SongBook.All.Select(book.Read))
        PublishHopsOf(song, book);
    return 0;
}

static void PublishHopsOf(Song song, SongBook book) =>
    new SongFiles(Workplace.Content).WriteHops(song, book.ChartsOf(song));

static int MeasureSounds()
{
    var book = new SongBook();
    return Report.PrintSounds(book.Pieces.Select(piece => (piece, book.RecordSound(piece))))
        ? 0
        : 1;
}

static int Measure(IReadOnlyList<string> ids, bool withSound)
{
    var book = new SongBook();
    // The singers are measured only when at least as many ids are given as the book has songs. For
    // fewer, the left side is already true and the report on singers is skipped.
    var isGood = ids.Count < SongBook.All.Count || Report.PrintSingers(book.Library);
    foreach (var recording in book.Record(ids))
    {
        // The single & does not stop at the first bad song: every song is still printed and drawn,
        // and one failure is enough for code 1.
        isGood &= Report.PrintSong(recording);
        new Picture(recording).Save(Path.Combine(Workplace.Drafts, recording.Song.Id + ".png"));
        if (withSound)
            new SongFiles(Workplace.Drafts).Write(recording);
    }
    return isGood ? 0 : 1;
}

static int MakeCharts(IReadOnlyList<string> ids)
{
    var book = new SongBook();
    var isGood = true;
    foreach (var song in ids.Select(book.Read))
    {
        // One maker serves both the files and the report, so what is measured is what was written.
        var maker = book.ChartsOf(song);
        new SongFiles(Workplace.Drafts).Write(song, maker);
        isGood &= Report.PrintCharts(song, maker);
    }
    return isGood ? 0 : 1;
}

static int ShowUsage()
{
    Console.WriteLine(usage);
    return 2;
}
