/*
 * Lists the storage keys that make up a player's looks, each with the type of its value; the
 * values themselves are not read here. Enumerate joins the lists of singers, notes, songs and
 * skins, and nearly all keys pass through the two small makers at the end, Unlock and InUse. A key
 * is told apart by its prefix, so the prefixes here have to match those under which the game
 * stores its choices.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>What of the singers, skins, stages and tunes moves to another device: what is unlocked, and what is in use.</summary>
internal static class BackupLooks
{
    /// <summary>
    /// The spreads run at once, so the collections are read during this call and a later unlock
    /// needs no new list, only new content does.
    /// </summary>
    public static IEnumerable<BackupData> Enumerate() =>
        [
            .. Singers(),
            .. Notes(),
            .. Songs(),
            .. Kind("healthbar-", SelectedHealthBarResource.Instance.HealthBarCollection),
            .. Kind("toucheffect-", SelectedTouchEffectResource.Instance.TouchEffectCollection),
            .. Kind("combotext-", SelectedComboTextResource.Instance.ComboTextCollection),
            .. Kind(
                "combotexteachturn-",
                SelectedComboTextEachTurnResource.Instance.ComboTextEachTurnCollection
            ),
            .. Kind(
                "countdown-",
                SelectedCountDownStartGameResource.Instance.CountDownStartGameCollection
            ),
            .. Kind(
                "customPause-",
                World.Current.Resources.Load<CustomPauseCollection>(
                    "CustomPause/CustomPauseResourceCollection"
                )
            ),
        ];

    /// <summary>
    /// Three casts share one key scheme and differ only in prefix. A cast that is not there still
    /// gives its key for what is in use.
    /// </summary>
    private static IEnumerable<BackupData> Singers()
    {
        var singers = SelectedCharacterResource.Instance;
        return Kind("GF-", IdsOf(singers.girlfriends))
            .Concat(Kind("", IdsOf(singers.boyfriends)))
            .Concat(Kind("OP-", IdsOf(singers.opponents)));
    }

    /// <summary>
    /// A theme gives one key for its unlocking and one for each colour setting, which is a fraction
    /// and so a Single. The key for the theme in use follows once, after all themes.
    /// </summary>
    private static IEnumerable<BackupData> Notes()
    {
        var themes = SelectedNoteResource.Instance.NoteCollection?.Collection ?? [];
        foreach (var theme in themes)
        {
            yield return Unlock("NOTE-", theme.Id);
            foreach (var key in LocalProgressStore.GetNoteColorKeys(theme.Id))
                yield return BackupData.Create(key, TypeCode.Single);
        }
        yield return InUse("NOTE-");
    }

    /// <summary>
    /// Each song gives two unlock keys from the same id, one per prefix. The level controller must
    /// exist by now, or this throws.
    /// </summary>
    private static IEnumerable<BackupData> Songs() =>
        LevelController
            .ins!.listSong.SelectMany(song =>
                new[] { Unlock("MAP-", song.id), Unlock("SONG-", song.id) }
            )
            .Concat([InUse("MAP-"), InUse("SONG-")]);

    /// <summary>
    /// Reduces a collection to its ids for the overload below; null stays null and is dealt with
    /// there.
    /// </summary>
    private static IEnumerable<BackupData> Kind<T>(string prefix, ICustomObjectCollection<T>? skins)
        where T : CustomObjectResource => Kind(prefix, skins?.Collection.Select(skin => skin.Id));

    private static IEnumerable<BackupData> Kind(string prefix, IEnumerable<string>? ids) =>
        (ids ?? []).Select(id => Unlock(prefix, id)).Append(InUse(prefix));

    private static IEnumerable<string>? IdsOf(CharacterResourceCollection? singers) =>
        singers?.characterResources.Select(one => one.Id);

    private static BackupData Unlock(string prefix, string id) =>
        BackupData.Create(LocalProgressStore.MakeCharacterUnlockKey(prefix, id), TypeCode.Int32);

    /// <summary>
    /// One per prefix, not per item: "GF-" gives "GF-InUseCharacter". The value is text, while an
    /// unlock is a whole number.
    /// </summary>
    private static BackupData InUse(string prefix) =>
        BackupData.Create(prefix + "InUseCharacter", TypeCode.String);
}
