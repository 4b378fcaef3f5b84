using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Turns a part of the interface all the time.</summary>
internal sealed class Turning : Component
{
    /// <summary>Anticlockwise.</summary>
    public float degreesASecond = 12;

    protected override void OnFrame() =>
        Transform.LocalRotation = (float)(Clock.RealTime * degreesASecond % 360);
}
