namespace Lanternfall.Engine.Scenes;

/// <summary>
/// Where a component stands among others of the same moment: lower numbers first, 0 by default, equal ones in the order
/// in which they came into the scene.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RunOrderAttribute(int frame = 0) : Attribute
{
    /// <summary>The place among per-frame handlers.</summary>
    public int Frame { get; } = frame;

    /// <summary>The place among wakes when a whole tree comes to life at once.</summary>
    public int Wake { get; init; }
}
