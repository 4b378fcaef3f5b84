/*
 * Writes the two kinds of loose notes, soot that harms and a spark that does not, with the mapping
 * that leads from a chart's tag to the note's object. Save writes the mapping, both notes and the
 * puff that soot names as its touch effect. Paths in the data are the file names without their
 * endings, so a file renamed in Save must be renamed where it is referred to as well.
 */
using Lanternfall.Art.Pictures;
using Lanternfall.Art.Sheets;
using Lanternfall.Game.Frame;

namespace Lanternfall.Art.Building;

/// <summary>Writes what the notes are that nobody sings, for the stages of songs that have some.</summary>
public static class LooseNoteFiles
{
    /// <summary>Where stages find them all.</summary>
    public const string Mapping = Folder + "mapping";

    private const string Folder = "notes/loose/";

    /// <summary>What the charts call them.</summary>
    public const string Soot = "Hurt Note",
        Spark = "Spark Note";

    private const int EveryNote = -2,
        AfterOthers = 20,
        NoteOrder = 33,
        PuffOrder = 112;

    /// <summary>What touching soot costs, in missed notes.</summary>
    private const int Harm = 2;

    /// <summary>
    /// The folder is made first, since all four files go there.
    /// </summary>
    public static void Save(string content)
    {
        Directory.CreateDirectory(Path.Combine(content, Folder));
        Write(
            "mapping.json",
            new
            {
                isConvertBfToOpId4_7 = false,
                isConvertOpToBfId4_7 = false,
                listNotePrefab = new[] { Look(Soot, "soot"), Look(Spark, "spark") },
            }
        );
        // Only soot is given harm and a puff; for the spark both stay null.
        Write("soot.object.json", Note("soot", Harm, Folder + "puff"));
        Write("spark.object.json", Note("spark"));
        Write("puff.object.json", Puff());

        void Write(string name, object what) =>
            DataFile.Save(Path.Combine(content, Folder, name), what);
    }

    /// <summary>
    /// The tag has to be spelled as the charts spell it, while the note is the name of the object
    /// file.
    /// </summary>
    private static object Look(string tag, string note) =>
        new
        {
            id = EveryNote,
            tag,
            prefab = Folder + note,
            isShortNoteOnly = true,
        };

    /// <summary>It need not be touched, and only a touch right on it counts.</summary>
    private static object Note(string picture, int? harm = null, string? puff = null)
    {
        // Loose notes look alike in all four lanes and on both sides, so one sprite fills both
        // lists.
        string sprite = $"{LooseNoteAlbum.Place}#{picture}";
        string[] byLane = [sprite, sprite, sprite, sprite];
        float scale = 1 / GameConfig.DEFAULT_BOX_SIZE;
        // The icon names the child "head" made below. Touching exactly is asked only of a note
        // with harm, so a near miss of soot costs nothing, while the spark is not as strict.
        object box = new
        {
            type = "BoxBase",
            icon = "head",
            iconSpriteList = byLane,
            iconSpriteListOpponent = byLane,
            isMustTouch = false,
            isMustTouchExactly = harm != null,
            priorityCheckTouch = AfterOthers,
            harm,
            touchEffectTemplate = puff,
        };
        object head = new
        {
            type = "SpriteRenderer",
            sprite,
            sortingOrder = NoteOrder,
        };
        return new
        {
            name = picture,
            components = new[] { box },
            children = new[]
            {
                new
                {
                    // Shrunk by the default box size, so that a larger default makes the head
                    // smaller within its box.
                    name = "head",
                    scale = new[] { scale, scale },
                    components = new[] { head },
                },
            },
        };
    }

    private static object Puff()
    {
        // A single burst of 12 flakes that spin either way and grow to 1.4 as they end.
        object flakes = new
        {
            type = "ParticleEmitter",
            sprite = LooseNoteAlbum.Place + "#puff",
            sortingOrder = PuffOrder,
            burst = 12,
            duration = .1,
            radius = .3,
            lifetime = new[] { .35, .7 },
            speed = new[] { .8, 2.6 },
            spin = new[] { -160, 160 },
            size = new[] { .5, 1.3 },
            endSize = 1.4,
        };
        // Lasts .8, just long enough for the flakes: .1 of emission and at most .7 of life.
        // Lengthen it if either grows, or the last ones may be cut off.
        object effect = new
        {
            type = "TouchEffect",
            id = "soot",
            particle = "",
            time = .8,
        };
        return new { name = "puff", components = new[] { flakes, effect } };
    }
}
