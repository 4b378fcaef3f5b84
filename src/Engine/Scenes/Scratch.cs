namespace Lanternfall.Engine.Scenes;

/// <summary>A list to work with for the length of a call, used again afterwards. Calls may nest.</summary>
internal readonly struct Scratch<T> : IDisposable
{
    [ThreadStatic]
    private static Stack<List<T>>? spare;

    private Scratch(List<T> items) => Items = items;

    public List<T> Items { get; }

    public static Scratch<T> Take() =>
        new((spare ??= new Stack<List<T>>()).TryPop(out var items) ? items : []);

    public void Dispose()
    {
        Items.Clear();
        spare!.Push(Items);
    }
}
