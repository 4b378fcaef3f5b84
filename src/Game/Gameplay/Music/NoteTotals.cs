using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Counts the notes of a chart, in order, that would really come: of the player's, those too close to the one before are
/// left out.
/// </summary>
/// <param name="minGap">Seconds between two ordinary notes of a lane.</param>
/// <param name="minSpecialGap">Seconds between two notes of a special kind.</param>
internal sealed class NoteTotals(
    float boxSpeed,
    NoteMappingData? mapping,
    float minGap,
    float minSpecialGap
)
{
    private const float Never = -999;

    private readonly (float Start, float Length)[] lanes =
    [
        (Never, 0),
        (Never, 0),
        (Never, 0),
        (Never, 0),
    ];
    private readonly Dictionary<string, float> lastSpecial = [];
    private (int Notes, int Total) player;
    private (int Notes, int Total) foe;

    public SongDetail Player => new(foe.Notes, player.Notes, foe.Total, player.Total);

    /// <summary>As the player of the other side sees it.</summary>
    public SongDetail Foe => new(player.Notes, foe.Notes, player.Total, foe.Total);

    public override string ToString() =>
        $"{foe.Total}, {player.Total}, {foe.Notes}, {player.Notes}";

    public void Count(BoxBaseData note)
    {
        if (note.isSkip || note.note_id < 0 || mapping?.IsLoose(note) == true)
            return;
        if (!note.mustHitSection)
            Add(ref foe, note);
        else if (IsKept(note))
            Add(ref player, note);
    }

    private bool IsKept(BoxBaseData note)
    {
        ref var last = ref lanes[note.note_id % 4];
        float gap = note.start_time - last.Start;
        if (gap == 0)
            return false;
        if (IsSpecial(note))
        {
            float before = lastSpecial.GetValueOrDefault(note.note_tag, Never);
            if (note.start_time - before < minSpecialGap)
                return false;
            lastSpecial[note.note_tag] = note.start_time;
        }
        else if (
            gap <= GameConfig.TIME_BETWEEN_2_NOTE_CAN_IGNORE
            || gap < minGap
            || gap < last.Length - note.length
        )
            return false;
        last = (note.start_time, note.length);
        return true;
    }

    private bool IsSpecial(BoxBaseData note) =>
        note.note_tag.Length > 0
        && mapping?.GetNoteTemplate(
            note.note_id,
            note.note_tag,
            note.mustHitSection,
            note.IsLongNote
        ) != null;

    private void Add(ref (int Notes, int Total) side, BoxBaseData note)
    {
        float size = Math.Max(note.length * boxSpeed, GameConfig.DEFAULT_BOX_SIZE);
        side.Notes++;
        side.Total += note.IsLongNote ? (int)MathF.Ceiling(size / GameConfig.DEFAULT_BOX_SIZE) : 1;
    }
}
