namespace Lanternfall.Game.Gameplay;

/// <summary>
/// The one rule by which notes travel. A note hangs in the container at the height of its time, and the container goes as
/// far as the notes' clock has run. Both come from nothing but times and the speed, so notes keep their time through
/// every change of speed, jump and new layout.
/// </summary>
/// <param name="Speed">In units a second.</param>
internal readonly record struct NotePath(float Speed, bool IsRising)
{
    private int Up => IsRising ? -1 : 1;

    /// <summary>Where in the container a note hangs.</summary>
    /// <param name="laneStart">The height at which notes set out.</param>
    /// <param name="time">When it sets out, on the notes' clock.</param>
    public float HeightOf(float laneStart, float time) => laneStart + Up * time * Speed;

    public float ContainerAt(float clock) => -Up * clock * Speed;
}
