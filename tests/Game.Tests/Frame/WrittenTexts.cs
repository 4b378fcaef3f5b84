using System.Text.RegularExpressions;

namespace Lanternfall.Game.Tests.Frame;

/// <summary>
/// Finds the texts for players in the source: those that are translated on the spot, those beside an icon, and those handed
/// to whoever calls his parameter "english", as the interface kit does.
/// </summary>
internal sealed partial class WrittenTexts
{
    private readonly string[] files = SourceCode.Files();

    public IEnumerable<(string File, string Text)> Find()
    {
        var takers = files
            .SelectMany(file => Taker().Matches(File.ReadAllText(file)))
            .Select(taker => taker.Groups[1].Value)
            .Distinct();
        var call = new Regex($@"\b(?:{string.Join('|', takers)})\(");
        foreach (var file in files)
        {
            var code = File.ReadAllText(file);
            var texts = Translated()
                .Matches(code)
                .Concat(BesideIcon().Matches(code))
                .Concat(Chosen().Matches(code))
                .SelectMany(text => text.Groups[1].Captures.Select(one => one.Value))
                .Concat(
                    call.Matches(code).SelectMany(one => Arguments(code, one.Index + one.Length))
                );
            foreach (var text in texts)
                yield return (Path.GetFileName(file), Regex.Unescape(text));
        }
    }

    /// <summary>The texts that stand directly between the parentheses of a call.</summary>
    private static IEnumerable<string> Arguments(string code, int start)
    {
        int depth = 0;
        foreach (Match token in Token().Matches(code, start))
        {
            if (token.Value == "(")
                depth++;
            else if (token.Value == ")" && --depth < 0)
                yield break;
            else if (depth == 0 && token.Groups[1].Value.Any(char.IsLetter))
                yield return token.Groups[1].Value;
        }
    }

    /// <summary>The name of a method with a parameter "english".</summary>
    [GeneratedRegex(@"\b(\w+)(?:<\w+>)?\([^()]*\bstring(?:\[\])? english\b")]
    private static partial Regex Taker();

    [GeneratedRegex(
        """
            "((?:[^"\\\n]|\\.)*)"\s*\.Translated\(\)
            """
    )]
    private static partial Regex Translated();

    /// <summary>One of several, by a condition.</summary>
    [GeneratedRegex(
        """
            (?:[?:]\s*"((?:[^"\\\n]|\\.)*)"[^()";]*)+\)\s*\.Translated\(\)
            """
    )]
    private static partial Regex Chosen();

    [GeneratedRegex(
        """
            \bIcon\.\w+,\s*"((?:[^"\\\n]|\\.)+)"
            """
    )]
    private static partial Regex BesideIcon();

    [GeneratedRegex(
        """
            \$?"((?:[^"\\\n]|\\.)*)"|\(|\)
            """
    )]
    private static partial Regex Token();
}
