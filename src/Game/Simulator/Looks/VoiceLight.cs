using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Simulator;

/// <summary>Leaves the stage in the dark as long as nobody sings.</summary>
internal sealed class VoiceLight : Component
{
    private const float Darkness = 0.55f;
    private const float Seconds = 0.25f;

    public required CharacterTestSimulatorGameControllerV2 game;
    public required Image dusk;

    private bool isLit;

    protected override void OnWake() => dusk.color = dusk.color.WithAlpha(Darkness);

    protected override void OnFrame()
    {
        if (isLit == game.IsHeard)
            return;
        isLit = game.IsHeard;
        World.Tweens.Kill(dusk);
        dusk.FadeTo(isLit ? 0 : Darkness, Seconds);
    }
}
