using System.Globalization;
using Lanternfall.Engine;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>Runs what developers type: the name of a command and its values, with blanks between them.</summary>
public static class DebugConsole
{
    private static readonly SortedDictionary<string, (string Description, Delegate Run)> commands =
    [];

    static DebugConsole() => ProcessState.OnReset(commands.Clear);

    /// <param name="run">Takes whole numbers and texts. A text that comes last may have blanks in it.</param>
    public static void Register(string name, string description, Delegate run) =>
        commands[name] = (description, run);

    /// <summary>Without a command it lists them all.</summary>
    public static void Run(string line)
    {
        var name = line.Split(' ')[0];
        if (!commands.TryGetValue(name, out var command))
        {
            foreach (var (known, (description, _)) in commands)
                Log.Info($"{known}: {description}");
            return;
        }
        var wanted = command.Run.Method.GetParameters();
        var given = line.Split(' ', wanted.Length + 1, StringSplitOptions.TrimEntries)[1..];
        if (given.Length != wanted.Length)
        {
            Log.Info($"{name} takes: {string.Join(' ', wanted.Select(one => one.Name))}");
            return;
        }
        try
        {
            command.Run.DynamicInvoke([
                .. wanted.Zip(
                    given,
                    (one, text) =>
                        Convert.ChangeType(text, one.ParameterType, CultureInfo.InvariantCulture)
                ),
            ]);
        }
        catch (FormatException)
        {
            Log.Info("This is no number: " + line);
        }
    }
}
