using Lanternfall.Art;
using Lanternfall.Art.Acting;
using Lanternfall.Art.Characters;
using Lanternfall.Art.Pictures;
using Lanternfall.Art.Review;

string content = Path.Combine(Repository.Folder, "content");
Fonts.Content = content;

if (args is ["review"])
    Parallel.ForEach(Cast.All, who => FilmStrip.Save(who, Path.Combine(Repository.Folder, "out")));
else
    Draw(args is [var folder] ? folder : content);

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
    ];
    var characters = Cast.All.Select(who => new Action<string>(content =>
        CharacterFiles.Save(who, content)
    ));
    Parallel.ForEach([.. albums, .. characters], save => save(folder));
}
