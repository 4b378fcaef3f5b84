namespace Lanternfall.Engine.Scenes;

/// <summary>An error in a handler, listener or callback is logged and ends only that call.</summary>
public static class Guard
{
    /// <returns>Whether it went well.</returns>
    public static bool Run(Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception error)
        {
            Log.Error(Describe(action), error);
            return false;
        }
    }

    public static void Run<T>(Action<T> action, T argument)
    {
        try
        {
            action(argument);
        }
        catch (Exception error)
        {
            Log.Error(
                argument is Component component ? component.GetType().Name : Describe(action),
                error
            );
        }
    }

    private static string Describe(Delegate action) =>
        $"{action.Method.DeclaringType?.Name}.{action.Method.Name}";
}
