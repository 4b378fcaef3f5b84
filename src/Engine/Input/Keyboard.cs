namespace Lanternfall.Engine.Input;

/// <summary>The keys of all keyboards, and the text that comes from them.</summary>
public sealed class Keyboard : Switches<Key>
{
    private readonly List<Key> repeating = [];
    private readonly List<Key> repeated = [];

    /// <summary>Whether it was pressed this frame, or repeats because it is held: what moves a caret.</summary>
    public bool WasTyped(Key key) => WasPressed(key) || repeated.Contains(key);

    /// <summary>Tells that a key is still held.</summary>
    public void Repeat(Key key) => repeating.Add(key);

    internal override void Step(double now)
    {
        base.Step(now);
        repeated.Clear();
        repeated.AddRange(repeating);
        repeating.Clear();
    }
}
