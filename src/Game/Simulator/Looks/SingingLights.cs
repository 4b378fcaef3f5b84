/*
 * Flashes painted lights when the player's notes are touched. SimulatorStage hooks Follow to the
 * game's onTouchBox; Follow recolours the voice rings and picks the lit footlights of the note's
 * lane, and Shine sets each to full and fades it out.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Simulator;

/// <summary>Colours the stage with every note that is sung, for as long as it sounds.</summary>
internal sealed class SingingLights : Component
{
    private const float ShortestLight = 0.7f;

    /// <summary>Of all lanes.</summary>
    public required Painting[] lit;
    public required Painting voice;

    public void Follow(BoxBase? box)
    {
        // The pattern turns away null as well as the rival's notes.
        if (box is not { isOpponent: false })
            return;
        // A length of 0 gives max(0.7, 0.35) = 0.7 seconds; a length of 2 gives 2.35.
        float seconds = MathF.Max(ShortestLight, box.lengthNote + ShortestLight / 2);
        voice.Artwork = new Voice(box.lane);
        Shine(voice, seconds);
        foreach (var light in lit)
            if (light.Artwork is Footlight footlight && footlight.Lane == box.lane)
                Shine(light, seconds);
    }

    protected override void OnWake()
    {
        foreach (var light in lit.Append(voice))
            light.color = light.color.WithAlpha(0);
    }

    private void Shine(Painting light, float seconds)
    {
        // A fade still running from the note before would go on dimming the light under the new
        // one.
        World.Tweens.Kill(light);
        light.color = light.color.WithAlpha(1);
        light.FadeTo(0, seconds).Ease(Easing.InQuad);
    }
}
