namespace Lanternfall.Art.Characters;

/// <summary>
/// Everything that moves on a figure. -1 is left, up or shorter; 1 is right, down or taller. Left and right are
/// those of the picture.
/// </summary>
public sealed record Pose
{
    public float Lean { get; init; }
    public float Stretch { get; init; }

    /// <summary>How high above the ground it is.</summary>
    public float Hop { get; init; }

    /// <summary>Where the head looks.</summary>
    public float Turn { get; init; }
    public float Nod { get; init; }

    /// <summary>Where the tassel and all other loose things hang.</summary>
    public float Sway { get; init; }

    /// <summary>Height of the flame; at 0 the lantern goes out.</summary>
    public float Flame { get; init; } = 1;
    public float FlameSway { get; init; }

    /// <summary>What only this lantern can do: a roof that lifts, ears that fold, petals that open.</summary>
    public float Flourish { get; init; }

    /// <summary>How far it makes a fool of itself: what goes wrong on this lantern, and on no other, when a note is lost.</summary>
    public float Slip { get; init; }

    /// <summary>Which of its pictures a lantern throws that can; 0 for none.</summary>
    public int Picture { get; init; }

    /// <summary>From 0, alight, to 1, cold.</summary>
    public float Dim { get; init; }

    public Eyes Eyes { get; init; }
    public Mouth Mouth { get; init; }
    public bool Brows { get; init; }
    public float BrowTilt { get; init; }
    public float BrowLift { get; init; }

    public Hand LeftHand { get; init; } = new(-172, 78, -48, Grip.Mitt);
    public Hand RightHand { get; init; } = new(172, 78, 48, Grip.Mitt);

    /// <summary>The second voice of a pair.</summary>
    public Pose? Partner { get; init; }

    public static float Mix(float from, float to, float way) => from + (to - from) * way;

    /// <summary>
    /// The pose on the way from one (0) to the other (1). Before and beyond, it goes on the same way, which is what
    /// makes a figure springy. The face changes halfway.
    /// </summary>
    public static Pose Between(Pose a, Pose b, float way)
    {
        var face = way < .5f ? a : b;
        return face with
        {
            Lean = Mix(a.Lean, b.Lean, way),
            Stretch = Mix(a.Stretch, b.Stretch, way),
            Hop = Mix(a.Hop, b.Hop, way),
            Turn = Mix(a.Turn, b.Turn, way),
            Nod = Mix(a.Nod, b.Nod, way),
            Sway = Mix(a.Sway, b.Sway, way),
            Flame = Math.Max(0, Mix(a.Flame, b.Flame, way)),
            FlameSway = Mix(a.FlameSway, b.FlameSway, way),
            Flourish = Mix(a.Flourish, b.Flourish, way),
            Slip = Mix(a.Slip, b.Slip, way),
            Dim = Math.Clamp(Mix(a.Dim, b.Dim, way), 0, 1),
            BrowTilt = Mix(a.BrowTilt, b.BrowTilt, way),
            BrowLift = Mix(a.BrowLift, b.BrowLift, way),
            LeftHand = Hand.Between(a.LeftHand, b.LeftHand, way),
            RightHand = Hand.Between(a.RightHand, b.RightHand, way),
            Partner = a.Partner is { } p && b.Partner is { } q ? Between(p, q, way) : face.Partner,
        };
    }
}

public enum Grip
{
    Mitt,
    Open,
    Fist,
    Point,
}

/// <summary>A hand floats beside the body.</summary>
/// <param name="Turn">Degrees, clockwise.</param>
public readonly record struct Hand(float X, float Y, float Turn, Grip Grip, float Scale = 1)
{
    public static Hand Between(Hand a, Hand b, float way) =>
        new(
            Pose.Mix(a.X, b.X, way),
            Pose.Mix(a.Y, b.Y, way),
            Pose.Mix(a.Turn, b.Turn, way),
            way < .5f ? a.Grip : b.Grip,
            Pose.Mix(a.Scale, b.Scale, way)
        );
}
