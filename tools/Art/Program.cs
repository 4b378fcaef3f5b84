using Lanternfall.Art.Acting;
using Lanternfall.Art.Building;
using Lanternfall.Art.Characters;
using Lanternfall.Art.Pictures;
using Lanternfall.Art.Review;
using Lanternfall.Art.Skins;
using Lanternfall.Art.Stages;
using Lanternfall.Engine.Platform;

// Without arguments everything goes into the game's content; a draft goes into the folder that is named. "review FOLDER"
// draws every frame of every character side by side instead, and every song's stage over two bars; "stages" draws only the
// stages, "skins" only what players dress their songs in, "icons" only the small pictures of these.
string content = ContentFolder.Find();
Fonts.Content = content;

if (args is ["review", var strips])
    Review(strips);
else if (args is ["stages", .. var into])
    DrawStages(into is [var folder] ? folder : content);
else if (args is ["skins", .. var at])
    DrawSkins(at is [var folder] ? folder : content);
else if (args is ["icons"])
    SkinIcons.Save(content);
else
    Draw(args is [var draft] ? draft : content);

static void Review(string folder)
{
    Parallel.ForEach(Cast.All, who => FilmStrip.Save(who, folder));
    StageStrip.SaveAll(folder);
}

// Each writes files of its own.
void Draw(string folder)
{
    Action<string>[] albums =
    [
        NoteAlbum.Save,
        LaneAlbum.Save,
        TouchAlbum.Save,
        WordAlbum.Save,
        BadgeAlbum.Save,
        Countdown.Save,
        PortraitAlbum.Save,
        CoverAlbum.Save,
        Logo.Save,
        WindowIcon.Save,
        WeekCovers.Save,
        Lanternfall.Art.Pictures.Backdrops.Save,
        MenuPictures.Save,
        LoadingAlbum.Save,
        SignAlbum.Save,
        LuckAlbum.Save,
        ContraptionAlbum.Save,
    ];
    var characters = Cast.All.Select(who => new Action<string>(content =>
        CharacterFiles.Save(who, content)
    ));
    Parallel.ForEach([.. albums, .. characters], save => save(folder));
    DrawSkins(folder);
    DrawStages(folder);
}

static void DrawSkins(string folder)
{
    Parallel.ForEach(Themes.All.SelectMany(theme => theme.Albums), save => save(folder));
    SkinIcons.Save(folder);
}

void DrawStages(string folder)
{
    Parallel.ForEach(Story.Weeks, week => PlaceFiles.Save(week.Stage, folder));
    Parallel.ForEach(Ceremonies.All, one => CeremonyFiles.Save(one, folder));
    SongStages.Save(content, folder);
}
