using Lanternfall.Art;
using Lanternfall.Art.Acting;
using Lanternfall.Art.Characters;
using Lanternfall.Art.Review;

string content = Path.Combine(Repository.Folder, "content");
Fonts.Content = content;

if (args is ["review", ..])
    Parallel.ForEach(Cast.All, who => FilmStrip.Save(who, Path.Combine(Repository.Folder, "out")));
else
    Parallel.ForEach(
        Cast.All,
        who => CharacterFiles.Save(who, args is [var folder] ? folder : content)
    );
