using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Four lanes side by side.</summary>
/// <param name="IsRising">Their notes come from below.</param>
/// <param name="Starts">Where notes set out, by lane.</param>
/// <param name="Notes">Carries them.</param>
/// <param name="End">Where they leave.</param>
internal sealed record Lanes(bool IsRising, Transform[] Starts, GameObject Notes, Transform End);
