namespace Lanternfall.Game.Chart;

/// <summary>
/// Old charts may have two characters in place of a long key. Whoever shortened them did so in the whole text, values
/// included, so values have to be expanded too.
/// </summary>
internal static class ShortKeys
{
    private static readonly (string Short, string Long)[] InOrder =
    [
        ("a1", "singer"),
        ("b1", "start_time"),
        ("c1", "min_length"),
        ("d1", "max_length"),
        ("e1", "num_note"),
        ("f1", "mustHitSection"),
        ("g1", "track_1"),
        ("h1", "note_id"),
        ("i1", "sub_size_y"),
        ("k1", "size_y"),
        ("l1", "extra_notes"),
        ("n1", "length"),
        ("o1", "notes"),
        ("p1", "num"),
        ("q1", "note_tag"),
    ];

    public static string Expand(string text)
    {
        if (text.Contains('1'))
            foreach (var (written, meant) in InOrder)
                text = text.Replace(written, meant, StringComparison.Ordinal);
        return text;
    }
}
