using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Events;

/// <summary>The singer of the stage that an event is seen on. He comes as soon as he is read.</summary>
internal sealed class EventHost : Component
{
    private string who = "";
    private float size;
    private BPMTick? beat;
    private Dancer? dancer;
    private bool isInPlace;

    /// <summary>Without a size of its own: it hangs where the feet stand.</summary>
    /// <param name="beat">That of the screen's music, if it has one.</param>
    public static GameObject Add(
        GameObject parent,
        EventDataMaster? live,
        float size,
        BPMTick? beat = null
    ) => Add(parent, WeekArt.HostOf(live?.StageWeekId ?? ""), size, beat);

    /// <inheritdoc cref="Add(GameObject, EventDataMaster?, float, BPMTick?)"/>
    public static GameObject Add(GameObject parent, string? host, float size, BPMTick? beat = null)
    {
        var place = new GameObject("host", parent);
        place.Add<Rectangle>().SizeOffset = default;
        if (host != null)
            place.Add(
                new EventHost
                {
                    who = host,
                    size = size,
                    beat = beat,
                }
            );
        return place;
    }

    /// <summary>A screen that is hidden too early has him when it is seen again.</summary>
    protected override void OnEnabled()
    {
        if (!isInPlace)
            StartRoutine(Come());
    }

    private IEnumerator Come()
    {
        var reading = Dancer.Preload(World, who);
        yield return Wait.Until(() => reading.IsCompleted);
        dancer ??= GameObject.AddDancer(who, size, beat).At(Anchor.Middle);
        yield return null;
        // Some hang from above: they are lifted until all of them can be seen.
        dancer.At(Anchor.Middle, 0, Math.Max(0, dancer.Below));
        isInPlace = true;
    }
}
