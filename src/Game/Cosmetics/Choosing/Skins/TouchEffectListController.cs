/*
 * Prepares the preview of a touch effect in its list. An object that carries a TouchEffect is
 * raised to the lane targets and given a Repeating, whose act moves it to a lane drawn at random
 * and plays the effect there; any other object stays as it is.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Cosmetics;

/// <summary>What bursts at the hit line. The one that is shown does so on one lane after the other.</summary>
public sealed class TouchEffectListController : BaseObjectListController<TouchEffectResource>
{
    private const float Pause = 1.5f;

    public TouchEffectListController() => selectId = CHARACTER_SELECT_ID_TOUCH_EFFECT;

    protected override ICustomObjectCollection<TouchEffectResource>? Collection =>
        SelectedTouchEffectResource.Instance.TouchEffectCollection;

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        if (shown.Get<TouchEffect>() is not { } effect)
            return;
        LaneTargets.Raise(shown);
        // Its wait starts at zero, so the first burst comes on its first frame and not after a
        // pause.
        shown.Add(new Repeating { seconds = Pause, act = Burst });

        void Burst()
        {
            int lane = World.Random.Next(LaneTargets.Places.Length);
            shown.Transform.LocalPosition = new(LaneTargets.Places[lane], 0);
            effect.Play(lane);
        }
    }
}
