using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Notes;

/// <summary>Bursts at the hit line when a note is hit.</summary>
public partial class TouchEffect : Component;
