using Lanternfall.Art.Acting;
using Lanternfall.Art.Characters;
using Lanternfall.Art.Pictures;
using Lanternfall.Art.Review;
using Lanternfall.Engine.Platform;

// Without arguments everything goes into the game's content; a draft goes into the folder that is named. "review FOLDER"
// draws every frame of every character side by side instead.
string content = ContentFolder.Find();
Fonts.Content = content;

if (args is ["review", var strips])
    Parallel.ForEach(Cast.All, who => FilmStrip.Save(who, strips));
else
    Draw(args is [var draft] ? draft : content);

// Each writes files of its own.
static void Draw(string folder)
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
        Backdrops.Save,
        LoadingAlbum.Save,
        SignAlbum.Save,
    ];
    var characters = Cast.All.Select(who => new Action<string>(content =>
        CharacterFiles.Save(who, content)
    ));
    Parallel.ForEach([.. albums, .. characters], save => save(folder));
}
