using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Gameplay;

/// <summary>Leads a song from loading to its result. Every way to play has its own kind.</summary>
public partial class GameController : SceneController;
