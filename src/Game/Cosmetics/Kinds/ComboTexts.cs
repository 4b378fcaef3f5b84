using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Content;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Cosmetics;

public sealed class ComboTextResource : CustomObjectResource;

public sealed class ComboTextCollection : BaseCustomObjectCollection<ComboTextResource>;

/// <summary>The words that judge a hit.</summary>
public sealed class SelectedComboTextResource
    : SelectedSkinResource<SelectedComboTextResource, ComboTextCollection, ComboTextResource>
{
    [Promised]
    public ComboTextCollection? ComboTextCollection => Skins;

    protected override SkinKind<SelectedComboTextResource> Kind => SkinKinds.ComboTexts;

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    [Promised]
    public IEnumerator GetCustomComboText() => LoadInUse();
}

/// <summary>The words that praise a hit. They are said one after the other.</summary>
public sealed class ComboTextListController() : BaseObjectListController(SkinKinds.ComboTexts)
{
    private const float Pause = 0.9f;
    private const int Order = 4000;

    private static readonly JudgementState[] Words =
    [
        JudgementState.PERFECT,
        JudgementState.GOOD,
        JudgementState.COOL,
        JudgementState.BAD,
    ];

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        if (shown.Get<TextScoreBonusEffect>() is not { } text)
            return;
        int said = 0;
        shown.Add(new Repeating { seconds = Pause, act = Say });

        void Say() =>
            text.PlayEffectByState(
                Words[said++ % Words.Length],
                (100 + said).ToString(),
                "",
                Order
            );
    }
}
