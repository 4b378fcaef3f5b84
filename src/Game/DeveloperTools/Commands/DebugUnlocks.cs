/*
 * Unlocks everything of one cosmetic kind for the console command "duac", whose number is an index
 * into the table of kinds. The new state goes into the local progress under the kind's prefix and
 * each item's id.
 */
using Lanternfall.Engine;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>Everything of one kind at once.</summary>
internal static class DebugUnlocks
{
    /// <summary>By their numbers.</summary>
    private static readonly (SkinKind Kind, string Name)[] Kinds =
    [
        (SkinKinds.Singers, "BF character"),
        (SkinKinds.Drummers, "GF character"),
        (SkinKinds.Rivals, "OP character"),
        (SkinKinds.Notes, "note theme"),
        (SkinKinds.Stages, "custom map"),
        (SkinKinds.Songs, "custom song"),
        (SkinKinds.HealthBars, "health bar"),
        (SkinKinds.TouchEffects, "touch effect"),
        (SkinKinds.ComboTexts, "combotext"),
        (SkinKinds.Countdowns, "count down start game"),
        (SkinKinds.TurnTexts, "combo text each turn"),
    ];

    public static void Unlock(int number)
    {
        // Any number is accepted from the console, so one outside the table ends here without a
        // message.
        if (number < 0 || number >= Kinds.Length)
            return;
        var (kind, name) = Kinds[number];
        // Stages and songs, numbers 4 and 5, are unlocked by the ids of the main catalogue's
        // songs; the other kinds bring their own list.
        bool areSongs = kind == SkinKinds.Stages || kind == SkinKinds.Songs;
        foreach (var id in areSongs ? Songs : kind.All.Select(one => one.Id))
            LocalProgressStore.SetCharacterUnlock(kind.Prefix, id, 1);
        Log.Info("Unlock all " + name);
    }

    private static IEnumerable<string> Songs =>
        LevelController.ins?.Catalogue.Main?.listSong.Select(song => song.id) ?? [];
}
