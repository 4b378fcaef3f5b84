using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics;

/// <summary>What the buttons for players do: nobody is kept without a picture, twice, or in another's place.</summary>
public sealed partial class CharacterBuilderView
{
    /// <summary>Under which name the player has him already; empty for somebody new.</summary>
    private string savedId = "";

    /// <summary>As he was then.</summary>
    private string savedRecord = "";

    public bool IsKept => CustomCharacterListController.IsStored(savedId);

    private bool HasNews =>
        Record.HasPictures && (Record.ToJson() != savedRecord || inputFieldId?.Value != savedId);

    /// <summary>Another name is that of the same singer from now on.</summary>
    public bool Keep()
    {
        if (!TryTakeText())
            return false;
        if (!Record.HasPictures)
        {
            TellWhyNot("This singer has no pictures yet");
            return false;
        }
        var name = inputFieldId!.Value;
        bool isSame = name.Equals(savedId, StringComparison.OrdinalIgnoreCase);
        if (!isSame && CustomCharacterListController.IsStored(name))
        {
            TellWhyNot("Another singer has this name");
            return false;
        }
        if (!TrySave())
            return false;
        if (savedId != "" && Record.id != savedId)
            Rename(savedId, Record.id);
        Remember(Record.id);
        return true;
    }

    public void KeepAndTell()
    {
        if (Keep())
            TellDone("Character saved: ", Record.id);
    }

    public void KeepAndUse()
    {
        if (Keep())
            UseThisCharacter();
    }

    /// <param name="gone">He is not there any more.</param>
    public void AskToRemove(Action gone) =>
        AskWhether(
            "Delete this singer?",
            "His picture goes too, and nobody can bring him back.",
            ("Stay", null),
            (
                "Delete",
                () =>
                {
                    inputFieldId!.SetSilently(savedId);
                    OnRemoveButtonClick();
                    gone();
                }
            )
        );

    /// <summary>Whoever is not kept is gone when the player leaves, so that he is asked before.</summary>
    public void AskToLeave(Action leave)
    {
        if (!HasNews)
            Leave();
        else
            AskWhether(
                "Keep this singer?",
                "",
                (
                    "Save",
                    () =>
                    {
                        if (Keep())
                            Leave();
                    }
                ),
                ("Don't save", Leave)
            );

        void Leave()
        {
            leave();
            // Last, since a disk may refuse it.
            OwnPictures.Tidy();
        }
    }

    private void Remember(string id)
    {
        savedId = id;
        savedRecord = Record.ToJson();
    }

    private static void Rename(string old, string id)
    {
        CustomCharacterListController.RemoveCharacter(old);
        ReplaceInUse(old, id);
    }

    /// <summary>In every role that he has.</summary>
    private static void ReplaceInUse(string old, string id)
    {
        foreach (var role in SkinKinds.Roles.Where(role => role.InUse == old))
            role.InUse = id;
        SelectedCharacterResource.Instance.ResetSelectedCharacter();
    }

    private static void AskWhether(
        string english,
        string more,
        (string English, Action? Act) first,
        (string English, Action? Act) second
    )
    {
        CommonPopup.ins.Show(
            english.Translated(),
            more == "" ? "" : more.Translated(),
            first.English.Translated(),
            () => Answer(first.Act),
            second.English.Translated(),
            () => Answer(second.Act),
            close: true
        );

        static void Answer(Action? act)
        {
            CommonPopup.ins.Hide();
            act?.Invoke();
        }
    }
}
