using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Finds the singers and skins that a kind of reward can unlock.</summary>
internal static class UnlockableLooks
{
    private static SelectedCharacterResource Singers => SelectedCharacterResource.Instance;

    public static List<Unlockable> Find(RewardType type) =>
        type switch
        {
            RewardType.UNLOCK_CHARACTER_BF => FindSingers(type, "", Singers.boyfriends),
            RewardType.UNLOCK_CHARACTER_GF => FindSingers(type, "GF-", Singers.girlfriends),
            RewardType.UNLOCK_CHARACTER_OP => FindSingers(type, "OP-", Singers.opponents),
            RewardType.UNLOCK_NOTE => Find(
                type,
                "NOTE-",
                SelectedNoteResource.Instance.NoteCollection?.Collection,
                "NOTE ::"
            ),
            RewardType.UNLOCK_TOUCH_EFFECT => Find(
                type,
                "toucheffect-",
                SelectedTouchEffectResource.Instance.TouchEffectCollection?.Collection,
                "TOUCH EFFECT ::"
            ),
            RewardType.UNLOCK_COMBO_TEXT => Find(
                type,
                "combotext-",
                SelectedComboTextResource.Instance.ComboTextCollection?.Collection,
                "COMBO TEXT ::"
            ),
            RewardType.UNLOCK_HEALTH_BAR => Find(
                type,
                "healthbar-",
                SelectedHealthBarResource.Instance.HealthBarCollection?.Collection,
                "HEALTH BAR ::"
            ),
            RewardType.UNLOCK_COMBO_TEXT_EACH_TURN => Find(
                type,
                "combotexteachturn-",
                SelectedComboTextEachTurnResource.Instance.ComboTextEachTurnCollection?.Collection,
                "COMBO TEXT ::"
            ),
            _ => [],
        };

    private static List<Unlockable> FindSingers(
        RewardType type,
        string prefix,
        CharacterResourceCollection? singers
    ) => Find(type, prefix, singers?.characterResources, $"character :: {prefix} --");

    /// <param name="prefix">Of what is stored about this kind.</param>
    private static List<Unlockable> Find(
        RewardType type,
        string prefix,
        IEnumerable<CharacterResource>? all,
        string logged
    ) =>
        [
            .. (all ?? []).Select(one =>
                Unlockable.Thing(
                    prefix,
                    one.Id,
                    one.CanUnlockByAds && !one.Id.Contains("default-"),
                    new RewardPopupEntry { rewardType = type, icon = one.Icon },
                    $"REWARD UNLOCK {logged} "
                )
            ),
        ];
}
