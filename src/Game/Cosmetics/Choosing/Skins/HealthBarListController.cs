/*
 * Previews a health bar by sending it to a new random level at a fixed pause, high and low in
 * turn. PreparePreview sets the bar up and colours it before the first change.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics.Choosing.Skins;

/// <summary>Health bars. The one that is shown fills and empties.</summary>
public sealed class HealthBarListController : BaseObjectListController<CustomObjectResource>
{
    private const float Pause = 1.1f;

    public HealthBarListController() => selectId = CHARACTER_SELECT_ID_HEALTH_BAR;

    protected override ICustomObjectCollection<CustomObjectResource>? Collection =>
        SelectedHealthBarResource.Instance.HealthBarCollection;

    protected override void PreparePreview(GameObject shown, CharacterResource one)
    {
        if (shown.Get<HealthBar>() is not { } bar)
            return;
        bar.Init();
        bar.myHealthImage?.color = Palette.Amber;
        bar.opHealthImage?.color = Palette.Hex("#8E5BD6");
        int round = 0;
        // Even rounds take High and odd ones 1 - High: a random 0.5 gives 0.775 of the maximum,
        // then 0.225. High lies from 0.6 to 0.95, so the bar crosses its middle in each round.
        shown.Add(new Repeating { seconds = Pause, act = Fight });

        // Who is losing takes heart again.
        void Fight() =>
            bar.SetPlayerHealth(bar.MAX_HEALTH * (round++ % 2 == 0 ? High() : 1 - High()));

        float High() => 0.6f + 0.35f * World.Random.NextSingle();
    }
}
