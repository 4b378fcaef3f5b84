using System.Text.RegularExpressions;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Notation;

public readonly record struct GridSign(string Text, double Beat, double Beats);

/// <summary>
/// Everything rhythmic is written alike, so that melodies, drums and chords can be read against each other: a bar has
/// four groups, one a beat, whose signs share the beat evenly. A dot is silence, a hyphen holds the sign before it.
/// </summary>
public static class BeatGrid
{
    public static IReadOnlyList<GridSign> Read(IEnumerable<string> bars, Regex sign, string place)
    {
        var signs = new List<GridSign>();
        var barStart = 0.0;
        foreach (var bar in bars)
        {
            ReadBar(bar, barStart, sign, place, signs);
            barStart += Meter.BeatsPerBar;
        }
        return signs;
    }

    private static void ReadBar(
        string bar,
        double barStart,
        Regex sign,
        string place,
        List<GridSign> signs
    )
    {
        var groups = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (groups.Length != Meter.BeatsPerBar && groups is not ["." or "-"])
            throw new NotationException(
                place,
                $"\"{bar}\" has {groups.Length} beats instead of {Meter.BeatsPerBar}."
            );

        var beats = (double)Meter.BeatsPerBar / groups.Length;
        for (var i = 0; i < groups.Length; i++)
            ReadGroup(groups[i], barStart + i * beats, beats, sign, place, signs);
    }

    private static void ReadGroup(
        string group,
        double start,
        double beats,
        Regex sign,
        string place,
        List<GridSign> signs
    )
    {
        var matches = sign.Matches(group);
        if (matches.Sum(match => match.Length) != group.Length)
            throw new NotationException(
                place,
                $"\"{group}\" contains a sign that is not known here."
            );

        var share = beats / matches.Count;
        for (var i = 0; i < matches.Count; i++)
        {
            var text = matches[i].Value;
            if (text == "-" && signs.Count > 0)
                signs[^1] = signs[^1] with { Beats = signs[^1].Beats + share };
            else if (text is not ("." or "-"))
                signs.Add(new(text, start + i * share, share));
        }
    }
}
