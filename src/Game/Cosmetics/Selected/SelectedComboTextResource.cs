using Lanternfall.Game.Profile.Stores;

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
            PlayerDataStorage.DefaultComboTextId,
            choices => choices.GetInUseComboText()
        );

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    public IEnumerator GetCustomComboText() => LoadInUse();
}
