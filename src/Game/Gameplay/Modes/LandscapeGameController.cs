using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Gameplay;

/// <summary>A song in a window that lies on its side. The scene is another one, the song is played as ever.</summary>
public class LandscapeGameController : GameController
{
    public override bool IsWide => true;
}

/// <summary>The same with rising notes.</summary>
public sealed class DTULandscapeGameController : DTUGameController
{
    public override bool IsWide => true;
}
