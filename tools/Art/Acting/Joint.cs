using Lanternfall.Art.Characters;

namespace Lanternfall.Art.Acting;

/// <summary>Where an object hangs on the one above it, in units and degrees as the game counts them.</summary>
public sealed record Joint(Func<Pose, float> X, Func<Pose, float> Y)
{
    /// <summary>Anticlockwise.</summary>
    public Func<Pose, float> Rotation { get; init; } = _ => 0;
    public Func<Pose, float> Wide { get; init; } = _ => 1;
    public Func<Pose, float> Tall { get; init; } = _ => 1;

    public double[] Place(Pose pose) => [Round(X(pose)), Round(Y(pose))];

    public IEnumerable<Track> Tracks(string path) =>
        [
            new(path, "position.x", frame => X(frame.Pose)),
            new(path, "position.y", frame => Y(frame.Pose)),
            new(path, "rotation", frame => Rotation(frame.Pose)),
            new(path, "scale.x", frame => Wide(frame.Pose)),
            new(path, "scale.y", frame => Tall(frame.Pose)),
        ];

    /// <summary>The object's entry in a file, standing as in the pose.</summary>
    public object Object(string name, Pose pose, object[] components, object[] children) =>
        new
        {
            name,
            position = Place(pose),
            rotation = Round(Rotation(pose)),
            scale = new[] { Round(Wide(pose)), Round(Tall(pose)) },
            components,
            children,
        };

    private static double Round(float value) => Math.Round(value, 3) + 0.0;
}
