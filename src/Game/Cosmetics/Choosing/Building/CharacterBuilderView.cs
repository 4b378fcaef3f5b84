using System.Text.Json;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// Builds a character from animated pictures of the player's own, which moves on the stage meanwhile. One record is edited in
/// two ways: as its JSON text, and in a form that changes it directly.
/// </summary>
public sealed partial class CharacterBuilderView : BPMTick
{
    private const string FullDisk = "The disk is full. Make some room and try again.";

    public TextField? inputFieldId;
    public TextField? inputFieldData;

    /// <summary>The pose that is shown, by its number and name.</summary>
    public Label? statusText;
    public CharacterGif? character;

    /// <summary>Seen while the record has no pictures.</summary>
    public GameObject? gHint;

    /// <summary>What there is to begin with.</summary>
    public TextAsset? sampleData;

    /// <summary>Where the feet stand.</summary>
    public Transform? tFloor;

    private int shownPose;
    private bool wasLoaded;

    /// <summary>Seen while it has some: what steps through them, and its colour at the health bar.</summary>
    public GameObject[] gMoves = [];

    internal bool HasPictures => Record.HasPictures;

    internal CharacterGifData Record => character!.characterData ??= new CharacterGifData();

    /// <summary>Takes the JSON text over. One that cannot be read changes nothing.</summary>
    public void OnUpdateButtonClick()
    {
        if (!TryTakeText())
            return;
        if (inputFieldId is { Value: "" } field)
            field.Value = Record.id;
        RefreshCharacter();
    }

    public void OnLoadButtonClick()
    {
        if (inputFieldId is not { Value: { Length: > 0 } id })
            TellWhyNot("Please input character id");
        else if (CharacterGifData.LoadFromDisk(id) is { } record)
            Change(record);
        else
            TellWhyNot("Character not found: ", id);
    }

    public void OnSaveButtonClick()
    {
        if (TryTakeText() && TrySave())
            TellDone("Character saved: ", Record.id);
    }

    /// <summary>Nobody sings as him any more. His record stays, so that it can be loaded again.</summary>
    public void OnRemoveButtonClick()
    {
        if (!TryTakeText() || inputFieldId is not { Value: var id })
            return;
        Record.DeleteCachedGifs();
        CustomCharacterListController.RemoveCharacter(id);
        ReplaceInUse(id, "");
        TellDone("Character removed: ", id);
    }

    public void OnLeftButtonClick() => Step(-1);

    public void OnRightButtonClick() => Step(1);

    /// <summary>Fetches the pictures anew, as the record has them now.</summary>
    public void RefreshCharacter()
    {
        wasLoaded = false;
        character!.RefreshGif();
        ShowStatus();
    }

    public void CharacterDataToJson() => inputFieldData?.SetSilently(Record.ToJson());

    protected override void OnWake() => Add(character?.GameObject);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ShowRole();
        if (!hasBegun && !LoadInUse())
            Take(ReadSample());
    }

    /// <summary>Poses and faces are there only when the pictures have come.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        ShowFaces();
        gHint?.SetActive(!HasPictures);
        foreach (var part in gMoves)
            part.SetActive(HasPictures);
        if (wasLoaded || character is not { isLoaded: true })
            return;
        wasLoaded = true;
        PutOnFloor();
        ShowPose();
    }

    private CharacterGifData ReadSample() =>
        sampleData == null ? new CharacterGifData() : CharacterGifData.FromJson(sampleData.Text);

    private void Take(CharacterGifData record)
    {
        character!.characterData = record;
        inputFieldId?.SetSilently(record.id);
        shownPose = 0;
        CharacterDataToJson();
        LoadListCharacterDataIntoTextField();
        RefreshCharacter();
    }

    /// <summary>The record as the open part of the screen has it. The form changes it directly.</summary>
    internal bool TryTakeText()
    {
        if (!IsTextOpen)
        {
            CharacterDataToJson();
            return true;
        }
        try
        {
            character!.characterData = CharacterGifData.FromJson(inputFieldData!.Value);
            return true;
        }
        catch (JsonException)
        {
            TellWhyNot("This text cannot be read");
            return false;
        }
    }

    /// <summary>The id names a file, stands in a list with commas between, and is that of no singer of the game.</summary>
    private bool TrySave()
    {
        if (inputFieldId is { Value: "" } field)
            field.Value = Record.id;
        Record.id = inputFieldId!.Value;
        if (
            !PathGuard.IsPlainName(Record.id)
            || Record.id.Contains(',')
            || SelectedCharacterResource.Instance.IsOurs(Record.id)
        )
        {
            TellWhyNot(Record.id == "" ? "Please input character id" : "This id cannot be used");
            return false;
        }
        if (!Record.SaveToDisk())
        {
            TellWhyNot(FullDisk);
            return false;
        }
        CustomCharacterListController.AddNewCharacter(Record.id);
        RefreshCharacter();
        return true;
    }

    private void Step(int way)
    {
        int count = Record.animations.Length;
        if (count == 0)
            return;
        shownPose = (shownPose + way + count) % count;
        ShowPose();
    }

    private void ShowPose()
    {
        if (shownPose < Record.animations.Length)
            character!.SetTrigger(Record.animations[shownPose].name);
        ShowStatus();
    }

    private void ShowStatus() =>
        statusText?.Text =
            shownPose < Record.animations.Length
                ? $"{shownPose}.{Record.animations[shownPose].name}"
                : "";

    private void PutOnFloor()
    {
        if (tFloor is { } floor)
            character!.SetPosition(floor.Position);
    }

    private static void TellDone(string english, string id) =>
        ToastManager.Instance.Confirm(english.Translated() + id);

    private static void TellWhyNot(string english, string id = "") =>
        ToastManager.Instance.Refuse(english.Translated() + id);
}
