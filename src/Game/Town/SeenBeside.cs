using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Town;

/// <summary>On a screen: says which stage is seen beside it while it is open. All others have the square of the town.</summary>
internal sealed class SeenBeside : Component
{
    /// <summary>For screens whose stage changes. Those that are copied name a place.</summary>
    public Func<StageTopic>? topic;
    public string place = StageTopic.Square;

    internal StageTopic Topic => topic?.Invoke() ?? new(null) { Place = place };

    protected override void OnEnabled() => (World.Screen.Surroundings as NightTown)?.Open(this);

    protected override void OnDisabled() => (World.Screen.Surroundings as NightTown)?.Close(this);
}
