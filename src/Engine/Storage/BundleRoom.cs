namespace Lanternfall.Engine.Storage;

/// <summary>
/// How much of one kind the files of a bundle may have together. Each of them can be small, and unpack to half an hour of silence
/// or to thousands of objects.
/// </summary>
internal sealed class BundleRoom(long most)
{
    private readonly Dictionary<string, int> taken = [];

    /// <summary>Whether this file may have so much. What it had before does not count.</summary>
    public bool Take(string path, int amount)
    {
        lock (taken)
        {
            taken.Remove(path);
            if (taken.Values.Sum(static one => (long)one) + amount > most)
                return false;
            taken[path] = amount;
            return true;
        }
    }
}
