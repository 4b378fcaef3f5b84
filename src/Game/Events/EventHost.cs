using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Events;

/// <summary>The singer of the stage that an event is seen on.</summary>
internal static class EventHost
{
    /// <summary>Without a size of its own: it hangs where the feet stand.</summary>
    /// <param name="beat">That of the screen's music, if it has one.</param>
    public static GameObject Add(
        GameObject parent,
        EventDataMaster? live,
        float size,
        BPMTick? beat = null
    ) => Add(parent, WeekPlaces.HostOf(live?.StageWeekId ?? ""), size, beat);

    /// <inheritdoc cref="Add(GameObject, EventDataMaster?, float, BPMTick?)"/>
    public static GameObject Add(GameObject parent, string? host, float size, BPMTick? beat = null)
    {
        if (host != null)
            return parent.AddVisitor(host, size, beat, isLifted: true).GameObject;
        var nobody = new GameObject("nobody", parent);
        nobody.Add<Rectangle>().SizeOffset = default;
        return nobody;
    }
}
