/*
 * Ties the texts that end a turn to the shared skin loader and previews them with a sample number.
 * PreparePreview raises the shown object and starts Count, which first settles the look and then
 * repeats the text.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Cosmetics;

public sealed class ComboTextEachTurnResource : CustomObjectResource;

public sealed class ComboTextEachTurnCollection
    : BaseCustomObjectCollection<ComboTextEachTurnResource>;

/// <summary>The words that end a turn.</summary>
public sealed class SelectedComboTextEachTurnResource
    : SelectedSkinResource<
        SelectedComboTextEachTurnResource,
        ComboTextEachTurnCollection,
        ComboTextEachTurnResource
    >
{
    [Promised]
    public ComboTextEachTurnCollection? ComboTextEachTurnCollection => Skins;

    protected override SkinKind<SelectedComboTextEachTurnResource> Kind => SkinKinds.TurnTexts;

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    [Promised]
    public IEnumerator GetCustomComboTextEachTurn() => LoadInUse();
}

/// <summary>The number that ends a turn.</summary>
public sealed class ComboTextEachTurnListController()
    : BaseObjectListController(SkinKinds.TurnTexts)
{
    private const float Pause = 1.6f;
    private const int Sample = 1234;

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        LaneTargets.Raise(shown);
        // An object without a ComboTextEffect is still raised, but nothing counts on it.
        if (shown.Get<ComboTextEffect>() is { } text)
            text.StartRoutine(Count(text, one));
    }

    private static IEnumerator Count(ComboTextEffect text, CharacterResource one)
    {
        // The default entry takes on the look of the praise in use. Wear ends at once when that is
        // the default too, and the text keeps its own look.
        if (one.Id == SkinKinds.TurnTexts.DefaultId)
            yield return SkinKinds.ComboTexts.Wear(worn =>
                text.Match(worn.Get<TextScoreBonusEffect>())
            );
        // Added only after Wear has ended, so the first number already has its final look.
        text.GameObject.Add(new Repeating { seconds = Pause, act = () => text.Preview(Sample) });
    }
}
