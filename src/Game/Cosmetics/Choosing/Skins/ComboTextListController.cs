/*
 * Previews praise words by playing them in turn through the skin's own effect. PreparePreview adds
 * a repeating call whose counter starts at zero for a new preview, and a skin without the effect
 * is left as it is.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The words that praise a hit. They are said one after the other.</summary>
public sealed class ComboTextListController : BaseObjectListController<ComboTextResource>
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

    public ComboTextListController() => selectId = CHARACTER_SELECT_ID_COMBO_TEXT;

    protected override ICustomObjectCollection<ComboTextResource>? Collection =>
        SelectedComboTextResource.Instance.ComboTextCollection;

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        if (shown.Get<TextScoreBonusEffect>() is not { } text)
            return;
        int said = 0;
        shown.Add(new Repeating { seconds = Pause, act = Say });

        // The counter goes up between the two arguments: the first call says PERFECT with "101",
        // the fourth BAD with "104", and the fifth PERFECT again with "105".
        void Say() =>
            text.PlayEffectByState(
                Words[said++ % Words.Length],
                (100 + said).ToString(),
                "",
                Order
            );
    }
}
