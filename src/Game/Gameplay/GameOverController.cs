using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Leads the screen that shows a loss.</summary>
public partial class GameOverController : Component
{
    /// <summary>Hidden when the stage brings its own animation of the loss.</summary>
    public GameObject[] listGameOverObject = [];
    public Animator? animator;

    /// <summary>Where the player's character stood when the song was lost.</summary>
    internal Vector2 charPosStart;
}
