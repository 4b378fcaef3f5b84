using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The words that judge a hit.</summary>
public sealed class SelectedComboTextResource
    : SelectedSkinResource<SelectedComboTextResource, ComboTextCollection, ComboTextResource>
{
    public ComboTextCollection? ComboTextCollection => Skins;

    protected override SkinKind Kind { get; } =
        new(
            "combo text",
            "combotexts/ComboTextResourceCollection",
            "combotexts/items/",
            "ComboTextResourceCollection",
            () => GameConfig.COMBO_TEXT_EFFECT_CLOUD_URL,
            PlayerDataStorage.DefaultComboTextId,
            choices => choices.GetInUseComboText()
        );

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    public IEnumerator GetCustomComboText() => LoadInUse();
}
