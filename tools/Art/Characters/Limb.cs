namespace Lanternfall.Art.Characters;

/// <summary>One piece under one heavy outline, hung on a joint of the limb that carries it.</summary>
public sealed record Limb
{
    /// <summary>Tells limbs apart that the game moves one by one.</summary>
    public string Name { get; init; } = "";

    /// <summary>Where the joint lies on the carrier.</summary>
    public float X { get; init; }
    public float Y { get; init; }

    /// <summary>Degrees at which it rests, clockwise.</summary>
    public float Rest { get; init; }
    public float Scale { get; init; } = 1;
    public float Outline { get; init; } = Puppet.HeavyLine;
    public Part[] Parts { get; init; } = [];
    public Limb[] Behind { get; init; } = [];
    public Limb[] Front { get; init; } = [];
    public Halo? Halo { get; init; }
    public bool CarriesFace { get; init; }

    /// <summary>Degrees about its joint.</summary>
    public Pull Turn { get; init; }

    /// <summary>Curvature along its length: the share of a full turn in radians that one unit makes.</summary>
    public Pull Curl { get; init; }

    /// <summary>Way upwards.</summary>
    public Pull Lift { get; init; }

    /// <summary>How much larger than its scale. With a scale of 0 the limb is only there when something makes it grow.</summary>
    public Pull Grow { get; init; }

    /// <summary>Only seen in poses that ask for this picture.</summary>
    public int? Picture { get; init; }

    /// <summary>The height that stays put while the limb bends and stretches.</summary>
    public float Root { get; init; }

    /// <summary>How much of the pose's stretch it takes on.</summary>
    public float Stretch { get; init; }

    /// <summary>How much thinner a stretch makes it.</summary>
    public float Thin { get; init; }

    /// <summary>A flame stands as high as the pose's flame and leaves smoke when that goes out.</summary>
    public bool IsFlame { get; init; }
}

/// <summary>How strongly a joint answers to each thing that moves in a pose.</summary>
public readonly record struct Pull(
    float Lean = 0,
    float Sway = 0,
    float FlameSway = 0,
    float Flourish = 0,
    float Stretch = 0,
    float Hop = 0,
    float Slip = 0
)
{
    public float Of(Pose p) =>
        Hop * p.Hop
        + Lean * p.Lean
        + Sway * p.Sway
        + FlameSway * p.FlameSway
        + Flourish * p.Flourish
        + Stretch * p.Stretch
        + Slip * p.Slip;
}

/// <summary>Light around a limb, in its own shape.</summary>
/// <param name="Spread">How far it reaches.</param>
public sealed record Halo(SKColor Colour, float Strength = .55f, float Spread = 34);
