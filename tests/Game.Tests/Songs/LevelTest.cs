/*
 * Builds a level state before the constructor of a derived test runs, and turns short texts into
 * songs for it, so that a test can compare the listed ids as one string.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Songs;

/// <summary>Has a level state with a catalogue that a test writes in short.</summary>
public abstract class LevelTest : GameTest
{
    protected LevelTest() => Level = new GameObject("level").Add<LevelController>();

    protected LevelController Level { get; }

    protected string ListedSongs => string.Join(' ', Level.Songs.Listed.Select(song => song.id));

    /// <param name="weeks">"MOD/WEEK: SONG SONG".</param>
    protected SongData Catalogue(params string[] weeks)
    {
        var catalogue = new SongData();
        foreach (var week in weeks)
        {
            // "town/a: a1 a2" becomes "town", "a" and "a1 a2"; a text without ": " has no third
            // part and throws.
            var parts = week.Split([": ", "/"], StringSplitOptions.None);
            foreach (var id in parts[2].Split(' '))
                catalogue.listSong.Add(
                    new Song
                    {
                        id = id,
                        weekId = parts[1],
                        modId = parts[0],
                        singer = parts[1].ToUpperInvariant(),
                    }
                );
        }
        Level.PrepareListSong(catalogue);
        // The caller gets the same object that the level was given, so it can change songs and
        // prepare the list again.
        return catalogue;
    }
}
