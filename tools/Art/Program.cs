/*
 * Runs the drawing tools from the command line: the first argument picks what to draw, and mostly
 * a second one may name another folder to write to. Without arguments everything is drawn into the
 * game's content folder, and the arrivals go to the test server. Draw, DrawSkins and DrawStages
 * run independent pieces in parallel and wait for each batch before the next. Success returns 0;
 * unknown arguments and mistakes in the files print a text and return 1.
 */
using Lanternfall.Art.Acting;
using Lanternfall.Art.Building;
using Lanternfall.Art.Characters;
using Lanternfall.Art.Films;
using Lanternfall.Art.News;
using Lanternfall.Art.Pictures;
using Lanternfall.Art.Review;
using Lanternfall.Art.Skins;
using Lanternfall.Art.Stages;
using Lanternfall.Engine.Platform;

const string usage = """
    (nothing)           draws everything that the game shows, and writes the stages of all songs
    draft FOLDER        the same into another folder
    stages [FOLDER]     only the stages, and what belongs to the songs' stages
    covers [FOLDER]     only the pictures of the songs
    singers ID...       only these singers, and the pictures from which players choose
    skins [FOLDER]      only what players dress their songs in
    news [FOLDER]       only what players get over the network
    films [FOLDER]      only the film that opens the game
    title [FOLDER]      only the picture that greets the player
    icons               only the small pictures of these, from the finished ones
    icon [FOLDER]       only the icon of the program
    review FOLDER       every frame of every character, every song's stage over two bars, and the film
    """;
string content = ContentFolder.Find();
// Set before anything is drawn, and left at the game's own content even when the pictures go to
// another folder.
Fonts.Content = content;

// Where the test server has what it offers.
string served = Path.Combine(Path.GetDirectoryName(content)!, "src/Server/Files/bundles");
try
{
    switch (args)
    {
        case []:
            Draw(content);
            // A draft leaves this out, so it does not touch what the server offers.
            Arrivals.Save(served);
            break;
        case ["draft", var folder]:
            Draw(folder);
            break;
        // The slice takes no argument or one. With two, no case fits and the usage is printed, and
        // so it is for the other commands of this form.
        case ["stages", .. { Length: <= 1 } into]:
            DrawStages(into is [var other] ? other : content);
            break;
        case ["covers", .. { Length: <= 1 } into]:
            CoverAlbum.Save(into is [var album] ? album : content);
            break;
        // At least one id is needed; the bare word falls through to the usage.
        case ["singers", .. { Length: > 0 } ids]:
            Parallel.ForEach(ids.Select(Cast.Of), who => CharacterFiles.Save(who, content));
            // Always draws everybody, whichever ids were given, as the choice shows them all.
            PortraitAlbum.Save(content);
            break;
        case ["skins", .. { Length: <= 1 } into]:
            DrawSkins(into is [var shelf] ? shelf : content);
            break;
        case ["news", .. { Length: <= 1 } into]:
            Arrivals.Save(into is [var bundles] ? bundles : served);
            break;
        case ["films", .. { Length: <= 1 } into]:
            FilmFiles.Save(FirstLight.Movie, into is [var reel] ? reel : content);
            break;
        case ["title", .. { Length: <= 1 } into]:
            TitleFiles.Save(into is [var poster] ? poster : content);
            break;
        case ["icons"]:
            SkinIcons.Save(content);
            break;
        case ["icon", .. { Length: <= 1 } into]:
            WindowIcon.Save(into is [var place] ? place : content);
            break;
        case ["review", var strips]:
            Review(strips);
            break;
        default:
            Console.Error.WriteLine(usage);
            return 1;
    }
    return 0;
}
catch (Exception fault) when (FindMistake(fault) is { } mistake)
{
    Console.Error.WriteLine(mistake.Message);
    return 1;
}

// Whatever is wrong in the files and not in this program. Several pictures are drawn at the same time.
static Exception? FindMistake(Exception fault)
{
    // Parallel loops wrap what their workers throw, so the first fault inside decides and the
    // others go unmentioned. A missing file is an IOException and ends in a short message. For
    // anything else this gives null, the filter does not catch, and the exception surfaces with
    // its full trace.
    var first = fault is AggregateException several ? several.InnerExceptions[0] : fault;
    return first is IOException or UnauthorizedAccessException or InvalidDataException
        ? first
        : null;
}

static void Review(string folder)
{
    Parallel.ForEach([.. Cast.All, Arrivals.Singer], who => FilmStrip.Save(who, folder));
    StageStrip.SaveAll(folder);
    MovieStrip.Save(FirstLight.Movie, folder);
}

// Each writes files of its own.
void Draw(string folder)
{
    // These run at the same time as one another and as the characters below, so none may read what
    // another writes.
    Action<string>[] albums =
    [
        NoteAlbum.Save,
        LooseNoteAlbum.Save,
        AnswerAlbum.Save,
        LaneAlbum.Save,
        TouchAlbum.Save,
        WordAlbum.Save,
        BadgeAlbum.Save,
        Countdown.Save,
        PortraitAlbum.Save,
        CoverAlbum.Save,
        Logo.Save,
        WindowIcon.Save,
        Lanternfall.Art.Pictures.Backdrops.Save,
        MenuPictures.Save,
        LoadingAlbum.Save,
        RescueAlbum.Save,
        SignAlbum.Save,
        LuckAlbum.Save,
        ContraptionAlbum.Save,
    ];
    // The parameter hides the outer content, so a draft's characters land in the draft's folder.
    var characters = Cast.All.Select(who => new Action<string>(content =>
        CharacterFiles.Save(who, content)
    ));
    // Returns only when all are done, so the steps after it find these files finished.
    Parallel.ForEach([.. albums, .. characters], save => save(folder));
    DrawSkins(folder);
    DrawStages(folder);
    TitleFiles.Save(folder);
    FilmFiles.Save(FirstLight.Movie, folder);
}

static void DrawSkins(string folder)
{
    Parallel.ForEach(Themes.All.SelectMany(theme => theme.Albums), save => save(folder));
    // Comes last, because the small pictures are made from the finished ones.
    SkinIcons.Save(folder);
}

void DrawStages(string folder)
{
    Parallel.ForEach(Story.Weeks, week => PlaceFiles.Save(week.Stage, folder));
    WeekCovers.Save(folder);
    Parallel.ForEach(Ceremonies.All, one => CeremonyFiles.Save(one, folder));
    LooseNoteFiles.Save(folder);
    AnswerFiles.Save(folder);
    // Gets both folders: content remains the game's own, even if the stages are written elsewhere.
    SongStages.Save(content, folder);
}
