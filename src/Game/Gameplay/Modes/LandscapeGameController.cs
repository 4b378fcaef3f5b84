using Lanternfall.Game.Gameplay.Playfield;

namespace Lanternfall.Game.Gameplay;

/// <summary>A song in a window that lies on its side. The scene is another one, the song is played as ever.</summary>
public class LandscapeGameController : GameController
{
    public override bool IsWide => true;

    public override Vector2? FindTouchedPoint(Vector2 touch) => WideTouch.FindPoint(this, touch);
}

/// <summary>The same with rising notes.</summary>
public sealed class DTULandscapeGameController : DTUGameController
{
    public override bool IsWide => true;

    public override Vector2? FindTouchedPoint(Vector2 touch) => WideTouch.FindPoint(this, touch);
}
