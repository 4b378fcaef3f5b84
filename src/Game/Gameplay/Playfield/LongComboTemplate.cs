/*
 * Registers a template named "long combo" that consists of a still, tinted light picture and a
 * looping particle emitter. Make runs the build callback, which sets the root's layer, adds the
 * picture and then calls AddSparks for the emitter. The picture sorts at -1 and the sparks at 50,
 * so anything sorted between the two on the same camera is drawn over the light and under the
 * sparks.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Gameplay;

/// <summary>The light around the player's character while the combo is very long.</summary>
internal static class LongComboTemplate
{
    private const int BehindSingers = -1;
    private const int InFront = 50;

    public static GameObject Make(World world) =>
        world.Scenes.MakeTemplate(
            "long combo",
            effect =>
            {
                effect.Layer = Layers.Named("Map");
                var picture = PlayPictures.Find(world, "touch#light");
                var light = PlayPictures.Add(effect, "light", picture, BehindSingers);
                light.color = ((SKColorF)Palette.Amber).WithAlpha(0.75f);
                light.material = PlayPictures.Glowing;
                light.Transform.LocalScale = new(3);
                AddSparks(effect);
            }
        );

    /// <summary>
    /// With burst at 0, sparks come from the rate alone, and loops keeps them coming for as long as
    /// the effect is enabled.
    /// </summary>
    private static void AddSparks(GameObject effect) =>
        new GameObject("sparks", effect).Add(
            new ParticleEmitter
            {
                sprite = PlayPictures.Find(effect.World, "touch#spark"),
                startColor = Palette.AmberLight,
                sortingOrder = InFront,
                playsOnEnable = true,
                loops = true,
                burst = 0,
                rate = 26,
                radius = 0.9f,
                lifetime = new(0.6f, 1.1f),
                speed = new(0.1f, 0.3f),
                spin = new(-90, 90),
                size = new(0.35f, 0.9f),
                endSize = 0.1f,
                gravity = new(0, 1.6f),
            }
        );
}
