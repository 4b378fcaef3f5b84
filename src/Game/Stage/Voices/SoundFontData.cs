using Lanternfall.Engine;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Stage;

/// <summary>
/// A singing voice: one clip with all samples, and regions that tell which part of it is which note. A font without any
/// region stays silent.
/// </summary>
public sealed class SoundFontData
{
    /// <summary>By their keys.</summary>
    public readonly List<SFZItem> Items = [];

    /// <summary>The middle of what the voice can sing.</summary>
    public int averageKey;
    public int minKey = 128;
    public int maxKey;

    /// <summary>Added to every note: whole octaves that bring the song into the voice's range.</summary>
    public int offsetKey;
    public AudioClip? SfzClip;
    public TextAsset? SfzTextAsset;

    /// <summary>What the places of the regions are counted in, a second.</summary>
    public int soundSampleRate = 48000;

    /// <param name="text">A JSON object whose members are the regions.</param>
    public SoundFontData(AudioClip? clip, TextAsset? text)
    {
        SfzClip = clip;
        SfzTextAsset = text;
        if (text == null)
            return;
        Read(text.Text);
        if (Items.Count == 0)
        {
            Log.Error("ERROR SOUNDFONT " + clip?.Name);
            return;
        }
        averageKey = (int)Items.Average(item => (long)item.GetRootKey());
        if (averageKey == 0)
            averageKey = Items[0].GetRootKey();
        Log.Info($"Sfz item count {Items.Count} average key {averageKey}");
        Items.Sort(static (a, b) => a.key.CompareTo(b.key));
    }

    /// <summary>The region that suits a note best; none in an empty font.</summary>
    public SFZItem? FindRegion(int key) =>
        Items.Find(item => item.key == key)
        ?? Items.Find(item => item.lokey <= key && key <= item.hikey)
        ?? Items.Find(item => item.key >= key)
        ?? Items.LastOrDefault();

    private void Read(string text)
    {
        try
        {
            foreach (var (_, region) in JsonTree.Parse(text).Members)
                if (JsonRecords.Read<SFZItem>(region) is { } item)
                    Add(item);
        }
        catch (System.Text.Json.JsonException damage)
        {
            Log.Error("The sound font cannot be read: " + damage.Message);
        }
        Items.RemoveAll(static item => item is { pitch_keycenter: 0, key: -1 });
        if (Items.Exists(static item => item.key != -1))
            Items.RemoveAll(static item => item.key == -1);
    }

    private void Add(SFZItem item)
    {
        Items.Add(item);
        if (item.key == -1)
            return;
        minKey = Math.Min(minKey, item.key);
        maxKey = Math.Max(maxKey, item.key);
    }
}
