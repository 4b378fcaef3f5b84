using System.Reflection;
using System.Runtime.CompilerServices;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game;
using SkiaSharp;

namespace Lanternfall.Desktop;

/// <summary>
/// Has the game's code, and that which draws for it, compiled beside the running game. Otherwise the first hit, the first
/// miss and the first look into every menu would each hold up a frame for it.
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
            Compile(typeof(SKCanvas).Assembly);
            Compile(typeof(GameStart).Assembly);
        });

    private static void Compile(Assembly code)
    {
        foreach (var type in code.GetTypes())
            if (!type.ContainsGenericParameters && !typeof(Delegate).IsAssignableFrom(type))
                foreach (var method in type.GetMembers(Own).OfType<MethodBase>())
                    if (!method.IsAbstract && !method.ContainsGenericParameters)
                        Compile(method);
    }

    /// <summary>What leads to a library of another system can't be compiled here, and must not hold up all the rest.</summary>
    private static void Compile(MethodBase method)
    {
        try
        {
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
        catch (Exception)
        {
            // Whoever calls it meets the same obstacle, and knows what to do about it.
        }
    }
}
