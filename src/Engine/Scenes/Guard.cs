using System.Collections.Concurrent;

namespace Lanternfall.Engine.Scenes;

/// <summary>
/// An error in a handler, listener or callback is logged and ends only that call. So does a call that never comes to an end,
/// because one sets off the next: files decide what sets off what.
/// </summary>
public static class Guard
{
    private const int Deepest = 100;

    /// <summary>Large lists wake tens of thousands of components at once, but close below the outermost call.</summary>
    private const int MostInOne = 300_000;

    /// <summary>What fails in every frame, or in thousands of objects, would fill the disk with its stacks.</summary>
    private const int MostTold = 20;

    /// <summary>How often each kind of error came.</summary>
    private static readonly ConcurrentDictionary<(string Where, Type Error), int> Told = new();

    /// <summary>How many calls are within each other just now.</summary>
    [ThreadStatic]
    private static int depth;

    /// <summary>Those since the outermost one began, each as often as it lies deep.</summary>
    [ThreadStatic]
    private static int calls;

    [ThreadStatic]
    private static bool hasComplained;

    static Guard() => ProcessState.OnReset(Told.Clear);

    /// <returns>Whether it went well.</returns>
    public static bool Run(Action action)
    {
        if (!Enter())
            return false;
        try
        {
            action();
            return true;
        }
        catch (Exception error)
        {
            Tell(Describe(action), error);
            return false;
        }
        finally
        {
            depth--;
        }
    }

    /// <inheritdoc cref="Run"/>
    public static bool Run<T>(Action<T> action, T argument)
    {
        if (!Enter())
            return false;
        try
        {
            action(argument);
            return true;
        }
        catch (Exception error)
        {
            Tell(
                argument is Component component ? component.GetType().Name : Describe(action),
                error
            );
            return false;
        }
        finally
        {
            depth--;
        }
    }

    private static bool Enter()
    {
        if (depth == 0)
            (calls, hasComplained) = (0, false);
        if (depth < Deepest && (calls += depth) <= MostInOne)
        {
            depth++;
            return true;
        }
        if (!hasComplained)
            Log.Error("Handlers set each other off without end: the rest of them is left out");
        hasComplained = true;
        return false;
    }

    private static void Tell(string where, Exception error)
    {
        int count = Told.AddOrUpdate((where, error.GetType()), 1, (_, before) => before + 1);
        if (count <= MostTold)
            Log.Error(where, error);
        if (count == MostTold)
            Log.Error($"{where} goes on like that, and is not told any more");
    }

    private static string Describe(Delegate action) =>
        $"{action.Method.DeclaringType?.Name}.{action.Method.Name}";
}
