namespace Lanternfall.Art.Stages;

/// <summary>A film that runs on a stage, over and over, behind all that is nearer than one of its layers.</summary>
/// <param name="Layer">The name of that layer.</param>
/// <param name="Area">What it covers of the stage.</param>
/// <param name="Draw">Gets how much of it has passed, from 0 to 1, and ends as it began.</param>
public sealed record ShadowPlay(
    string Layer,
    SKRect Area,
    int Seconds,
    Action<SKCanvas, float> Draw
);
