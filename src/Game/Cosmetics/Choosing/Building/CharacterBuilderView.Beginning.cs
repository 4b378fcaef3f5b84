/*
 * Brings a first record into the view, or reshapes the present one after a picture or one of the
 * game's singers. Begin and Change go through Open, which also notes what counts as saved.
 * TakePicture and TakeAfter are routines that wait for their reading, change Record in place and
 * show it through Take, leaving the saved state alone, so that the change counts as news.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Who he is at first: a picture from the player's disk, or one of the game's singers.</summary>
public sealed partial class CharacterBuilderView
{
    /// <summary>
    /// Turns a colour part from 0 to 1 into a whole number up to 255; the cast drops the rest, so
    /// 0.5 gives 127.
    /// </summary>
    private const float FullColour = 255;
    private static readonly string[] PictureEndings = ["png", "jpg", "jpeg", "webp", "gif"];

    /// <summary>Somebody was chosen before the screen's first frame.</summary>
    private bool hasBegun;

    /// <summary>Somebody new, with a name that is still free.</summary>
    public void Begin()
    {
        // The empty savedId marks him as not kept yet, so Keep refuses a name that is already
        // stored.
        var record = ReadSample();
        record.id = FindFreeName("My singer".Translated());
        Open(record, savedId: "");
    }

    /// <summary>Somebody whom the player built before.</summary>
    public void Change(CharacterGifData record) => Open(record, record.id);

    public void ChoosePicture() =>
        World.Device.ChooseFile("Pictures".Translated(), PictureEndings, Take);

    /// <param name="file">None when the player chose nothing.</param>
    internal void Take(string? file)
    {
        // The choice may come after the screen has closed, and a routine can't start on a view
        // that is gone.
        if (file != null && this.Exists())
            StartRoutine(TakePicture(file));
    }

    /// <param name="who">One of the game's singers.</param>
    public void BeginWith(string who) => StartRoutine(TakeAfter(who));

    private void Open(CharacterGifData record, string savedId)
    {
        // Take has to come before Remember, which copies the JSON of the present Record to compare
        // with later.
        hasBegun = true;
        Take(record);
        Remember(savedId);
    }

    /// <summary>Changes a colour, and shows it.</summary>
    internal void Paint(Action<CharacterGifData> change)
    {
        // The text is written again at once, so that it doesn't hold the old colour.
        change(Record);
        CharacterDataToJson();
        RefreshCharacter();
    }

    private IEnumerator TakePicture(string file)
    {
        // Waits a frame at a time, so the game goes on while the picture is read.
        var reading = World.Resources.Read(() => PaperFigure.Read(file));
        while (!reading.IsCompleted)
            yield return null;
        if (reading is not { IsCompletedSuccessfully: true, Result: { } figure })
        {
            TellWhyNot("This picture can't be used");
            yield break;
        }
        // Dress works on the record itself; if it fails, the player is told and the view is not
        // filled again.
        if (Guard.Run(figure.Dress, Record))
            Take(Record);
        else
            TellWhyNot(FullDisk);
    }

    private IEnumerator TakeAfter(string who)
    {
        var reading = Dancer.Preload(World, who);
        while (!reading.IsCompleted)
            yield return null;
        // Without a character in the template it ends quietly, before the record is touched.
        if (
            World.Resources.Load<Template>(Dancer.PathOf(who))?.Object.Get<Character>()
            is not { } one
        )
            yield break;
        Record.animations = CastPictures.PosesOf(who);
        if (one is SkeletalCharacter)
            PaperFigure.LetMove(Record.animations);
        Record.health_icon_url = CastPictures.FaceOf(who);
        Record.footPosition = [0, 0];
        Record.is_boyfriend = one.isBoyfriendTemplate;
        // A singer without a colour of his own leaves the record's colour as it was. The id is
        // kept in either case.
        if (one.isCustomHealthBarColor)
            Record.healthbar_colors =
            [
                (int)(one.healthBarColor.Red * FullColour),
                (int)(one.healthBarColor.Green * FullColour),
                (int)(one.healthBarColor.Blue * FullColour),
            ];
        Take(Record);
    }

    private static string FindFreeName(string name)
    {
        // With "My singer" and "My singer 2" stored, the loop gives "My singer 3".
        var free = name;
        for (int number = 2; CustomCharacterListController.IsStored(free); number++)
            free = $"{name} {number}";
        return free;
    }
}
