using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Audio;

/// <summary>Shows how far the song has got.</summary>
public partial class MusicTimeBar : Component;
