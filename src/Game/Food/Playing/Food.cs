using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>What a rival turns into. All dishes share it, so it is as filling as the song that brought it last.</summary>
public sealed class Food
{
    public Sprite? foodImage;

    /// <summary>Given to whoever eats it.</summary>
    public int health;

    /// <summary>Kept with it. Nothing depends on it.</summary>
    public float weight;

    /// <summary>The nearest one to that of the rival is his.</summary>
    public SKColorF color;
}
