using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>What every part of a running game shares.</summary>
public sealed partial class GameStatic : Component;
