/*
 * Turns a finished list of notes into the chart's JSON text. Write goes through the bars in order,
 * groups the notes of each by who sings them and makes one section of each group; Head supplies
 * the fields in front of them. The tempos are worked out once, at construction, and both the head
 * and the sections read them, so a song needs at least one bar. The outer braces are put together
 * by hand, which keeps each section on its own line.
 */
using System.Text.Json;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>
/// Writes a chart bar by bar, a section a line. A section belongs to one side. A bar in which both sides sing is split
/// into shorter sections, which only share its notes: those carry their own times.
/// </summary>
public sealed class ChartFile(Song song)
{
    private readonly record struct Turn(bool MustHit, bool IsGirlfriend);

    /// <summary>Of each bar.</summary>
    private readonly int[] tempos = WholeTemposOf(song);

    public void Write(string path, IReadOnlyList<ChartNote> notes, bool withPitches = false)
    {
        var sections = new List<string>();
        var turn = new Turn(false, false);
        for (var bar = 0; bar < song.Bars; bar++)
        {
            // Groups stand in the order in which their first notes come in the list, so the
            // caller's sorting decides which section is first.
            var turns = NotesIn(bar, notes)
                .GroupBy(TurnOf)
                .ToDictionary(side => side.Key, side => side.ToArray());
            // A bar without notes still gets a section, or later ones would move forward in time.
            // It stays with the side that came in last.
            if (turns.Count == 0)
                turns[turn] = [];
            foreach (var ((side, sung), index) in turns.Select((pair, i) => (pair, i)))
                sections.Add(
                    Section(bar, side, BeatsOf(index, turns.Count), index == 0, sung, withPitches)
                );
            turn = turns.Keys.Last();
        }
        File.WriteAllText(
            path,
            $"{{\"song\":{Head()}\"notes\":[\n{string.Join(",\n", sections)}\n]}}}}\n"
        );
    }

    /// <summary>Shares a bar among its sections: whole beats, the last takes what is left.</summary>
    private static int BeatsOf(int index, int count)
    {
        var share = Meter.BeatsPerBar / count;
        // If a bar has four beats, three sections get 1, 1 and 2.
        return index < count - 1 ? share : Meter.BeatsPerBar - share * (count - 1);
    }

    private IEnumerable<ChartNote> NotesIn(int bar, IEnumerable<ChartNote> notes)
    {
        const double early = 0.001;
        // Both ends move by the same millisecond: a note rounded to just before a bar line still
        // counts to the bar it opens, and none falls into two bars.
        var (start, end) = (SecondsAt(bar) - early, SecondsAt(bar + 1) - early);
        return notes.Where(note => note.Time >= start && note.Time < end);
    }

    private double SecondsAt(int bar) => song.Clock.SecondsAt(bar * Meter.BeatsPerBar);

    private static Turn TurnOf(ChartNote note) =>
        new(note.Role.IsHitByPlayer(), note.Role == Role.Soloist);

    private string Head()
    {
        var head = new Dictionary<string, object?>
        {
            ["song"] = song.Title,
            ["player1"] = song.Cast[Role.Player].Character,
            ["player2"] = song.Cast[Role.Opponent].Character,
            ["gfVersion"] = (
                song.Cast.GetValueOrDefault(Role.Friend)
                ?? song.Cast.GetValueOrDefault(Role.Soloist)
            )?.Character,
            ["stage"] = song.Id,
            ["needsVoices"] = song.Voices != VoiceKind.Played,
            ["bpm"] = tempos[0],
            ["speed"] = 1,
        };
        // Drops the closing brace, so that the notes follow inside the same object.
        return JsonSerializer.Serialize(head)[..^1] + ",";
    }

    /// <summary>
    /// Only the first section of a bar can change the tempo; that of bar 0 is already in the head.
    /// </summary>
    private string Section(
        int bar,
        Turn turn,
        int beats,
        bool isFirst,
        ChartNote[] notes,
        bool withPitches
    ) =>
        JsonSerializer.Serialize(
            new
            {
                sectionBeats = beats,
                lengthInSteps = beats * 4,
                typeOfSection = 0,
                mustHitSection = turn.MustHit,
                gfSection = turn.IsGirlfriend,
                changeBPM = isFirst && bar > 0 && tempos[bar] != tempos[bar - 1],
                bpm = tempos[bar],
                sectionNotes = notes.Select(note => Entry(note, withPitches)),
            }
        );

    /// <summary>Charts know only whole tempos. Between two of them bars take turns, so that the stage stays on the beat.</summary>
    private static int[] WholeTemposOf(Song song)
    {
        const double minute = 60;
        var time = 0.0;
        var tempos = new int[song.Bars];
        for (var bar = 0; bar < tempos.Length; bar++)
        {
            var end = song.Clock.SecondsAt((bar + 1) * Meter.BeatsPerBar);
            tempos[bar] = (int)Math.Round(Meter.BeatsPerBar * minute / (end - time));
            // Adds the length of the rounded bar, not the true one, so the next bar makes up for
            // the error. Four-beat bars at 150.4 become 150, 151, 150, 151.
            time += Meter.BeatsPerBar * minute / tempos[bar];
        }
        return tempos;
    }

    private object[] Entry(ChartNote note, bool withPitch)
    {
        var tag = note.Role.IsSecond() ? song.Cast[note.Role].Character : note.Kind;
        object[] entry = [Milliseconds(note.Time), note.Lane, Milliseconds(note.Length)];
        // With pitches even an empty tag is written, since the pitch has to stay fifth.
        return withPitch ? [.. entry, tag, note.Pitch]
            : tag != "" ? [.. entry, tag]
            : entry;
    }

    private static int Milliseconds(double seconds) => (int)Math.Round(seconds * 1000);
}
