using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The four lanes on the stage where skins are looked at, as far from each other as in a song.</summary>
internal static class LaneTargets
{
    private const int InFront = 4000;

    public static readonly float[] Places = [-2.4f, -0.8f, 0.8f, 2.4f];

    /// <summary>The holes that notes have to meet.</summary>
    public static void Add(GameObject place)
    {
        for (int lane = 0; lane < Places.Length; lane++)
        {
            var picture = PlayPictures.Find(place.World, "notes#target-" + lane);
            PlayPictures.Add(place, "target", picture, InFront, new(Places[lane], 0));
        }
    }

    /// <summary>Lays something over everybody on the stage.</summary>
    public static void Raise(GameObject shown)
    {
        foreach (var sprite in shown.AllInChildren<SpriteRenderer>(includeInactive: true))
            sprite.sortingOrder += InFront;
        foreach (var sparks in shown.AllInChildren<ParticleEmitter>(includeInactive: true))
            sparks.sortingOrder += InFront;
        foreach (var graphic in shown.AllInChildren<Graphic>(includeInactive: true))
            graphic.sortingOrder += InFront;
    }
}
