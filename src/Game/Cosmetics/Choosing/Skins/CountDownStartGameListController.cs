/*
 * Previews a countdown by starting its intro again at a fixed pause. PreparePreview first lifts
 * the shown object over the stage, then adds the repeating call to it if the skin has an intro.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>What counts a song in, again and again.</summary>
public sealed class CountDownStartGameListController
    : BaseObjectListController<CountDownStartGameResource>
{
    /// <summary>
    /// In seconds, from one start of the countdown to the next.
    /// </summary>
    private const float Pause = 3.4f;

    public CountDownStartGameListController() =>
        selectId = CHARACTER_SELECT_ID_COUNT_DOWN_START_GAME;

    protected override ICustomObjectCollection<CountDownStartGameResource>? Collection =>
        SelectedCountDownStartGameResource.Instance.CountDownStartGameCollection;

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        LaneTargets.Raise(shown);
        if (shown.Get<IntroData>() is { } countdown)
            shown.Add(new Repeating { seconds = Pause, act = () => countdown.Preview() });
    }
}
