using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Town;

/// <summary>Has the room of a screen's own small stage, as long as a large one is seen beside the screen.</summary>
internal sealed class GrowsBeside : Component
{
    /// <summary>How much further up it goes then.</summary>
    public required float room;

    protected override void OnEnabled() => Follow();

    protected override void OnLateFrame() => Follow();

    private void Follow()
    {
        float top = StageBeside.HasRoom(World) ? -room : 0;
        Transform.Rectangle!.Fill(new(0, 0, 0, top));
    }
}
