using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// The eye of the hop runner. It looks straight along the canal and never tilts; the picture is shifted down instead. So what
/// stands upright stays upright, whatever lies across the canal is level on the screen, and one division places a point.
/// Lengths are the units of the canal, its lanes are 2 apart; places on the screen are pixels, y downwards.
/// </summary>
/// <param name="Ball">How far along the canal the ball is.</param>
internal readonly record struct HopView(SKSize Screen, float Ball)
{
    /// <summary>How far the eye is behind the ball.</summary>
    public const float Behind = 12;

    /// <summary>What is further ahead of the ball is not shown.</summary>
    public const float Sight = 80;

    /// <summary>What is nearer to the eye is not shown: it has left the screen.</summary>
    public const float Nearest = 6.5f;

    /// <summary>Across the canal, at the ball.</summary>
    public const float UnitsAcross = 11;

    private static readonly Composition Upright = new(9 / 16f, 0.365f, 0.765f);

    /// <summary>The eye is nearer to the water, and the canal has more of the height.</summary>
    private static readonly Composition Wide = new(0.64f, 0.38f, 0.785f);

    public static HopView Of(Vector2 screen, float ball) => new(new(screen.X, screen.Y), ball);

    public bool IsWide => Screen.Width > Screen.Height;

    /// <summary>Of the canal on the screen, in pixels. In a wide window there is more town at its sides.</summary>
    public float Width => MathF.Min(Screen.Width, Screen.Height * Shares.Canal);

    public float Horizon => Screen.Height * Shares.Horizon;

    /// <summary>The middle of the gate, from the upper edge of the screen. It stands on the horizon, or hangs over it.</summary>
    public float Gate =>
        MathF.Min(HopScenery.GateHeight * Width, Horizon - HopScenery.GateFoot * Width);

    /// <summary>Where the ball lands, from the upper edge of the screen.</summary>
    public float Landing => Screen.Height * Shares.Ball;

    /// <summary>Pixels of a unit that is one unit away.</summary>
    public float Focus => Width / UnitsAcross * Behind;

    /// <summary>Of the eye, above the water.</summary>
    public float Height => (Landing - Horizon) * Behind / Focus;

    private Composition Shares => IsWide ? Wide : Upright;

    public float DistanceOf(float along) => along - Ball + Behind;

    /// <summary>Pixels of a unit at this distance from the eye.</summary>
    public float UnitAt(float distance) => Focus / distance;

    /// <summary>The share of its depth that a thing lying on the water shows.</summary>
    public float SlantAt(float distance) => Height / distance;

    /// <summary>How near a thing beside the canal can be and still be seen.</summary>
    /// <param name="across">From the middle of the canal.</param>
    public float DistanceToEdge(float across) => across * Focus * 2 / Screen.Width;

    public SKPoint Place(float across, float height, float distance) =>
        new(
            Screen.Width / 2 + across * UnitAt(distance),
            Horizon + (Height - height) * UnitAt(distance)
        );

    /// <summary>
    /// Where a point on the water is, seen from a thing at this distance: in the thing's units, y downwards.
    /// </summary>
    /// <param name="nearer">How much nearer to the eye than the thing.</param>
    public SKPoint Beside(float distance, float across, float nearer)
    {
        float larger = distance / (distance - nearer);
        return new(across * larger, Height * nearer / distance * larger);
    }

    /// <summary>From the eye through a point of the screen.</summary>
    /// <param name="point">In pixels from the lower left corner, as fingers are.</param>
    public Ray RayThrough(Vector2 point)
    {
        var direction = new Vector3(
            (point.X - Screen.Width / 2) / Focus,
            (point.Y - Screen.Height + Horizon) / Focus,
            1
        );
        return new(new(0, Height, Ball - Behind), Vector3.Normalize(direction));
    }

    /// <summary>How wide the canal is, and where things lie on the screen, as shares of its height.</summary>
    private readonly record struct Composition(float Canal, float Horizon, float Ball);
}
