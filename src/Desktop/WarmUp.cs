using System.Reflection;
using System.Runtime.CompilerServices;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game;
using SkiaSharp;

namespace Lanternfall.Desktop;

/// <summary>
/// Has the game's code compiled beside the running game. Otherwise the first hit, the first miss and the first look into
/// every menu would each hold up a frame for it.
/// </summary>
internal static class WarmUp
{
    private const BindingFlags Own =
        BindingFlags.Public
        | BindingFlags.NonPublic
        | BindingFlags.Static
        | BindingFlags.Instance
        | BindingFlags.DeclaredOnly;

    /// <summary>On one thread of its own, to leave the others to the game.</summary>
    public static void Begin() =>
        Task.Run(() =>
        {
            Compile(typeof(World).Assembly);
            Compile(typeof(GameStart).Assembly);
            Compile(typeof(SKCanvas).Assembly);
        });

    private static void Compile(Assembly code)
    {
        foreach (var type in code.GetTypes())
            if (!type.ContainsGenericParameters && !typeof(Delegate).IsAssignableFrom(type))
                foreach (var method in type.GetMembers(Own).OfType<MethodBase>())
                    if (!method.IsAbstract && !method.ContainsGenericParameters)
                        Compile(method);
    }

    private static void Compile(MethodBase method)
    {
        try
        {
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
        catch
        {
            // Some speak to another system than this one. That must not end the work on all others.
        }
    }
}
