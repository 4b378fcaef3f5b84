using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Notes;

/// <summary>The buttons of the character's skills.</summary>
public partial class SkillContainerController : Component;
