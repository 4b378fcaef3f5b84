using System.Reflection;
using System.Reflection.PortableExecutable;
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
        if (IsCompiled(code))
            return;
        foreach (var type in code.GetTypes())
            if (!type.ContainsGenericParameters && !typeof(Delegate).IsAssignableFrom(type))
                foreach (var method in type.GetMembers(Own).OfType<MethodBase>())
                    if (!method.IsAbstract && !method.ContainsGenericParameters)
                        Compile(method);
    }

    /// <summary>
    /// As in a published game. To have it looked through all the same would only keep the runtime busy: it counts the calls
    /// of all that it was asked for, and the game waits until it has begun.
    /// </summary>
    private static bool IsCompiled(Assembly code)
    {
        using var file = new PEReader(File.OpenRead(code.Location));
        return file.PEHeaders.CorHeader is { ManagedNativeHeaderDirectory.Size: > 0 };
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
