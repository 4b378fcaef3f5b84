using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>What is being edited.</summary>
public abstract class EditorState : Component;
