using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Something that a moment of the song, a beat or a change of scene can set off.</summary>
public class DoTrigger : Component
{
    public virtual void Trigger() { }
}
