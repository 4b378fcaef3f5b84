using Lanternfall.Engine;

namespace Lanternfall.Game.Frame;

/// <summary>Where a developer's jump to the next event of a song lands.</summary>
public sealed class TestGameConfig : Asset
{
    /// <summary>So many seconds before the event.</summary>
    public float timeOffsetEventSkip = 2;

    /// <summary>The names of events that it passes over.</summary>
    public List<string> skipEventList = [];
}
