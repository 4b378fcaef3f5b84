/*
 * Builds the effect as one object: a ring moved by an Animator, a ParticleEmitter for the sparks,
 * and a TouchEffect that holds both with the colours of the lanes. Make registers Build as the
 * scene's "burst" template, while Build can also fill an object that the caller has made. The ring
 * has to be added before it is looked up by name and hidden.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Gameplay;

/// <summary>A ring of light with sparks in the lane's colour, for a note that was hit perfectly.</summary>
internal static class BurstTemplate
{
    /// <summary>Behind the note that it celebrates.</summary>
    private const int Order = 105;
    /// <summary>
    /// In front of the ring at 105 and of a lane's "answer" note at 110, but behind the smoke and
    /// words, which start at 118.
    /// </summary>
    private const int SparkOrder = 112;

    public static GameObject Make(World world) => world.Scenes.MakeTemplate("burst", Build);

    public static void Build(GameObject burst)
    {
        var world = burst.World;
        PlayPictures.Add(burst, "ring", PlayPictures.Find(world, "touch#hit_0"), Order);
        // Hidden at first, so that a burst just made shows no ring.
        burst.Find("ring")!.SetActive(false);
        var animator = burst.Add(
            new Animator { Animation = world.Resources.Load<AnimationSet>("lanes/burst") }
        );
        // One trigger fills all four places of listTrigger, so whichever is picked, the same ring
        // plays.
        var hit = burst.Add(new AnimationTrigger { animators = [animator], triggerName = "Hit" });
        burst.Add(
            new TouchEffect
            {
                particle = AddSparks(burst),
                colorLane = [.. Palette.LaneLight.Select(color => (SKColorF)color)],
                listTrigger = [hit, hit, hit, hit],
                time = 0.6f,
            }
        );
    }

    /// <summary>They stay in their lane, where the neighbours can be read.</summary>
    private static ParticleEmitter AddSparks(GameObject burst) =>
        new GameObject("sparks", burst).Add(
            new ParticleEmitter
            {
                sprite = PlayPictures.Find(burst.World, "touch#spark"),
                material = PlayPictures.Glowing,
                sortingOrder = SparkOrder,
                burst = 9,
                duration = 0.1f,
                radius = 0.35f,
                lifetime = new(0.25f, 0.5f),
                speed = new(0.6f, 1.8f),
                spin = new(-200, 200),
                size = new(0.25f, 0.7f),
                endSize = 0.2f,
                gravity = new(0, -2.5f),
            }
        );
}
