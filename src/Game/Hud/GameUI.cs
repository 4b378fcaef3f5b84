using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Hud;

/// <summary>Everything that lies over a running song: score, countdown, pause and the screens at its end.</summary>
public partial class GameUI : Component
{
    /// <summary>Holds all that zooms with the stage.</summary>
    public Transform? hudContainer;

    /// <summary>Shows score, combo and accuracy as they are now.</summary>
    public virtual void UpdateScoreInfo() { }
}
