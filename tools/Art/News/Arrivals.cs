using Lanternfall.Art.Acting;
using Lanternfall.Art.Characters;
using Lanternfall.Art.Characters.Lanterns;
using Lanternfall.Art.Pictures;
using Lanternfall.Art.Sheets;
using Lanternfall.Art.Skins;
using Lanternfall.Art.Skins.Wool;
using Lanternfall.Engine.Drawing;

namespace Lanternfall.Art.News;

/// <summary>
/// What players get over the network after the game came out: a singer, and a theme of wool. Each thing has a folder of its
/// own, of which a server makes a bundle.
/// </summary>
public static class Arrivals
{
    private const string Theme = "wool";

    public static readonly Character Singer = Starling.Character;

    /// <param name="folder">Gets the folders of all bundles.</param>
    public static void Save(string folder)
    {
        CharacterFiles.Save(Singer, Path.Combine(folder, Singer.Id));
        Save(new KnittedNotes(), "notes", ("notes/wool", "Notes"));
        Save(new Scarf(), "health", ("healthbars/wool", "Health"));
        Save(new SewnWords(), "words", ("combotexts/wool", "Praise"));
        // The game looks for a thing by a part of its name, so these two have nothing in common.
        Save(new SewnWords(), "digits", ("ComboTextEachTurns/stitches", "Combo"));
        Save(new RunawayBall(), "countdown", ("countdownstartgame/wool", "Countdown"));
        new Loops().Save(BundleOf("touch"), Theme);
        SavePictures();

        void Save(SkinSet set, string bundle, (string Path, string Kind) look)
        {
            set.Save(BundleOf(bundle), Theme);
            SaveLook(Path.Combine(BundleOf(bundle), look.Path), look.Kind, set.SheetOf(Theme));
        }

        string BundleOf(string thing) => Path.Combine(folder, $"{Theme}-{thing}");

        // For the lists, which are read long before any of these is loaded.
        void SavePictures()
        {
            var people = new Album("pictures/newcomers");
            PortraitAlbum.AddStanding(people, Singer);
            people.Save(Path.Combine(folder, "news"));
            var things = new Sheets.Sheet(Sprite.DefaultPixelsPerUnit, isSoft: true);
            Add("notes", "note-0", "note-1", "note-2", "note-3");
            Add("touch", "hit_1");
            Add("health", "meeting");
            Add("words", "perfect");
            things.Add("digits", SkinIcons.CutNumber(new SewnWords().DrawNumber));
            Add("countdown", "go");
            things.Save(Path.Combine(folder, "news/pictures/wool"), SkinIcons.Quality);

            void Add(string thing, params string[] pictures)
            {
                var sheet = $"skins/{Theme}/{thing}";
                things.Add(thing, SkinIcons.Cut(BundleOf(thing), sheet, pictures));
            }
        }
    }

    /// <summary>The game builds it from the pictures, as it does its own.</summary>
    private static void SaveLook(string path, string kind, string sheet)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var look = new
        {
            type = "ThemeLook",
            kind,
            folder = Path.GetDirectoryName(sheet) + "/",
            pictures = sheet,
        };
        DataFile.Save(path + ".object.json", new { components = new[] { look } });
    }
}
