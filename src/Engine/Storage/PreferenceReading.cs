namespace Lanternfall.Engine.Storage;

/// <summary>What a preference file held, and how much of it was whole.</summary>
internal sealed class PreferenceReading
{
    private readonly List<Save> saves = [];

    /// <summary>The number of the last good line; 0 in files that were written before saves had any.</summary>
    public int LastSave => saves.Count == 0 ? 0 : saves[^1].Number;

    public int DamagedLines { get; set; }

    public bool IsWhole => saves.Count > 0 && DamagedLines == 0;

    /// <summary>Both copies have every save, so that one fills the gaps of the other.</summary>
    public static Dictionary<string, object> Combine(IEnumerable<PreferenceReading> copies)
    {
        var values = new Dictionary<string, object>();
        var saves = copies
            .OrderBy(copy => (copy.LastSave, copy.IsWhole, copy.saves.Count))
            .SelectMany(copy => copy.saves)
            .OrderBy(save => save.Number);
        foreach (var save in saves)
        {
            if (save.HasAll)
                values.Clear();
            foreach (var (key, value) in save.Changes)
                if (value is null)
                    values.Remove(key);
                else
                    values[key] = value;
        }
        return values;
    }

    public void Add(Save save) => saves.Add(save);

    /// <param name="HasAll">It does not build on those before it.</param>
    public sealed record Save(
        int Number,
        bool HasAll,
        IReadOnlyCollection<(string Key, object? Value)> Changes
    );
}
