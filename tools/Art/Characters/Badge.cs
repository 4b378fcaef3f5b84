namespace Lanternfall.Art.Characters;

/// <summary>
/// The round portrait: colours, the part of the figure it shows, and how wide the head rises over the rim.
/// </summary>
public sealed record Badge(SKColor Rim, SKColor Top, SKColor Bottom)
{
    /// <summary>Where the middle of the body stands, from the middle of the portrait.</summary>
    public float X { get; init; }
    public float Y { get; init; } = 18;

    /// <summary>The radius of the portrait, in the figure's own measure.</summary>
    public float Reach { get; init; } = 160;

    /// <summary>How wide the head may rise over the rim, to each side, as a share of the radius.</summary>
    public float PopWidth { get; init; } = .6f;

    /// <summary>From which height it may, as a share of the radius.</summary>
    public float PopFrom { get; init; } = .34f;

    public required Pose Winning { get; init; }
    public Pose Beaten { get; init; } =
        new()
        {
            Eyes = Eyes.Shut,
            Mouth = Mouth.Wobble,
            Flame = 0,
            Dim = 1,
        };

    /// <summary>Set when the idle pose does not fit the round frame.</summary>
    public Pose? Ordinary { get; init; }
}
