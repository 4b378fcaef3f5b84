using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>Where the stage stands beside the lanes, the sheet with somebody's words lies at his feet.</summary>
internal sealed class SpeechRoom : Component
{
    private const float Foot = 34;

    public GameObject sheet = null!;
    public float size = 1;

    protected override void OnWake()
    {
        if (GameStatic.ins?.gameController.OrNone()?.IsWide != true)
            return;
        Transform.Rectangle!.PutOverStage(size);
        sheet.At(Anchor.Bottom, 0, Foot);
    }
}
