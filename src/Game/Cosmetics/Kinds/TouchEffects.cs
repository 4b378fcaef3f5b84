using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Cosmetics;

public sealed class TouchEffectResource : CustomObjectResource;

public sealed class TouchEffectCollection : BaseCustomObjectCollection<TouchEffectResource>;

/// <summary>What flies up where a note is hit.</summary>
public sealed class SelectedTouchEffectResource
    : SelectedSkinResource<SelectedTouchEffectResource, TouchEffectCollection, TouchEffectResource>
{
    [Promised]
    public TouchEffectCollection? TouchEffectCollection => Skins;

    protected override SkinKind<SelectedTouchEffectResource> Kind => SkinKinds.TouchEffects;

    /// <summary>A routine that yields the chosen one, unless that is what everybody has.</summary>
    [Promised]
    public IEnumerator GetCustomTouchEffect() => LoadInUse();
}

/// <summary>What bursts at the hit line. The one that is shown does so on one lane after the other.</summary>
public sealed class TouchEffectListController() : BaseObjectListController(SkinKinds.TouchEffects)
{
    private const float Pause = 1.5f;

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        if (shown.Get<TouchEffect>() is not { } effect)
            return;
        LaneTargets.Raise(shown);
        shown.Add(new Repeating { seconds = Pause, act = Burst });

        void Burst()
        {
            int lane = World.Random.Next(LaneTargets.Places.Length);
            shown.Transform.LocalPosition = new(LaneTargets.Places[lane], 0);
            effect.Play(lane);
        }
    }
}
