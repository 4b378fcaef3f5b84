/*
 * Drives the character builder as a player would, by its text fields, its buttons and picture
 * files. The constructor sets up the builder with a form and a copied singer, and the tests work
 * on it through Save, Type and Choose. Results are read back from three places: the record in
 * memory, the file of an id on disk, and the preferences that list the saved ids and tell who is
 * in use. Pictures take some frames to load, so those tests wait with PlayUntil before they look.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Cosmetics.Choosing;

public sealed class BuilderTests : GameTest
{
    private readonly CharacterBuilderView builder;
    private readonly GameObject form;

    public BuilderTests()
    {
        var canvas = Screens.AddCanvas("builder");
        // The canvas stays off until the builder has all its fields and is added. Turned on
        // earlier, the builder could start without them.
        canvas.SetActive(false);
        form = new GameObject("form", canvas);
        form.SetActive(false);
        builder = new CharacterBuilderView
        {
            inputFieldId = canvas.AddField("", 200),
            inputFieldData = canvas.AddField("", 200),
            statusText = canvas.AddLabel("", new(20, Palette.Ink)),
            transformInputFieldHolder = form,
            character = World
                .Resources.Load<Template>("Prefabs/bf-gif-prefab")!
                .Copy()
                .Get<CharacterGif>(),
            sampleData = World.Resources.Load<TextAsset>("characters/sample"),
        };
        canvas.Add(builder);
        canvas.SetActive(true);
        Play(2);
    }

    /// <summary>
    /// The saved ids, with commas between them and the newest first.
    /// </summary>
    private string Listed => World.Preferences.GetText("GifBoyfriends");

    private CharacterGifData Record => builder.character!.characterData!;

    [Fact]
    public void ListsWhatWasSavedOnceAndTheNewestFirst()
    {
        foreach (var id in new[] { "ann", "ben", "ann" })
            Save(id);
        // Saving ann again neither lists her twice nor moves her to the front.
        Assert.Equal("ben,ann", Listed);

        builder.OnRemoveButtonClick();
        Assert.Equal("ben", Listed);
        // Removing takes ann off the list, but her file can still be read.
        Assert.Equal("ann", CharacterGifData.LoadFromDisk("ann")?.id);
    }

    [Fact]
    public void TakesTheIdOfTheTextWhenNoneIsTyped()
    {
        Save("");

        // The id field was empty, so the id in the sample's text is used, and it is written back
        // into the field.
        Assert.Equal(("my singer", "my singer"), (builder.inputFieldId!.Value, Listed));
    }

    /// <summary>An id becomes the name of a file, and stands in a list with commas between.</summary>
    [Theory]
    [InlineData("../ann")]
    [InlineData("ann/ben")]
    [InlineData("ann,ben")]
    [InlineData("wick")]
    public void RefusesIdsThatCannotBeFiled(string id)
    {
        Save(id);
        builder.UseThisCharacter();

        Assert.Equal(("", ""), (Listed, World.Preferences.GetText("InUseCharacter")));
    }

    [Fact]
    public void KeepsTheRecordWhenTheTextCannotBeRead()
    {
        // The text breaks off in the middle of a record. None of the four buttons may act on it,
        // and the record has to remain the very same object, not an equal copy.
        var before = Record;
        builder.inputFieldData!.Value = "{ \"id\": ";

        builder.OnUpdateButtonClick();
        builder.OnSaveButtonClick();
        builder.OnRemoveButtonClick();
        builder.UseThisCharacter();

        Assert.Same(before, Record);
        Assert.Equal("", Listed);
    }

    [Fact]
    public void StepsThroughThePosesInARound()
    {
        // The poses are numbered from 0 to 4. One step left of the first gives the last, and one
        // step right of that gives the first again.
        builder.OnLeftButtonClick();
        Assert.Equal("4.Sing3", builder.statusText!.Text);
        builder.OnRightButtonClick();
        Assert.Equal("0.Idle", builder.statusText.Text);
    }

    [Fact]
    public void StandsInForEachRoleByItself()
    {
        builder.UseThisCharacter();
        // The record has no picture yet, so nobody is put to use.
        Assert.Equal("", InUse(""));

        Record.animations[0].url = "idle.gif";
        // Writes the changed record back into the text field. Saving reads that text, so the new
        // url would be lost without this step.
        builder.CharacterDataToJson();
        Save("ann");
        builder.UseThisCharacter();
        builder.OnSwitchCharacterType();
        builder.inputFieldId!.Value = "ben";
        builder.UseThisCharacter();
        Assert.Equal(("ann", "ben"), (InUse(""), InUse("GF-")));

        // With the switch above these make three, which lead back to the role the test began with,
        // and to ann, who was chosen for it.
        builder.OnSwitchCharacterType();
        builder.OnSwitchCharacterType();
        Assert.Equal("ann", Record.id);

        builder.ResetCharacter();
        Assert.Equal(("", ""), (InUse(""), InUse("GF-")));
        Assert.Equal("default-bf", SelectedCharacterResource.Instance.Boyfriend.Resource.Id);
    }

    [Fact]
    public void SavesEveryPartThatWasTyped()
    {
        form.SetActive(true);
        Type("176", "999");
        Save("ann");
        // A colour part ends at 255, so 999 is stored as 255, and the 32 that nobody touched is
        // kept.
        Assert.Equal([255, 255, 32], CharacterGifData.LoadFromDisk("ann")!.healthbar_colors);

        Type("32", "64");
        // This is typed into the field that has just become 64. NaN is no usable number, so 64
        // stays.
        Type("64", "NaN");
        Save("ann");
        Assert.Equal([255, 255, 64], CharacterGifData.LoadFromDisk("ann")!.healthbar_colors);
    }

    /// <summary>What is shown for notes that are held follows the record, and is no part of it.</summary>
    [Fact]
    public void SavesOnlyThePosesThatWereGiven()
    {
        Save("ann");

        // The record in memory also answers for the poses of held notes, but only the five given
        // ones may reach the file.
        Assert.Equal(5, CharacterGifData.LoadFromDisk("ann")!.animations.Length);
        Assert.True(Record.Has("SingLongStart3"));
    }

    /// <summary>A file with one single picture is all that it takes, and nothing of it stays when he goes.</summary>
    [Fact]
    public void MakesASingerOfOnePicture()
    {
        builder.Begin();
        // Without a picture there is nothing to keep, so nothing may be listed either.
        Assert.False(builder.Keep());
        Assert.Equal("", Listed);

        Choose(Picture.Paint(900, 600, canvas => canvas.Clear(SKColors.Orange)).ToPng());
        PlayUntil(() => Record.HasPictures);
        // Loading a picture does not yet save the singer. KeepAndUse does both in one go, under a
        // default name since no id was typed.
        Assert.False(builder.IsKept);
        builder.KeepAndUse();

        Assert.Equal(("My singer", "My singer"), (Listed, InUse("")));
        var kept = CharacterGifData.LoadFromDisk("My singer")!;
        Assert.True(kept.AreGifsCached());
        Assert.False(kept.isGFOnly);
        Assert.Equal(2, kept.FindPictures().Count());

        builder.inputFieldId!.Value = "Ann";
        Assert.True(builder.Keep());
        // Keeping him under a new id is a renaming: the old id leaves the list, and the role he
        // stands in for follows.
        Assert.Equal(("Ann", "Ann"), (Listed, InUse("")));

        builder.OnRemoveButtonClick();
        // Tidying comes after the removal, when no listed singer needs the pictures any more. The
        // record read before then finds none of them.
        OwnPictures.Tidy();
        Assert.Equal(("", ""), (Listed, InUse("")));
        Assert.Empty(kept.FindPictures());
    }

    [Fact]
    public void RefusesWhatIsNoPicture()
    {
        builder.Begin();
        Choose([1, 2, 3]);
        PlayUntil(() => World.FindFirst<Toast>() != null);

        Assert.False(Record.HasPictures);
    }

    [Fact]
    public void KeepsNobodyWhomTheDiskRefuses()
    {
        // A folder with the name of the file makes the writing fail. An id must not be listed when
        // its file could not be written.
        Directory.CreateDirectory(Path.Combine(World.Data.Path, "characters/gif/ann.json"));
        Save("ann");

        Assert.Equal("", Listed);
        Assert.NotNull(World.FindFirst<Toast>());
    }

    [Fact]
    public void SaysSoWhenTheDiskTakesNoPicture()
    {
        builder.Begin();
        // A plain file lies where the pictures are to be kept, so the copy of the chosen one
        // cannot be stored.
        SafeFile.Write(Path.Combine(World.Data.Path, DataPaths.OwnPictures), "in its way");
        Choose(Picture.Paint(90, 60, canvas => canvas.Clear(SKColors.Orange)).ToPng());
        PlayUntil(() => World.FindFirst<Toast>() != null);

        Assert.False(Record.HasPictures);
    }

    [Fact]
    public void NobodyTakesThePlaceOfAnotherWithoutBeingAsked()
    {
        Save("ann");
        builder.Begin();
        builder.BeginWith("wick");
        PlayUntil(() => Record.HasPictures);
        // Differs from the saved ann only in case, which still counts as the same singer.
        builder.inputFieldId!.Value = "Ann";

        Assert.False(builder.Keep());
        Assert.Equal("ann", Listed);
    }

    [Fact]
    public void SingsAsTheSingerHeBeganWith()
    {
        builder.Begin();
        builder.BeginWith("wick");
        // The pictures and the icon are both compared below, so the wait has to cover both.
        PlayUntil(() => builder.character is { isLoaded: true, icon: not null });
        var wick = World.Resources.Load<Template>("characters/wick/wick")!.Object.Get<Character>()!;

        builder.character!.SetTrigger("Sing2");
        Assert.Contains(
            builder.character.spriteRenderer!.sprite,
            wick.animator!.Animation!.Clip("Sing2")!.Pictures
        );
        Assert.Same(wick.icon, builder.character.icon);
    }

    private void Choose(byte[] file)
    {
        var path = Path.Combine(World.Data.Path, "chosen");
        File.WriteAllBytes(path, file);
        builder.Take(path);
    }

    private void PlayUntil(Func<bool> condition)
    {
        // Gives work in the background a millisecond before each frame. After 5000 rounds it gives
        // up, and the check below fails instead of the test hanging.
        for (int i = 0; i < 5000 && !condition(); i++)
        {
            Thread.Sleep(1);
            Play();
        }
        Assert.True(condition());
    }

    /// <summary>
    /// Finds the field by the value it shows, so the first one with that value is taken. Setting
    /// the value is not enough: the event is raised by hand, as at the end of typing, for the
    /// builder to take the text over.
    /// </summary>
    private void Type(string old, string text)
    {
        var field = form.AllInChildren<TextField>().First(field => field.Value == old);
        field.Value = text;
        field.Ended.Raise(text);
    }

    /// <summary>
    /// Roles are told apart by what stands before the key: nothing for the first one, "GF-" for the
    /// second.
    /// </summary>
    private string InUse(string role) => World.Preferences.GetText(role + "InUseCharacter");

    private void Save(string id)
    {
        builder.inputFieldId!.Value = id;
        builder.OnSaveButtonClick();
    }
}
