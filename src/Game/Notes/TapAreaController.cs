using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Notes;

/// <summary>The four targets at the hit line.</summary>
public partial class TapAreaController : Component;
