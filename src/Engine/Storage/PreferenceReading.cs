namespace Lanternfall.Engine.Storage;

/// <summary>What a preference file held, and how much of it was whole.</summary>
internal sealed class PreferenceReading
{
    private readonly List<Save> saves = [];

    /// <summary>The number of the last good line; 0 in files that were written before saves had any.</summary>
    public int LastSave => saves.FindLast(save => save.IsSound)?.Number ?? 0;

    /// <summary>It has lines, and nothing is wrong with any of them.</summary>
    public bool IsWhole => saves.Count > 0 && saves.TrueForAll(save => save.IsSound);

    /// <summary>Both copies have every save, so that one fills the gaps of the other.</summary>
    /// <param name="takesDamaged">
    /// Also what still makes sense of a save that both have lost, but for the last one: a killed program may have left half of it.
    /// </param>
    public static Dictionary<string, object> Combine(
        IReadOnlyCollection<PreferenceReading> copies,
        bool takesDamaged
    )
    {
        var values = new Dictionary<string, object>();
        int last = copies.Max(copy => copy.LastSave);
        var saves = copies
            .OrderBy(copy => (copy.LastSave, copy.IsWhole, copy.saves.Count))
            .SelectMany(copy => copy.saves)
            .Where(save => save.IsSound || takesDamaged && (save.Number <= last || last == 0))
            .OrderBy(save => (save.Number, save.IsSound));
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
    /// <param name="IsSound">All of it is as it was written.</param>
    public sealed record Save(
        int Number,
        bool HasAll,
        bool IsSound,
        IReadOnlyCollection<(string Key, object? Value)> Changes
    );
}
