using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Town;

/// <summary>Paper falls on the stage beside the screens as long as this object is there.</summary>
internal sealed class PaperRain : Component
{
    private const float Larger = 1.5f;

    private BesideCanvas sky = null!;

    protected override void OnWake()
    {
        sky = BesideCanvas.Make("paper rain", Larger);
        // Behind whoever says something there.
        sky.Canvas.sortingOrder = -1;
        Confetti.Add(sky.GameObject, share: 0.9f);
    }

    protected override void OnEnabled() => Follow();

    protected override void OnFrame() => Follow();

    protected override void OnDisabled() => sky.OrNone()?.GameObject.SetActive(false);

    protected override void OnDestroyed() => sky.OrNone()?.GameObject.Destroy();

    /// <summary>Elsewhere the canvas would lie on the screen.</summary>
    private void Follow() => sky.GameObject.SetActive(BesideCanvas.HasPlace(World));
}
