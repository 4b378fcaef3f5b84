using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>On a stage: the town around the scenes takes these colours while a song is played there, and glows to its beat.</summary>
public sealed class TownLight : Component, BeatTickListener
{
    /// <summary>Where light falls on the town.</summary>
    public SKColorF near = TownColours.Usual.Near;

    /// <summary>Most of it.</summary>
    public SKColorF far = TownColours.Usual.Far;

    /// <summary>What is far from all light.</summary>
    public SKColorF night = TownColours.Usual.Night;

    internal TownColours Colours => new((SKColor)near, (SKColor)far, (SKColor)night);

    public void Tick(int bpm) => (World.Screen.Surroundings as NightTown)?.Beat(this);
}
