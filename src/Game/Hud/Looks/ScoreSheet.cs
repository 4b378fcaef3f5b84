using System.Text.RegularExpressions;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Hud.Looks;

/// <summary>
/// Shows a result that is written in lines, such as "GOOD!     12", as numbers with their words below: those in colour in
/// one row, the others in a row above. Lines without a number stand alone at the bottom.
/// </summary>
internal sealed partial class ScoreSheet : Component
{
    private const float RowHeight = 84;

    /// <summary>Where the lines are written. It need not be shown itself.</summary>
    public Label? lines;

    private readonly List<GameObject> facts = [];
    private readonly List<GameObject> counts = [];
    private readonly List<GameObject> remarks = [];
    private string shown = "";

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
        {
            remarks.Add(GameObject.AddLabel(line, new(21, Palette.Paper), Width, 0.5f).GameObject);
            Arrange(remarks, 2 * RowHeight + 4);
            return;
        }
        bool isCount = match.Groups["color"].Success;
        var row = isCount ? counts : facts;
        row.Add(
            AddNumber(
                match.Groups["color"].Value,
                match.Groups["word"].Value,
                match.Groups["number"].Value
            )
        );
        Arrange(row, isCount ? RowHeight : 0);
    }

    private GameObject AddNumber(string color, string word, string number)
    {
        var place = new GameObject(word, GameObject);
        place.Add<Rectangle>().SizeOffset = new(Width / 5, RowHeight);
        string end = color == "" ? "" : "</color>";
        var figure = TextStyle.Figure with { Size = 36, Color = Palette.Paper };
        place.AddLabel(color + number + end, figure, Width / 5 - 4, 0.5f).At(Anchor.Top, 0, 4);
        place
            .AddLabel(color + word.TrimEnd(':') + end, new(17, Palette.Lilac), Width / 5 - 8, 0.5f)
            .At(Anchor.Top, 0, 50);
        return place.SettlesIn();
    }

    /// <summary>Spreads a row over the sheet. What is there already makes room.</summary>
    private void Arrange(List<GameObject> row, float top)
    {
        float share = Width / row.Count;
        for (int i = 0; i < row.Count; i++)
            row[i].At(Anchor.Top, (i + 0.5f) * share - Width / 2, top);
    }

    private void Clear()
    {
        foreach (var part in facts.Concat(counts).Concat(remarks))
            part.Destroy();
        facts.Clear();
        counts.Clear();
        remarks.Clear();
        shown = "";
    }

    private float Width => Transform.Rectangle!.Size.X - 24;

    [GeneratedRegex(@"^(?<color><color=[^>]+>)?(?<word>.+?)\s{2,}(?<number>\S+)\s*(</color>)?$")]
    private static partial Regex NumberLine();
}
