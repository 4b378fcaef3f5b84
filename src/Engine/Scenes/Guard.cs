namespace Lanternfall.Engine.Scenes;

/// <summary>An error in a handler, listener or callback is logged and ends only that call.</summary>
public static class Guard
{
    public static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Log.Error(Describe(action), error);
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
