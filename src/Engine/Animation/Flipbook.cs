using Lanternfall.Engine.Drawing;

namespace Lanternfall.Engine.Animation;

/// <summary>Sprites that are shown one after the other; the last one stays.</summary>
/// <param name="Path">The place below the animated object of the one that shows them; empty for that one itself.</param>
/// <param name="Rate">Sprites a second.</param>
internal sealed record Flipbook(string Path, float Rate, Sprite[] Sprites)
{
    public const float UsualRate = 24;

    /// <summary>A time that falls short of a sprite's by less than this part of its stay shows it.</summary>
    private const float Tolerance = 0.001f;

    public Sprite At(float time) =>
        Sprites[Math.Clamp((int)(time * Rate + Tolerance), 0, Sprites.Length - 1)];
}
