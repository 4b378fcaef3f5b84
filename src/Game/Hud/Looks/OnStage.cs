using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>
/// In a wide window, what hangs on this lies over the stage, and larger than in an upright one. Where the stage is depends on how
/// the player taps; some songs have no lanes beside it, and two players have theirs at both sides.
/// </summary>
internal sealed class OnStage : Component
{
    private const float Larger = 1.35f;

    public static GameObject Add(GameObject screen)
    {
        var place = new GameObject("on stage", screen).Add<Rectangle>().Fill();
        place.GameObject.Add<OnStage>();
        return place.GameObject;
    }

    protected override void OnWake()
    {
        var place = Transform.Rectangle!;
        if (GameStatic.Game is { IsWide: false } or { isTwoBrawlerMode: true })
            place.PutOverWindow(Larger);
        else
            place.PutOverStage(Larger);
    }
}
