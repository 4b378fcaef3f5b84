using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The bar that shows who is winning.</summary>
public sealed class SelectedHealthBarResource
    : SelectedSkinResource<SelectedHealthBarResource, HealthBarCollection, CustomObjectResource>
{
    public HealthBarCollection? HealthBarCollection => Skins;

    protected override SkinKind Kind { get; } =
        new(
            "healthbar",
            "healthbars/HealthBarResourceCollection",
            "healthbars/items/",
            "HealthBarResourceCollection",
            () => GameConfig.HEALTHBAR_CLOUD_URL,
            PlayerDataStorage.DefaultHealthBarId,
            choices => choices.GetInUseHealthBar()
        );

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    public IEnumerator GetCustomHealthBar() => LoadInUse();
}
