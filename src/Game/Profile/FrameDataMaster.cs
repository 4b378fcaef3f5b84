using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Profile;

/// <summary>A frame around a player's portrait.</summary>
public sealed class FrameDataMaster
{
    public string id = "";

    /// <summary>None for a frame that the game draws itself.</summary>
    public Sprite? sprite;
}
