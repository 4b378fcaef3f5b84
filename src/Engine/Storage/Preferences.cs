namespace Lanternfall.Engine.Storage;

/// <summary>
/// Small typed values under text keys. A change shows at once and lasts after <see cref="Save"/>. Reading a
/// missing key, or one that holds another type, gives the default.
/// </summary>
public sealed class Preferences
{
    private readonly PreferenceFile? file;
    private readonly Dictionary<string, object> values;
    private readonly HashSet<string> changed = [];

    /// <summary>What stood there before the present <see cref="SaveTogether"/>; null while there is none.</summary>
    private Dictionary<string, object?>? before;

    /// <summary>The disk did not take the last save. Its changes wait for the next one.</summary>
    public bool IsRefused { get; private set; }

    /// <summary>A missing or damaged file never fails: what can still be read of it or of its copy is taken.</summary>
    /// <param name="path">Without one, nothing outlives the game.</param>
    /// <exception cref="IOException">The file is there, and somebody keeps it from being read.</exception>
    public Preferences(string? path = null)
    {
        file = path == null ? null : new PreferenceFile(path);
        values = file?.Load() ?? [];
    }

    /// <summary>Something waits for the next save.</summary>
    public bool IsChanged => changed.Count > 0;

    /// <summary>So many so far. Whoever follows a value looks at it again when there are more.</summary>
    public int Changes { get; private set; }

    /// <summary>Of everything that has a value.</summary>
    public IReadOnlyCollection<string> Keys => values.Keys;

    public int GetInt(string key, int missing = 0) => Get(key, missing);

    public float GetFloat(string key, float missing = 0) => Get(key, missing);

    public string GetText(string key, string missing = "") => Get(key, missing);

    public void SetInt(string key, int value) => Set(key, value);

    /// <summary>A value that is no number deletes the key.</summary>
    public void SetFloat(string key, float value)
    {
        if (float.IsNaN(value))
            Delete(key);
        else
            Set(key, value);
    }

    /// <summary>Null is kept as empty text.</summary>
    public void SetText(string key, string? value) => Set(key, value ?? "");

    /// <summary>The value whatever its type, a whole number, a single-precision number or text; null when there is none.</summary>
    public object? Find(string key) => values.GetValueOrDefault(key);

    public bool Has(string key) => values.ContainsKey(key);

    public void Delete(string key)
    {
        if (values.Remove(key, out var old))
            Note(key, old);
    }

    /// <summary>What stood under the new key is lost.</summary>
    public void Rename(string key, string to)
    {
        if (Find(key) is not { } value)
            return;
        Delete(key);
        Set(to, value);
    }

    public void DeleteAll()
    {
        foreach (var key in values.Keys.ToArray())
            Delete(key);
    }

    /// <summary>
    /// Costs as much as what changed since the last save. Where the disk refuses, the changes wait for the next one.
    /// </summary>
    public void Save()
    {
        if (before != null || changed.Count == 0)
            return;
        IsRefused = file?.Save(values, changed) == false;
        if (!IsRefused)
            changed.Clear();
    }

    /// <summary>
    /// Saves all that the action changes in one piece, whoever in it saves on his own: a price goes with what it paid for. A
    /// program that is killed on the way leaves everything as it was, and so does an action that throws.
    /// </summary>
    public void SaveTogether(Action change)
    {
        var outer = before;
        var mine = before = [];
        try
        {
            change();
        }
        catch
        {
            foreach (var (key, old) in mine.ToArray())
                Restore(key, old);
            throw;
        }
        finally
        {
            before = outer;
            foreach (var (key, old) in mine)
                outer?.TryAdd(key, old);
            Save();
        }
    }

    private T Get<T>(string key, T missing) =>
        values.TryGetValue(key, out var value) && value is T known ? known : missing;

    private void Set<T>(string key, T value)
        where T : notnull
    {
        if (values.TryGetValue(key, out var old) && value.Equals(old))
            return;
        values[key] = value;
        Note(key, old);
    }

    private void Note(string key, object? old)
    {
        Changes++;
        changed.Add(key);
        before?.TryAdd(key, old);
    }

    private void Restore(string key, object? old)
    {
        Changes++;
        if (old == null)
            values.Remove(key);
        else
            values[key] = old;
    }
}
