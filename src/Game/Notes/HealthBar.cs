using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Notes;

/// <summary>The health that both sides share, and its bar.</summary>
public partial class HealthBar : Component;
