/*
 * Swaps the stage's player, girlfriend and opponent for other characters, in coroutines that need
 * mapData to be set. Each Load method first tries the custom character through Bring, then the
 * donor stage's through TakeFrom, and otherwise leaves the stage's own. Bring hides whoever is
 * present and hands a template to Install, which puts a copy in that place. The Load methods end
 * by activating whoever then holds the role, so a swap that came to nothing shows the former
 * character again. ShowSkills reads the player's characterResource, so it sees the chosen one's
 * skills only after LoadMyPlayer.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Puts the characters that the player has chosen in the places of those of the stage.</summary>
public partial class GameController
{
    protected static IPlayerDataStorage Choices => LocalStoreHub.Instance.GetPlayerDataStorage();

    /// <summary>The shared song that is played, if it is one.</summary>
    private static CloudSong? SharedSong =>
        LevelController.ins is { gameMode: GameMode.Cloud } level ? level.selectedCloudSong : null;

    /// <param name="donor">A stage to take the character from when the player has chosen none.</param>
    public virtual IEnumerator LoadMyPlayer(MapData? donor)
    {
        // The id only decides, in MayBring, whether a swap may happen: an empty one forbids it.
        // What gets loaded comes from SelectedCharacterResource.
        var id = SharedSong is { IsUsingCharacter: true } song
            ? song.character.AssetId
            : Choices.GetInUseBoyfriend();
        // When MayBring refuses, a custom choice falls through to the donor as well.
        if (Choices.HasCustomBoyfriend() && MayBring(id, SharedSong?.character))
            yield return Bring(
                CharacterType.Boyfriend,
                SelectedCharacterResource.Instance.Boyfriend,
                CustomObjectCacheManager.Instance.boyfriend
            );
        else if (donor?.myPlayer != null)
            TakeFrom(donor.myPlayer, CharacterType.Boyfriend);
        // Fills in the default only where no resource is set, so the one that Install assigned
        // stays.
        mapData!
            .myPlayer.OrNone()
            ?.characterResource ??= SelectedCharacterResource.Instance.GetBoyfriend(
                PlayerDataStorage.DefaultBoyfriendId
            );
        mapData!.myPlayer.OrNone()?.GameObject.SetActive(true);
    }

    /// <inheritdoc cref="LoadMyPlayer"/>
    public virtual IEnumerator LoadGFPlayer(MapData? donor)
    {
        // A stage without a girlfriend gets none, not even the donor's.
        if (!mapData!.girlFriendPlayer.Exists())
            yield break;
        var id = SharedSong?.girlFriend.AssetId ?? Choices.GetInUseGirlfriend();
        if (Choices.HasCustomGirlfriend() && MayBring(id, SharedSong?.girlFriend))
            yield return Bring(
                CharacterType.Girlfriend,
                SelectedCharacterResource.Instance.Girlfriend,
                CustomObjectCacheManager.Instance.girlfriend
            );
        else if (donor?.girlFriendPlayer != null)
            TakeFrom(donor.girlFriendPlayer, CharacterType.Girlfriend);
        // Has to follow the swap, so that the newcomer's resources are loaded and not those of the
        // character replaced.
        yield return LoadResources(mapData.girlFriendPlayers);
        mapData.girlFriendPlayer.OrNone()?.GameObject.SetActive(true);
    }

    /// <inheritdoc cref="LoadMyPlayer"/>
    public virtual IEnumerator LoadOPPlayer(MapData? donor)
    {
        var id = SharedSong?.opponent.AssetId ?? Choices.GetInUseOpponent();
        if (Choices.HasCustomOpponent() && MayBring(id, SharedSong?.opponent))
            yield return Bring(
                CharacterType.Opponent,
                SelectedCharacterResource.Instance.Opponent,
                CustomObjectCacheManager.Instance.opponent
            );
        else if (donor?.opPlayer != null)
            TakeFrom(donor.opPlayer, CharacterType.Opponent);
        mapData!
            .opPlayer.OrNone()
            ?.characterResource ??= SelectedCharacterResource.Instance.GetOpponent(
                PlayerDataStorage.DefaultOpponentId
            );
        yield return LoadResources(mapData!.opPlayers);
        mapData.opPlayer.OrNone()?.GameObject.SetActive(true);
    }

    /// <summary>Shows what the player's character can do for him.</summary>
    protected void ShowSkills()
    {
        if (mapData!.myPlayer?.characterResource is not { } chosen || skillContainer == null)
            return;
        var skills = chosen.Skills.OfType<IActiveSkill>().ToList();
        skillContainer.Show(skills, canTrigger: true);
        foreach (var skill in skills)
        {
            // Each active skill gets two targets, this controller and the health bar.
            skill.SetTarget(this);
            skill.SetTarget(healthBar!);
        }
    }

    /// <param name="guest">Who comes with a shared song keeps his place.</param>
    private bool MayBring(string id, BaseSongResource? guest) =>
        id.Length > 0
        && mapData!.isAllowChangeCharacter
        && guest is not { assetBundleUrl.Length: > 0 };

    protected Character? InPlace(CharacterType role) => mapData!.InPlace(role);

    /// <param name="loaded">Its template, if it was loaded before.</param>
    private IEnumerator Bring(CharacterType role, SelectedResourceLoader chosen, GameObject? loaded)
    {
        // Only replaces: with nobody in the role, nothing is loaded.
        if (InPlace(role).OrNone() is not { } present)
            yield break;
        present.GameObject.SetActive(false);
        if (loaded != null)
        {
            yield return Install(loaded, role, chosen);
            yield break;
        }
        // Passes each loading step on to the caller, but puts Install in the place of the one that
        // carries a Character. If none does, nothing is swapped.
        foreach (var step in chosen.Load(this).Steps())
            yield return step is LoadedObjectResult { Object: Character found }
                ? Install(found.GameObject, role, chosen)
                : step;
    }

    /// <summary>
    /// Somebody made of animated pictures stays out of sight until they are here. Without any, whoever was there goes on.
    /// </summary>
    protected IEnumerator Install(
        GameObject template,
        CharacterType role,
        SelectedResourceLoader from
    )
    {
        var character = template.Copy().Get<Character>()!;
        if (character is CharacterGif built)
        {
            DebugLog.Log($"Load {role} Gif");
            // Hidden by a scale of zero while its pictures load.
            built.Transform.LocalScale = default;
            yield return built.LoadCharacterResource();
            built.Transform.LocalScale = Vector2.One;
            // Leaves before the guest is recorded or the present character touched; only the copy
            // is destroyed.
            if (!built.HasPictures)
            {
                built.GameObject.Destroy();
                yield break;
            }
        }
        character.characterResource = from;
        DataTransaction.Instance.guests[role] = template;
        // Looked up only now, since loading may have taken several frames.
        if (InPlace(role).OrNone() is { } present)
            mapData!.ChangeCharacterInfo(present, character, role);
    }

    /// <summary>
    /// Hands over the donor's character itself, not a copy, with the resource it already has, and
    /// records no guest.
    /// </summary>
    private void TakeFrom(Character character, CharacterType role)
    {
        if (InPlace(role).OrNone() is { } present)
            mapData!.ChangeCharacterInfo(present, character, role);
    }

    private static IEnumerator LoadResources(List<Character> characters)
    {
        // Walks a snapshot, because the list may change while a load is suspended, which would
        // break its enumeration. Whoever is gone by their turn is skipped.
        foreach (var one in characters.ToArray())
            if (one.Exists())
                yield return one.LoadCharacterResource();
    }
}
