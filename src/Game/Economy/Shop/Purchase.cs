using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>What the player is asked about before he pays for it.</summary>
/// <param name="Name">In his language.</param>
/// <param name="Picture">None where only the name tells what it is.</param>
public sealed record Purchase(CurrencyType Currency, int Price, string Name, Sprite? Picture);
