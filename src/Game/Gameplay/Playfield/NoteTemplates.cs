/*
 * Makes the templates for single and long notes. Both go through Furnish, which adds the head
 * picture, a BoxBase that holds the pictures by lane, and a NoteLight with its two lights; it
 * returns the BoxBase so that MakeLong can add the ribbon. BoxBase and NoteLight have to sit on
 * the same object, because NoteLight looks the box up there when it wakes.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>The notes: moon, heart, flame and star, cut from whatever their pictures are made of.</summary>
internal static class NoteTemplates
{
    /// <summary>So close together that all of the player's notes lie over all of the opponent's.</summary>
    private const int HeadOrder = 33,
        RibbonOrder = 30;
    private const float HeraldSize = 0.26f;
    private const float ShineSize = 0.75f;

    /// <param name="folder">Of their pictures.</param>
    public static GameObject MakeSingle(World world, string folder = PlayPictures.Usual) =>
        world.Scenes.MakeTemplate(
            "note",
            note => Furnish(note, folder, 1 / GameConfig.DEFAULT_BOX_SIZE)
        );

    /// <inheritdoc cref="MakeSingle"/>
    public static GameObject MakeLong(World world, string folder = PlayPictures.Usual) =>
        world.Scenes.MakeTemplate(
            "long note",
            note =>
            {
                // Nothing is scaled here, so head and lights keep their plain sizes, 0.26 and 0.75
                // for the lights.
                var box = Furnish(note, folder, 1);
                box.lineObj = new GameObject("ribbon", note);
                // Both sides share one set of pictures; NoteLight darkens the opponent's notes by
                // colour instead.
                box.lineSpriteList = box.lineSpriteListOpponent = PlayPictures.ByLane(
                    world,
                    "notes#body-",
                    folder
                );
                box.lineEndSpriteList = box.lineEndSpriteListOpponent = PlayPictures.ByLane(
                    world,
                    "notes#end-",
                    folder
                );
                // Body and end start without a picture, since the lane is not known in a template.
                // They share an order three below the head, which therefore covers the place where
                // the ribbon meets it.
                box.line = PlayPictures.Add(box.lineObj, "body", null, RibbonOrder);
                box.lineEnd = PlayPictures.Add(box.lineObj, "end", null, RibbonOrder);
            }
        );

    /// <param name="scale">Single notes are scaled as a whole, long ones are not.</param>
    private static BoxBase Furnish(GameObject note, string folder, float scale)
    {
        var heads = PlayPictures.ByLane(note.World, "notes#note-", folder);
        var head = PlayPictures.Add(note, "head", heads[0], HeadOrder);
        // Only the head picture takes the scale, not the note object, which is why the sizes of
        // the lights below are multiplied by it as well.
        head.Transform.LocalScale = new(scale);
        var box = note.Add(
            new BoxBase
            {
                iconSpriteList = heads,
                iconSpriteListOpponent = heads,
                icon = head,
            }
        );
        note.Add(
            new NoteLight
            {
                pictures = PlayPictures.ByLane(note.World, "notes#gone-", folder),
                herald = AddHerald(note, scale * HeraldSize, order: -4, Material.Plain),
                shine = AddHerald(note, scale * ShineSize, order: -5, PlayPictures.Glowing),
            }
        );
        return box;
    }

    /// <summary>Only the stage's camera sees it, behind the singers.</summary>
    private static SpriteRenderer AddHerald(
        GameObject note,
        float size,
        int order,
        Material material
    )
    {
        // For the herald this picture only holds the place: NoteLight gives it the head's sprite,
        // colour and material at each onInit. The shine keeps picture and material and is only
        // recoloured.
        var picture = PlayPictures.Find(note.World, "touch#light");
        var herald = PlayPictures.Add(note, "herald", picture, order);
        herald.GameObject.Layer = Layers.Named("Map");
        herald.Transform.LocalScale = new(size);
        herald.material = material;
        return herald;
    }
}
