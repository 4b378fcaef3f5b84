namespace Lanternfall.Engine.Sound;

/// <summary>
/// How much the sounds of one bundle that are held whole may have together. Each of its files can be small and unpack to half
/// an hour of silence.
/// </summary>
/// <param name="most">In samples. By itself, more than twenty minutes in stereo.</param>
internal sealed class SoundRoom(long most = 1 << 27)
{
    private readonly Dictionary<string, int> taken = [];

    /// <summary>Whether this file may have so many samples. What it had before does not count.</summary>
    public bool Take(string path, int samples)
    {
        lock (taken)
        {
            taken.Remove(path);
            if (taken.Values.Sum(static one => (long)one) + samples > most)
                return false;
            taken[path] = samples;
            return true;
        }
    }
}
