/*
 * Dims the stage with a dark image and clears it while the player's voice is heard. VoiceLight
 * reads game.IsHeard once a frame and starts a fade only when it changes. The Voice record draws
 * rings of arcs in the colour of a lane.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Simulator;

/// <summary>Leaves the stage in the dark as long as nobody sings.</summary>
internal sealed class VoiceLight : Component
{
    private const float Darkness = 0.55f;
    private const float Seconds = 0.25f;

    public required CharacterTestSimulatorGameControllerV2 game;
    public required Image dusk;

    /// <summary>
    /// The state that dusk was last sent towards. It starts false, which agrees with the darkness
    /// set in OnWake.
    /// </summary>
    private bool isLit;

    protected override void OnWake() => dusk.color = dusk.color.WithAlpha(Darkness);

    protected override void OnFrame()
    {
        // Without this check the fade would start anew each frame.
        if (isLit == game.IsHeard)
            return;
        isLit = game.IsHeard;
        // A change may come within the 0.25 seconds of the last fade; two at once would pull the
        // alpha both ways.
        World.Tweens.Kill(dusk);
        dusk.FadeTo(isLit ? 0 : Darkness, Seconds);
    }
}

/// <summary>What is sung spreads in rings, in the colour of its note.</summary>
internal sealed record Voice(int Lane) : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width / 2;
        for (int i = 0; i < 4; i++)
        {
            // Outer rings grow by 0.14 of the radius while opacity falls from 0.7 to 0.19 and the
            // stroke from 15 to 6.
            float size = radius * (0.55f + i * 0.14f);
            using var ring = Paints.Stroke(
                Palette.LaneLight[Lane].Opacity(0.7f - i * 0.17f),
                15 - i * 3
            );
            foreach (int start in new[] { -38, 142 })
                canvas.DrawArc(
                    new SKRect(box.MidX - size, box.MidY - size, box.MidX + size, box.MidY + size),
                    start,
                    76,
                    false,
                    ring
                );
        }
    }
}
