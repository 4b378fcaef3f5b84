using System.Collections.Concurrent;
using System.Diagnostics;

namespace Lanternfall.Engine.Network;

/// <summary>
/// Servers that took a call and never answered. For a minute they get little time: who asks for one thing after the other is
/// not to wait in full for each.
/// </summary>
internal sealed class SilentServers
{
    private static readonly TimeSpan Remembered = TimeSpan.FromMinutes(1);
    private static readonly TimeSpan Short = TimeSpan.FromSeconds(2);

    private readonly ConcurrentDictionary<string, long> since = new();

    public TransferLimits Shorten(string address, TransferLimits usual) =>
        IsKnown(ServerOf(address)) && usual.Silence > Short
            ? usual with
            {
                Silence = Short,
            }
            : usual;

    public void Note(string address, bool isSilent)
    {
        var server = ServerOf(address);
        if (!isSilent)
            since.TryRemove(server, out _);
        // It may only have been slow: the minute does not begin anew.
        else if (!IsKnown(server))
            since[server] = Stopwatch.GetTimestamp();
    }

    private bool IsKnown(string server) =>
        since.TryGetValue(server, out long moment) && Stopwatch.GetElapsedTime(moment) < Remembered;

    private static string ServerOf(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) ? uri.Authority : "";
}
