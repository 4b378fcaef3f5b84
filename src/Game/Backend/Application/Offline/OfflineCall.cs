using System.Runtime.CompilerServices;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>Every question that is answered on this device leaves one line for developers.</summary>
internal static class OfflineCall
{
    public static void Log(object service, [CallerMemberName] string operation = "") =>
        DebugLog.Log($"{service.GetType().Name}: {operation} called");
}
