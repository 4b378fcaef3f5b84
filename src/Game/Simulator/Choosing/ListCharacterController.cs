/*
 * Builds one item for each character of the config, once per component, and records who is open in
 * LocalProgressStore. Unlock serves both the defaults given here and CharacterItemUI after its
 * advert.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Simulator;

/// <summary>Everybody who can be tried out. Some are open from the start.</summary>
public sealed class ListCharacterController : Component
{
    public CharacterConfig characterConfig = null!;
    public GameObject itemPrefab = null!;
    public GameObject container = null!;
    private bool isBuilt;

    public void LoadListCharacter()
    {
        if (isBuilt)
            return;
        // Has to run before the items are made, because SetInfo reads the stored lock to choose
        // the sign.
        UnlockCharacterDefault();
        isBuilt = true;
        foreach (var (index, character) in characterConfig.characterData.Index())
            itemPrefab.Copy(container).Get<CharacterItemUI>()!.SetInfo(index, character);
    }

    public void UnlockCharacterDefault()
    {
        // An id that no character in the config has is passed over.
        foreach (var id in GameConfig.UNLOCK_CHARACTER_ID_DEFAULT.Split(','))
            if (characterConfig.characterData.Find(one => one.characterID == id) is { } known)
                Unlock(known);
    }

    /// <summary>With the first song.</summary>
    internal static void Unlock(CharacterData character)
    {
        var id = character.characterID;
        LocalProgressStore.SetCharacterUnlockById(id, 1);
        // A character without songs is opened all the same, with no song to go with him.
        if (character.songIds is [var first, ..])
            LocalProgressStore.SetCharacterTestSongUnlock(first, id, 1);
    }
}
