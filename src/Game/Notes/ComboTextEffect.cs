using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Notes;

/// <summary>Shows how many notes of a turn were hit.</summary>
public partial class ComboTextEffect : Component;
