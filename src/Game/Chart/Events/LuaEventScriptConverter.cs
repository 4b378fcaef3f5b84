using System.Globalization;
using System.Text.RegularExpressions;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Chart;

/// <summary>
/// Takes events from a stage's script without running it. It knows conditions on single steps and beats or a range of them,
/// with calls below, and calls for the start of the song. Lines that make no sense are passed over.
/// </summary>
public static partial class LuaEventScriptConverter
{
    private const string StepKeyword = "if curStep";
    private const string BeatKeyword = "if curBeat";
    private const string SongStart = "function onSongStart()";
    private const int StepsInBeat = 4;

    /// <summary>Forty minutes of steps at the fastest tempo. Events beyond it are left out.</summary>
    private const int LastNumber = 50_000;

    /// <summary>Makes conditions on a single step those on its beat.</summary>
    public static string RewriteStepConditions(string text)
    {
        text = SingleStep().Replace(text, match => "curBeat == " + BeatOf(match));
        return EveryStep().Replace(text, match => "curBeat % " + BeatOf(match));
    }

    public static List<NoteEventData> ConvertStepBlocks(string text) =>
        ConvertBlocks(text, isBeat: false);

    /// <summary>
    /// The events below conditions on beats, or else on steps. If there is any such condition, those of the song's start come
    /// along as well.
    /// </summary>
    public static List<NoteEventData> ConvertBlocks(string text, bool isBeat)
    {
        var keyword = isBeat ? BeatKeyword : StepKeyword;
        var script = NormalizeSpaces(text);
        int start = script.IndexOf(keyword, StringComparison.Ordinal);
        if (start < 0)
            return [];
        int end = script.IndexOf(StepKeyword, StringComparison.Ordinal);
        var region = end > start ? script[start..end] : script[start..];
        DebugLog.Log(
            $"ConvertCurBeatToDataEvent: sIndex={start}, eIndex={end}, text length={region.Length}"
        );
        var events = region
            .Split(keyword, StringSplitOptions.RemoveEmptyEntries)
            .SelectMany(block => ConvertBlock(keyword + block, isBeat))
            .Concat(ConvertSongStart(text));
        return [.. events.Take(ChartLimits.MostNotes)];
    }

    /// <summary>The event that the line calls for, at each of these steps and then at each of these beats.</summary>
    public static List<NoteEventData> ConvertLine(
        string line,
        IEnumerable<int>? steps,
        IEnumerable<int>? beats
    )
    {
        if (ScriptCall.Read(line) is not { } call)
            return [];
        return
        [
            .. (steps ?? []).Select(step => call.At(step, NoteEventData.Unset)),
            .. (beats ?? []).Select(beat => call.At(NoteEventData.Unset, beat)),
        ];
    }

    /// <summary>Leaves single spaces, and the ends of lines.</summary>
    public static string NormalizeSpaces(string text) => Spaces().Replace(text.Trim(), " ");

    /// <summary>Without quotes, but with the spaces around them. Empty for a line without a call.</summary>
    public static string[] ParseCallArguments(string line)
    {
        int open = line.IndexOf('(');
        int close = line.IndexOf(')');
        return open >= 0 && close > open
            ? line[(open + 1)..close].Replace("\"", "").Replace("'", "").Split(',')
            : [];
    }

    /// <param name="block">A condition and what is below it, up to the next one.</param>
    private static IEnumerable<NoteEventData> ConvertBlock(string block, bool isBeat)
    {
        var lines = block.Split('\n');
        var numbers = ScriptCondition.Read(lines[0], LastNumber);
        return lines
            .Skip(1)
            .SelectMany(line =>
                isBeat ? ConvertLine(line, null, numbers) : ConvertLine(line, numbers, null)
            );
    }

    private static IEnumerable<NoteEventData> ConvertSongStart(string text)
    {
        int start = text.IndexOf(SongStart, StringComparison.Ordinal);
        int end = start < 0 ? -1 : text.IndexOf("end", start, StringComparison.Ordinal);
        return end < 0
            ? []
            : text[start..end].Split('\n').Skip(1).SelectMany(line => ConvertLine(line, [0], null));
    }

    /// <summary>Steps too big for a number are no steps of a song; they become the last one.</summary>
    private static int BeatOf(Match match) =>
        int.TryParse(match.Groups[1].ValueSpan, CultureInfo.InvariantCulture, out int step)
            ? step / StepsInBeat
            : int.MaxValue;

    [GeneratedRegex(@"curStep\s*==\s*([0-9]+)")]
    private static partial Regex SingleStep();

    [GeneratedRegex(@"curStep\s*%\s*([0-9]+)")]
    private static partial Regex EveryStep();

    [GeneratedRegex(@"[^\S\r\n]+")]
    private static partial Regex Spaces();
}
