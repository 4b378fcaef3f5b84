/*
 * Decides who stands in the three places of the stage and puts them there. Each Bring method picks
 * an id from the shared song or the player's choice; if it may be used, the character is loaded
 * and installed, otherwise one is taken from the donor, if given. If neither gives anybody, the
 * stage's own character stays. Show then makes whoever is in the place visible, which undoes Hide
 * and the hiding during a load.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Puts the characters that the player has chosen in the places of those of the stage.</summary>
internal sealed class StageSingers(GameController game)
{
    /// <summary>
    /// Asked anew each time, so a choice changed in between is seen.
    /// </summary>
    private static IPlayerDataStorage Choices => LocalStoreHub.Instance.GetPlayerDataStorage();

    /// <summary>The shared song that is played, if it is one.</summary>
    private static CloudSong? SharedSong =>
        PresentPlay.ins is { Mode: GameMode.Cloud } play ? play.Start.Shared : null;

    /// <summary>
    /// Read from the game at each use, because the stage can be exchanged while loading. May only
    /// be used once a map is there.
    /// </summary>
    private MapData Stage => game.mapData!;

    /// <param name="donor">A stage to take the character from when the player has chosen none.</param>
    public IEnumerator BringPlayer(MapData? donor)
    {
        // The shared song's character counts only if the song says that it uses one; otherwise the
        // player's choice stands.
        var id = SharedSong is { IsUsingCharacter: true } song
            ? song.character.AssetId
            : Choices.GetInUseBoyfriend();
        // MayBring refuses an empty id, a stage that allows no change, and a guest who comes with
        // a bundle of his own.
        if (Choices.HasCustomBoyfriend() && MayBring(id, SharedSong?.character))
            yield return Bring(
                CharacterType.Boyfriend,
                SelectedCharacterResource.Instance.Boyfriend,
                CustomObjectCacheManager.Instance.boyfriend
            );
        else
            TakeFrom(donor, CharacterType.Boyfriend);
        // Works on whoever holds the place after the exchange, and gives the default only to one
        // without a resource. If the place is empty, nothing is looked up.
        Stage
            .myPlayer.OrNone()
            ?.characterResource ??= SelectedCharacterResource.Instance.GetBoyfriend(
                PlayerDataStorage.DefaultBoyfriendId
            );
        Show(CharacterType.Boyfriend);
    }

    /// <inheritdoc cref="BringPlayer"/>
    public IEnumerator BringDrummer(MapData? donor)
    {
        // A stage may do without her; then nothing is loaded and the donor is not asked either.
        if (!Stage.girlFriendPlayer.Exists())
            yield break;
        var id = SharedSong?.girlFriend.AssetId ?? Choices.GetInUseGirlfriend();
        if (Choices.HasCustomGirlfriend() && MayBring(id, SharedSong?.girlFriend))
            yield return Bring(
                CharacterType.Girlfriend,
                SelectedCharacterResource.Instance.Girlfriend,
                CustomObjectCacheManager.Instance.girlfriend
            );
        else
            TakeFrom(donor, CharacterType.Girlfriend);
        // Covers everybody in the list, not only the one in the main place, and is done before she
        // is shown.
        yield return LoadResources(Stage.girlFriendPlayers);
        Show(CharacterType.Girlfriend);
    }

    /// <inheritdoc cref="BringPlayer"/>
    public IEnumerator BringRival(MapData? donor)
    {
        // Only a missing id falls back to the player's choice. An empty one from a shared song
        // stays empty, so MayBring refuses it and no chosen opponent is loaded.
        var id = SharedSong?.opponent.AssetId ?? Choices.GetInUseOpponent();
        if (Choices.HasCustomOpponent() && MayBring(id, SharedSong?.opponent))
            yield return Bring(
                CharacterType.Opponent,
                SelectedCharacterResource.Instance.Opponent,
                CustomObjectCacheManager.Instance.opponent
            );
        else
            TakeFrom(donor, CharacterType.Opponent);
        Stage
            .opPlayer.OrNone()
            ?.characterResource ??= SelectedCharacterResource.Instance.GetOpponent(
                PlayerDataStorage.DefaultOpponentId
            );
        yield return LoadResources(Stage.opPlayers);
        Show(CharacterType.Opponent);
    }

    /// <summary>
    /// Also brings back the former character if Bring has hidden him and found no other. An empty
    /// place is passed over.
    /// </summary>
    public void Show(CharacterType role) =>
        Stage.InPlace(role).OrNone()?.GameObject.SetActive(true);

    /// <summary>They are shown when everybody has found their place.</summary>
    public void Hide()
    {
        foreach (var role in Enum.GetValues<CharacterType>())
            Stage.InPlace(role).OrNone()?.GameObject.SetActive(false);
    }

    /// <summary>
    /// Somebody made of animated pictures stays out of sight until they are here. Without any, whoever was there goes on.
    /// </summary>
    public IEnumerator Install(GameObject template, CharacterType role, SelectedResourceLoader from)
    {
        // The template must carry a Character. The copy goes on the stage, while the template
        // itself is what guests remembers.
        var character = template.Copy().Get<Character>()!;
        if (character is CharacterGif built)
        {
            DebugLog.Log($"Load {role} Gif");
            // A scale of zero hides the copy without switching it off while its pictures load. If
            // none come, it is destroyed before the stage or the guests are touched.
            built.Transform.LocalScale = default;
            yield return built.LoadCharacterResource();
            built.Transform.LocalScale = Vector2.One;
            if (!built.HasPictures)
            {
                built.GameObject.Destroy();
                yield break;
            }
        }
        // The resource is set before ChangeCharacterInfo, so the character already has it when he
        // takes over the place.
        character.characterResource = from;
        DataTransaction.Instance.guests[role] = template;
        if (Stage.InPlace(role).OrNone() is { } present)
            Stage.ChangeCharacterInfo(present, character, role);
    }

    /// <summary>He has sung to the end. Downloads that were used last are kept longest.</summary>
    public static void RememberDownload()
    {
        if (Choices.GetSelectedCloudSong() is not DefaultSongCharacter and var one)
            LocalStoreHub.Instance.GetRecentResourceTracker().RecordCharacter(one);
    }

    /// <param name="guest">Who comes with a shared song keeps his place.</param>
    private bool MayBring(string id, BaseSongResource? guest) =>
        id.Length > 0
        && Stage.isAllowChangeCharacter
        && guest is not { assetBundleUrl.Length: > 0 };

    /// <param name="loaded">Its template, if it was loaded before.</param>
    private IEnumerator Bring(CharacterType role, SelectedResourceLoader chosen, GameObject? loaded)
    {
        // With nobody to replace, nothing is loaded at all.
        if (Stage.InPlace(role).OrNone() is not { } present)
            yield break;
        present.GameObject.SetActive(false);
        if (loaded != null)
        {
            yield return Install(loaded, role, chosen);
            yield break;
        }
        // Hands each loading step on to whoever runs this routine, but puts Install in place of
        // the step that brings a character. If no step does, nobody is exchanged.
        foreach (var step in chosen.Load(game).Steps())
            yield return step is LoadedObjectResult { Object: Character found }
                ? Install(found.GameObject, role, chosen)
                : step;
    }

    private void TakeFrom(MapData? donor, CharacterType role)
    {
        // Without a donor, or with the place empty on either stage, everything stays as it is.
        if (donor?.InPlace(role) is { } guest && Stage.InPlace(role).OrNone() is { } present)
            Stage.ChangeCharacterInfo(present, guest, role);
    }

    private static IEnumerator LoadResources(List<Character> characters)
    {
        // Goes through a copy, since the list may change while a character loads, and that would
        // break the loop. Whether each one still exists is asked only when his turn comes.
        foreach (var one in characters.ToArray())
            if (one.Exists())
                yield return one.LoadCharacterResource();
    }
}
