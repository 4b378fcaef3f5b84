namespace Lanternfall.Art.Characters;

/// <summary>A character as data: a figure, and its own answer to every move.</summary>
public sealed record Character
{
    /// <summary>Names its folder and its files.</summary>
    public required string Id { get; init; }
    public required string Name { get; init; }
    public required Role Role { get; init; }
    public required Figure Figure { get; init; }
    public required Dictionary<Move, Pose> Moves { get; init; }

    /// <summary>What becomes of the pose of a note while that is held.</summary>
    public Func<Pose, Pose> Held { get; init; } = Grown;
    public required Badge Badge { get; init; }
    public Bounce Bounce { get; init; } = new();

    /// <summary>How much larger it stands than others.</summary>
    public float Size { get; init; } = 1;

    /// <summary>
    /// Whether the game itself moves its limbs instead of showing picture after picture. That suits stiff limbs: they
    /// turn and stretch, but neither bend nor grow.
    /// </summary>
    public bool IsJointed { get; init; }

    /// <summary>Whether all of it rises when it jumps.</summary>
    public bool LeavesTheGround { get; init; } = true;

    public Pose this[Move move] => Moves[move];

    private static Pose Grown(Pose pose) =>
        pose with
        {
            Lean = pose.Lean * 1.14f,
            Stretch = pose.Stretch * 1.2f + .03f,
            Flame = pose.Flame * 1.3f,
            Flourish = pose.Flourish * 1.25f,
            Brows = true,
            BrowLift = pose.BrowLift + 5,
            Partner = pose.Partner == null ? null : Grown(pose.Partner),
        };
}

public enum Role
{
    Player,
    Girlfriend,
    Opponent,
}

/// <summary>What a song can ask of a figure. Each lantern answers in its own way.</summary>
public enum Move
{
    Idle,
    Left,
    Down,
    Up,
    Right,
    Miss,
    Hey,

    /// <summary>What those who dance do on the beat. Only they have the two.</summary>
    DanceLeft,
    DanceRight,
}

/// <summary>
/// How a character marks the beat while it waits: lean to the side, squash on the beat, height between two beats,
/// and the swing of all that hangs loose.
/// </summary>
public sealed record Bounce(
    float Lean = .16f,
    float Squash = .06f,
    float Hop = 0,
    float Flourish = 0,
    float Loose = .55f
);
