using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Stage;

/// <summary>A region of the atlas.</summary>
/// <param name="rotated">It lies there turned clockwise by a quarter.</param>
public sealed record SpriteEntry(Sprite cutSprite, bool rotated);
