using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Cosmetics;

/// <summary>What flies up where a note is hit.</summary>
public sealed class SelectedTouchEffectResource
    : SelectedSkinResource<SelectedTouchEffectResource, TouchEffectCollection, TouchEffectResource>
{
    public TouchEffectCollection? TouchEffectCollection => Skins;

    protected override SkinKind Kind { get; } =
        new(
            "touch effect",
            "toucheffects/TouchEffectResourceCollection",
            "toucheffects/items/",
            "TouchEffectResourceCollection",
            () => GameConfig.TOUCH_EFFECT_CLOUD_URL,
            PlayerDataStorage.DefaultTouchEffectId,
            choices => choices.GetInUseTouchEffect()
        );

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    public IEnumerator GetCustomTouchEffect() => LoadInUse();
}
