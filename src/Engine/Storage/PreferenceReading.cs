namespace Lanternfall.Engine.Storage;

/// <summary>What a preference file held, and how much of it was whole.</summary>
internal sealed class PreferenceReading
{
    public Dictionary<string, object> Values { get; } = [];

    public int GoodLines { get; private set; }

    /// <summary>The number of the last good line; 0 in files that were written before saves had any.</summary>
    public int LastSave { get; set; }

    public int DamagedLines { get; set; }

    public bool IsWhole => GoodLines > 0 && DamagedLines == 0;

    public void Apply(IEnumerable<(string Key, object? Value)> changes)
    {
        foreach (var (key, value) in changes)
        {
            if (value is null)
                Values.Remove(key);
            else
                Values[key] = value;
        }
        GoodLines++;
    }
}
