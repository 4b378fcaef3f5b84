using Lanternfall.Engine;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>Everything of one kind at once.</summary>
internal static class DebugUnlocks
{
    private static SelectedCharacterResource Characters => SelectedCharacterResource.Instance;

    private static IEnumerable<string> Songs =>
        LevelController.ins?.songData?.listSong.Select(song => song.id) ?? [];

    public static void Unlock(int kind)
    {
        (IEnumerable<string> Ids, string Prefix, string Name) all = kind switch
        {
            0 => (IdsOf(Characters.boyfriends), "", "BF character"),
            1 => (IdsOf(Characters.girlfriends), "GF-", "GF character"),
            2 => (IdsOf(Characters.opponents), "OP-", "OP character"),
            3 => (SelectedNoteResource.Instance.Ids, "NOTE-", "note theme"),
            4 => (Songs, "MAP-", "custom map"),
            5 => (Songs, "SONG-", "custom song"),
            6 => (SelectedHealthBarResource.Instance.Ids, "healthbar-", "health bar"),
            7 => (SelectedTouchEffectResource.Instance.Ids, "toucheffect-", "touch effect"),
            8 => (SelectedComboTextResource.Instance.Ids, "combotext-", "combotext"),
            9 => (
                SelectedCountDownStartGameResource.Instance.Ids,
                "countdown-",
                "count down start game"
            ),
            10 => (
                SelectedComboTextEachTurnResource.Instance.Ids,
                "combotexteachturn-",
                "combo text each turn"
            ),
            _ => ([], "", ""),
        };
        if (all.Name == "")
            return;
        foreach (var id in all.Ids)
            LocalProgressStore.SetCharacterUnlock(all.Prefix, id, 1);
        Log.Info("Unlock all " + all.Name);
    }

    private static IEnumerable<string> IdsOf(CharacterResourceCollection? characters) =>
        characters?.characterResources.Select(one => one.Id) ?? [];
}
