/*
 * Turns one line of an event script into the fields of an event by looking for known function
 * names in its text. Read splits the arguments and hands them to the reader for that kind of call;
 * At then makes an event of the result for a step or beat. Arguments come without quotes but with
 * the spaces around them, so tags and data may begin with a space.
 */
namespace Lanternfall.Game.Chart;

/// <summary>What a call in an event script asks for, as the fields of an event.</summary>
internal sealed record ScriptCall(string Tag, string Name, string Data1, string Data2, string Data3)
{
    /// <summary>Null for a line without a call, and for a call that lacks what it needs.</summary>
    public static ScriptCall? Read(string line)
    {
        var arguments = LuaEventScriptConverter.ParseCallArguments(line);
        // Empty brackets still give one empty argument, so arguments[0] exists from here on.
        if (arguments.Length == 0)
            return null;
        // Names are sought anywhere in the line and the first match wins, so the order of these
        // tests matters.
        if (line.Contains("setTextString"))
            return arguments is [var text, var words, ..]
                ? new($"makeLuaText-{text}-{words}", "Lyric", text, words, "")
                : null;
        if (line.Contains("makeLuaText"))
            return ReadText(arguments);
        if (line.Contains("cameraShake"))
            return arguments is [_, var strength, var time, ..]
                ? new($"Screen Shake-{strength}-{time}", "Screen Shake", strength, time, "")
                : null;
        if (line.Contains("doTween"))
            return ReadTween(line, arguments);
        return line.Contains("triggerEvent")
            ? ReadTrigger(line, arguments)
            : new(line.Trim(), NameOf(line), arguments[0], Get(arguments, 1), Get(arguments, 2));
    }

    /// <summary>
    /// The constructor works out the time from the running song's tempos, so it is fixed when this
    /// is called.
    /// </summary>
    public NoteEventData At(int step, int beat) =>
        new(NoteEventData.Unset, Tag, Name, Data1, Data2, Data3, mustHitSection: true, step, beat);

    private static ScriptCall? ReadText(string[] arguments)
    {
        if (arguments is not [var kind, var words, ..])
            return null;
        var isKind = kind is "set" or "sung";
        return new("makeLuaText-" + words, "Lyric", isKind ? kind : "", words, Get(arguments, 2));
    }

    private static ScriptCall? ReadTween(string line, string[] arguments)
    {
        if (arguments is not [_, var target, var value, var time, ..])
            return null;
        // In doTweenZoom('z', 'camGame', 1.2, 0.5) the target reads " camGame", so it matches only
        // when trimmed.
        return line.Contains("doTweenZoom") && target.Trim() == "camGame"
            ? new($"doTweenZoom-{target}-{value}", "Set Cam Zoom", value, time, "")
            : new(line.Trim(), NameOf(line), target, value, time);
    }

    private static ScriptCall? ReadTrigger(string line, string[] arguments)
    {
        var (name, first, second) = (arguments[0], Get(arguments, 1), Get(arguments, 2));
        return name switch
        {
            "Lyric" or "lyric" => new(
                $"makeLuaText-{first}-{second}",
                "Lyric",
                first,
                second,
                Get(arguments, 3)
            ),
            "Change Character" or "Play Animation" => new(
                $"{name}-{first}-{second}",
                name,
                AfterSpace(first),
                AfterSpace(second),
                ""
            ),
            _ => new(line.Trim(), name, first, second, Get(arguments, 3)),
        };
    }

    private static string Get(string[] arguments, int place) =>
        place < arguments.Length ? arguments[place] : "";

    private static string NameOf(string line) => line.Trim().Split('(')[0];

    /// <summary>
    /// Cuts through the first space: " dad" gives "dad". Without a space IndexOf is -1, so the cut
    /// starts at 0 and the text stays whole.
    /// </summary>
    private static string AfterSpace(string text) => text[(text.IndexOf(' ') + 1)..];
}
