using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Scenes.Files;

/// <summary>An object as its file describes it.</summary>
/// <param name="Json">Its name, place and switches.</param>
/// <param name="Base">The file that it starts from.</param>
internal sealed record ObjectPlan(
    JsonTree Json,
    Template? Base,
    List<ComponentPlan> Components,
    List<ObjectPlan> Children
)
{
    /// <summary>How many objects it makes, with the weight of what is on them.</summary>
    public int Size =>
        (Base?.Size ?? 1)
        + Components.Sum(component => component.Type.Weight)
        + Children.Sum(child => child.Size);
}

internal sealed record ComponentPlan(ComponentType Type, JsonTree Settings);
