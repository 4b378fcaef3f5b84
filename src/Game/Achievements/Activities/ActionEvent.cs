using Lanternfall.Engine;

namespace Lanternfall.Game.Achievements;

/// <summary>A moment on a stage that achievements can ask for.</summary>
public sealed class ActionEvent : Asset
{
    public string eventId = "";

    public string EventId => eventId;
}
