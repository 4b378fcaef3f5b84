using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Hud;

/// <summary>How one letter rating looks.</summary>
public sealed class FCRatingIconData
{
    /// <summary>Such as "S+".</summary>
    public string ratingName = "";
    public Sprite? iconSprite;

    /// <summary>Played in place of the picture.</summary>
    public string animationName = "";
    public bool useAnimation;
}
