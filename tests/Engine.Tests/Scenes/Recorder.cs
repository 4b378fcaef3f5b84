/*
 * Notes the engine's calls as text in one static list, so that the calls of several components can
 * be compared in their common order. Tests run frames, then read and empty the list with Take.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Scenes;

/// <summary>Writes down which of its handlers ran, in order.</summary>
public class Recorder : Component
{
    public static readonly List<string> Calls = [];
    public string Label = "";
    public Recorder? Friend;
    public int[] Numbers = [1, 2];
    public Action? Woken;

    /// <summary>
    /// Label wins over the object's name, which is read anew for each entry.
    /// </summary>
    private string Named => Label == "" ? GameObject.Name : Label;

    protected internal override void OnWake()
    {
        // Noted before Woken runs, so the entry stays even if Woken throws.
        Calls.Add($"{Named} wake");
        Woken?.Invoke();
    }

    protected internal override void OnEnabled() => Calls.Add($"{Named} enabled");

    protected internal override void OnFirstFrame() => Calls.Add($"{Named} first");

    protected internal override void OnFrame() => Calls.Add($"{Named} frame");

    protected internal override void OnLateFrame() => Calls.Add($"{Named} late");

    protected internal override void OnDisabled() => Calls.Add($"{Named} disabled");

    protected internal override void OnDestroyed() => Calls.Add($"{Named} destroyed");

    public static string Take()
    {
        var calls = string.Join(", ", Calls);
        Calls.Clear();
        return calls;
    }
}

/// <summary>
/// Records just as its base does; only its place in the run order differs.
/// </summary>
[RunOrder(frame: 5, Wake = -1)]
public class Manager : Recorder;
