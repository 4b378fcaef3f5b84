using System.Collections.Concurrent;

namespace Lanternfall.Engine.Sound;

/// <summary>
/// How much the sounds of one bundle may hold together. Each of its files can be small and unpack to half an hour of silence.
/// </summary>
/// <param name="most">In samples.</param>
internal sealed class SoundRoom(long most = ClipReader.MostSamples)
{
    private readonly ConcurrentDictionary<string, int> taken = new();

    /// <summary>Whether all of them still have room when this file has so many. What it had before does not count.</summary>
    public bool Take(string path, int samples)
    {
        taken[path] = samples;
        return taken.Values.Sum(static one => (long)one) <= most;
    }
}
