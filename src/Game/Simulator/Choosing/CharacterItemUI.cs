using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Simulator;

/// <summary>Somebody who can be tried out. An advert opens him with his first song.</summary>
public sealed class CharacterItemUI : Component
{
    public Image icon = null!;

    /// <summary>Seen while he is locked.</summary>
    public GameObject iconLock = null!;

    /// <summary>Seen when he is open.</summary>
    public GameObject btnDetail = null!;

    /// <summary>His place in the list.</summary>
    private int id;
    private CharacterData data = new();

    private bool IsUnlocked => LocalProgressStore.IsCharacterUnlockedById(data.characterID);

    public void SetInfo(int index, CharacterData character)
    {
        (id, data) = (index, character);
        GameObject.Name = character.characterID;
        icon.Sprite = Dancer.StandingOf(character.characterIcon?.Name) ?? character.characterIcon;
        ShowLock();
    }

    public void OnClick()
    {
        if (IsUnlocked)
            ShowCharacterDetail();
        else
            UnlockCharacter();
    }

    public void UnlockCharacter() => RewardedAd.Ask(OnUnlockAdWatched);

    public void ShowCharacterDetail() => CharacterDetailUI.ins?.Show(id, data);

    private void OnUnlockAdWatched()
    {
        ListCharacterController.Unlock(data);
        ShowLock();
    }

    private void ShowLock()
    {
        iconLock.SetActive(!IsUnlocked);
        btnDetail.SetActive(IsUnlocked);
    }
}
