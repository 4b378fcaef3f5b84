namespace Lanternfall.Game.Chart;

/// <summary>Parts notes by what belongs together. All keep their order.</summary>
internal static class Kinds
{
    public static List<BoxBaseData>[] BySide(List<BoxBaseData> notes) =>
        [notes.FindAll(note => note.mustHitSection), notes.FindAll(note => !note.mustHitSection)];

    /// <summary>Most charts have notes of one kind only, which costs nothing here.</summary>
    public static IEnumerable<List<BoxBaseData>> ByTag(List<BoxBaseData> notes) =>
        notes.TrueForAll(note => note.note_tag == notes[0].note_tag)
            ? [notes]
            : notes.GroupBy(note => note.note_tag).Select(kind => kind.ToList());
}
