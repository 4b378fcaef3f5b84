/*
 * Previews the number that ends a turn by running its effect again and again with a sample value.
 * PreparePreview hangs the repeating call on the shown object itself, and a skin without the
 * effect gets none.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The number that ends a turn.</summary>
public sealed class ComboTextEachTurnListController
    : BaseObjectListController<ComboTextEachTurnResource>
{
    private const float Pause = 1.6f;
    private const int Sample = 1234;

    public ComboTextEachTurnListController() => selectId = CHARACTER_SELECT_ID_COMBO_TEXT_EACH_TURN;

    protected override ICustomObjectCollection<ComboTextEachTurnResource>? Collection =>
        SelectedComboTextEachTurnResource.Instance.ComboTextEachTurnCollection;

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        // Adds to the sorting orders already there, so the parts keep their order among
        // themselves; call it once for a preview.
        LaneTargets.Raise(shown);
        if (shown.Get<ComboTextEffect>() is { } text)
            shown.Add(new Repeating { seconds = Pause, act = () => text.Preview(Sample) });
    }
}
