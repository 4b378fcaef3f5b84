using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>What the notes of the player's choice look like, by lane.</summary>
public sealed record HopSigns(IReadOnlyList<Sprite?> Pictures, IReadOnlyList<SKColorF> Colors);
