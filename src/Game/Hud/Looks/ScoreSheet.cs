using System.Text.RegularExpressions;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Shows a result that is written in lines, such as "Good     12", as numbers with their words below: those in colour in a
/// row of little windows, the others to the left and right of the seal. Lines without a number stand at the bottom.
/// </summary>
internal sealed partial class ScoreSheet : Component
{
    /// <summary>Of the windows, with the remarks below them.</summary>
    public const float Height = CountWindow.Height + 34;

    /// <summary>From its upper edge to the windows.</summary>
    public float countsTop;

    private const float FactsTop = 26;
    private const float FactsApart = 382;

    private const float RemarkGap = 16;

    private static readonly TextStyle Fact = TextStyle.Figure with { Size = 46 };
    private static readonly TextStyle Rating = new(42, Palette.Ink, InterfaceFonts.Grade);

    /// <summary>Where the lines are written. It need not be shown itself.</summary>
    public Label? lines;

    private readonly List<GameObject> facts = [];
    private readonly List<GameObject> counts = [];
    private GameObject? remarks;
    private string shown = "";

    private float Width => Transform.Rectangle!.Size.X;

    protected override void OnLateFrame()
    {
        if (lines is not { } written || written.Text == shown)
            return;
        if (!written.Text.StartsWith(shown, StringComparison.Ordinal))
            Clear();
        foreach (var line in written.Text[shown.Length..].Split('\n'))
            Add(line.Trim());
        shown = written.Text;
    }

    private void Add(string line)
    {
        if (line == "")
            return;
        if (NumberLine().Match(line) is not { Success: true } match)
            AddRemark(line);
        else if (match.Groups["color"] is { Success: true, Value: var color })
            AddCount(color, match.Groups["word"].Value, match.Groups["number"].Value);
        else
            AddFact(match.Groups["word"].Value.TrimEnd(':', ' '), match.Groups["number"].Value);
    }

    private void AddFact(string word, string number)
    {
        var place = AddSpot(word, new(180, 80));
        var style = char.IsAsciiDigit(number[0]) ? Fact : Rating;
        place.AddLabel(number, style, 170, 0.5f).At(Anchor.Top);
        place.AddLabel(word, TextStyle.Remark with { Size = 19 }, 170, 0.5f).At(Anchor.Top, 0, 54);
        facts.Add(place);
        Arrange(facts, FactsApart, FactsTop);
    }

    private void AddCount(string color, string word, string number)
    {
        var place = AddSpot(word, new(Width / 5 - CountWindow.Gap, CountWindow.Height));
        place.AddCountWindow(number, Palette.Hex(color)).Text = word;
        counts.Add(place);
        Arrange(counts, Width / 5, countsTop);
    }

    /// <summary>Long ones take the room that short ones leave.</summary>
    private void AddRemark(string line)
    {
        if (remarks == null)
        {
            remarks = new GameObject("remarks", GameObject);
            remarks.Add(new Row { Spacing = new(RemarkGap, 0) });
            remarks.Transform.Rectangle!.SizeOffset = new(Width, 24);
            remarks.At(Anchor.Top, 0, countsTop + CountWindow.Height + 8);
        }
        var remark = remarks.AddLabel(line, TextStyle.Remark with { Size = 19 }, align: 0.5f);
        remark.Rectangle.Grow = 1;
        remark.GameObject.SettlesIn();
    }

    private GameObject AddSpot(string name, Vector2 size)
    {
        var place = new GameObject(name, GameObject);
        place.Add<Rectangle>().SizeOffset = size;
        return place.SettlesIn();
    }

    /// <summary>Spreads a row over the middle. What is there already makes room.</summary>
    private static void Arrange(List<GameObject> row, float apart, float top)
    {
        for (int i = 0; i < row.Count; i++)
            row[i].At(Anchor.Top, (i - (row.Count - 1) / 2f) * apart, top);
    }

    private void Clear()
    {
        foreach (var part in facts.Concat(counts))
            part.Destroy();
        remarks?.Destroy();
        remarks = null;
        facts.Clear();
        counts.Clear();
        shown = "";
    }

    [GeneratedRegex(
        @"^(<color=(?<color>[^>]+)>)?(?<word>.+?)\s{2,}(?<number>\S.*?)\s*(</color>)?$"
    )]
    private static partial Regex NumberLine();
}
