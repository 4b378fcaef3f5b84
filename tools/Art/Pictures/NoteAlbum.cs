/*
 * Collects six sprites for each of the four lanes and writes them as the album pictures/notes.
 * Heads and targets come from Notes, the stretchable body and the round end from Ribbons.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>Notes, long notes and the targets of the four lanes.</summary>
public static class NoteAlbum
{
    public static void Save(string content)
    {
        var album = new Album("pictures/notes");
        for (int lane = 0; lane < 4; lane++)
            AddLane(album, lane);
        album.Save(content);
    }

    private static void AddLane(Album album, int lane)
    {
        const float unit = Album.WindowUnit;
        const float side = 60;
        // Longer than the frames below, so that the body's frame, from -unit to 0, shows neither
        // end of the ribbon but only its straight middle.
        const float far = 600;
        album.Add($"note-{lane}", canvas => Notes.Draw(canvas, lane));
        album.Add($"gone-{lane}", canvas => Notes.DrawGoneOut(canvas, lane));
        album.Add($"target-{lane}", canvas => Notes.DrawTarget(canvas, lane, isLit: false));
        album.Add($"target-lit-{lane}", canvas => Notes.DrawTarget(canvas, lane, isLit: true));
        // One unit long, to be stretched to the length of the note.
        album.Add(
            $"body-{lane}",
            new(-side, -unit, side, 0),
            canvas => Ribbons.Draw(canvas, lane, far, far),
            bleed: 2
        );
        // Takes over at 0, where the body stops. The ribbon ends at 40 in a frame that goes down
        // to 60, which leaves 20 for its shadow.
        album.Add(
            $"end-{lane}",
            new(-side, 0, side, side),
            canvas => Ribbons.Draw(canvas, lane, far, 40),
            bleed: 2
        );
    }
}
