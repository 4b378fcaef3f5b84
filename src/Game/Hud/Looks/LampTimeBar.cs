using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>The garland over the stage tells how much of the song is sung: its lamps go on one after the other.</summary>
public sealed class LampTimeBar : Component
{
    public LampChain? lamps;
    public Slider? time;

    private float shown = -1;

    public static MusicTimeBar Add(GameObject parent)
    {
        var lamps = LampChain.Add(parent, top: 10, sag: 12, across: 60);
        var time = new GameObject("time", lamps.GameObject).Add<Slider>();
        time.Rectangle.SizeOffset = default;
        lamps.GameObject.Add(new LampTimeBar { lamps = lamps, time = time });
        return lamps.GameObject.Add(new MusicTimeBar { sliderTime = time });
    }

    protected override void OnFrame()
    {
        if (time == null || time.Part == shown)
            return;
        shown = time.Part;
        lamps?.Light(shown);
    }
}
