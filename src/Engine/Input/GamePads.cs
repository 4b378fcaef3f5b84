using System.Globalization;

namespace Lanternfall.Engine.Input;

/// <summary>
/// All game pads, read as if they were one. Buttons have names: "joystick button 0" and so on, and an axis pushed more
/// than half of its way is a button too, such as "Horizontal-".
/// </summary>
public sealed class GamePads : Switches<string>
{
    private const float PushedAt = 0.5f;
    private readonly Dictionary<string, float> axes = [];
    private readonly List<string> names = [];

    /// <summary>The names of the connected pads.</summary>
    public IReadOnlyList<string> Names => names;

    /// <summary>The game wants the pads to rumble: how strongly, from 0 to 1, and for how many seconds.</summary>
    public event Action<float, float>? Rumbling;

    public static string ButtonName(int number) =>
        string.Create(CultureInfo.InvariantCulture, $"joystick button {number}");

    /// <summary>The same button of one pad alone.</summary>
    /// <param name="pad">From 1, in the order in which they came.</param>
    public static string ButtonOf(int pad, string button) =>
        string.Create(CultureInfo.InvariantCulture, $"{button} of pad {pad}");

    /// <summary>From -1 (left, down) to 1 (right, up); 0 for a name that no pad has.</summary>
    public float Axis(string name) => axes.GetValueOrDefault(name);

    /// <param name="strength">From 0 to 1.</param>
    public void Rumble(float strength, float seconds) => Rumbling?.Invoke(strength, seconds);

    public void Connect(string name) => names.Add(name);

    public void Disconnect(string name) => names.Remove(name);

    public void MoveAxis(string name, float value, double time)
    {
        float before = Axis(name);
        axes[name] = value;
        if (value < -PushedAt != before < -PushedAt)
            Report(name + "-", value < -PushedAt, time);
        if (value > PushedAt != before > PushedAt)
            Report(name + "+", value > PushedAt, time);
    }
}
