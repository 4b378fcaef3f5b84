namespace Lanternfall.Game.Paper;

/// <summary>The measures that all screens share, in units of the canvas, which is 640 wide.</summary>
public static class Space
{
    /// <summary>Between the screen's edge and what lies on it.</summary>
    public const float Edge = 24;

    /// <summary>Of a card from edge to edge.</summary>
    public const float Width = 640 - 2 * Edge;

    /// <summary>Between two cards.</summary>
    public const float Gap = 14;

    /// <summary>Between a card's edge and its content.</summary>
    public const float Inset = 18;

    /// <summary>The height of an ordinary button.</summary>
    public const float Button = 50;

    /// <summary>The height of the one button that a screen is about.</summary>
    public const float MainButton = 78;

    /// <summary>Across a round or square button with an icon.</summary>
    public const float IconButton = 60;
}
