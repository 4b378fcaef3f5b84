using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Chart;

/// <summary>From a moment of the song on, in seconds, this stage is shown.</summary>
public sealed class TimingMap
{
    public float time;
    public string mapId = "";
    public GameObject? map;
}
