using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The words that end a turn.</summary>
public sealed class SelectedComboTextEachTurnResource
    : SelectedSkinResource<
        SelectedComboTextEachTurnResource,
        ComboTextEachTurnCollection,
        ComboTextEachTurnResource
    >
{
    public ComboTextEachTurnCollection? ComboTextEachTurnCollection => Skins;

    protected override SkinKind Kind { get; } =
        new(
            "combo text each turn",
            "ComboTextEachTurns/ComboTextEachTurnResourceCollection",
            "ComboTextEachTurns/items/",
            "ComboTextResourceCollection",
            () => GameConfig.COMBO_TEXT_EACH_TURN_CLOUD_URL,
            PlayerDataStorage.DefaultComboTextEachTurnId,
            choices => choices.GetInUseComboTextEachTurn()
        );

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    public IEnumerator GetCustomComboTextEachTurn() => LoadInUse();
}
