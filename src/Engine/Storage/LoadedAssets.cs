using System.Collections.Concurrent;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// What was loaded from a folder. An asset is kept for the scene that asked for it and the one after it, so that playing
/// a song again loads little; from then on it lives only as long as somebody uses it.
/// </summary>
internal sealed class LoadedAssets
{
    private const int ScenesKept = 1;
    private readonly ConcurrentDictionary<(Type, string), Entry> entries = new();
    private int scene;

    /// <summary>Whether it is known what stands there, be it an asset or nothing.</summary>
    public bool TryGet((Type, string) key, out object? asset)
    {
        asset = null;
        return entries.TryGetValue(key, out var entry) && entry.TryUse(scene, out asset);
    }

    /// <summary>Takes an asset in, unless another thread was first: then that one counts.</summary>
    public object? Add((Type, string) key, object? asset)
    {
        var entry = entries.AddOrUpdate(
            key,
            _ => new Entry(asset, scene),
            (_, old) => old.TryUse(scene, out var _) ? old : new Entry(asset, scene)
        );
        entry.TryUse(scene, out var kept);
        return kept;
    }

    public void ForgetAllBut(Func<Type, string, bool> isKept)
    {
        foreach (var (key, _) in entries)
            if (!isKept(key.Item1, key.Item2))
                entries.TryRemove(key, out _);
    }

    /// <summary>Keeps what lies in these folders only as long as somebody uses it.</summary>
    public void LetGo(IReadOnlyList<string> folders)
    {
        foreach (var (key, entry) in entries)
            if (
                folders.Any(folder => key.Item2.StartsWith(folder, StringComparison.Ordinal))
                && entry.LetGo()
            )
                entries.TryRemove(key, out _);
    }

    public void ChangeScene()
    {
        scene++;
        foreach (var (key, entry) in entries)
            if (entry.LastScene < scene - ScenesKept && entry.LetGo())
                entries.TryRemove(key, out _);
    }

    private sealed class Entry(object? asset, int scene)
    {
        private readonly WeakReference<object>? weak = asset == null ? null : new(asset);
        private object? held = asset;

        public int LastScene { get; private set; } = scene;

        public bool TryUse(int scene, out object? asset)
        {
            asset = null;
            if (weak != null && !weak.TryGetTarget(out asset))
                return false;
            LastScene = scene;
            held = asset;
            return true;
        }

        /// <summary>Stops holding the asset; says whether nobody else holds it either.</summary>
        public bool LetGo()
        {
            held = null;
            return weak != null && !weak.TryGetTarget(out _);
        }
    }
}
