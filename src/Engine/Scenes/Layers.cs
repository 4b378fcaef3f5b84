namespace Lanternfall.Engine.Scenes;

/// <summary>The names of the 32 layers by which cameras choose what they show.</summary>
public static class Layers
{
    private const int Most = 32;
    private static readonly List<string> Names = ["Default"];

    /// <summary>The layer's number; a new name takes the next free one.</summary>
    public static int Named(string name)
    {
        lock (Names)
        {
            int number = Names.IndexOf(name);
            if (number >= 0)
                return number;
            if (Names.Count == Most)
                throw new InvalidOperationException(
                    $"There are {Most} layers already: no room for {name}"
                );
            Names.Add(name);
            return Names.Count - 1;
        }
    }

    /// <summary>The number of a layer that has this name already.</summary>
    public static int? Find(string name)
    {
        lock (Names)
            return Names.IndexOf(name) is >= 0 and var number ? number : null;
    }

    /// <summary>A set of layers, one bit each.</summary>
    public static uint Mask(params ReadOnlySpan<string> names)
    {
        uint mask = 0;
        foreach (var name in names)
            mask |= 1u << Named(name);
        return mask;
    }
}
