using System.Text.RegularExpressions;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Shows the score line by what matters in it: the song's name large, the rest small below, with the best score of the song.
/// The points of a story are those of all its songs so far, and are called so: the song's own stand on the sign beside.
/// </summary>
internal sealed partial class ScoreStrip : Component
{
    private const string Bar = " | ";
    private const float Height = 35;
    private const float Padding = 22;
    private static readonly TextStyle Song = new(24, Palette.Paper);
    private static readonly TextStyle Small = TextStyle.OnPicture with { Size = 14 };

    private Label written = null!;
    private Rectangle tag = null!;
    private Label song = null!;
    private Label rest = null!;
    private int best;
    private string shown = "";

    /// <summary>Gives back where the line is written. It is not seen itself.</summary>
    public static Label Add(GameObject room)
    {
        var tag = room.AddPiece("tag", new(0, Height), new Sheet(Skin.Night, 60, Lift: 7));
        var rest = room.AddLabel("", Small, 1, 0.5f);
        rest.Rectangle.FitHeight = true;
        rest.GameObject.Across(Anchor.Top, 0, 0, Height + 2);
        var strip = new ScoreStrip
        {
            written = room.Add(new Label { IsEnabled = false }),
            tag = tag.At(Anchor.Top).Rectangle,
            song = tag.GameObject.AddLabel("", Song, 1, 0.5f).At(Anchor.Middle),
            rest = rest,
        };
        return room.Add(strip).written;
    }

    protected override void OnEnabled() => best = LevelController.ins?.Score.BestOfSong ?? 0;

    protected override void OnLateFrame()
    {
        if (written.Text == shown || PresentPlay.ins is not { } play)
            return;
        shown = written.Text;
        song.Text = play.Title;
        rest.Text = Arrange(shown.Replace(Bar + play.Title + Bar, Bar).Split('\n'), play);
        float most = written.Rectangle.Width - 2 * Padding;
        float width = MathF.Min(song.PreferredWidth, most);
        song.Rectangle.SizeOffset = song.Rectangle.SizeOffset with { X = width };
        tag.SizeOffset = new(width + 2 * Padding, Height);
    }

    /// <summary>What plays the song, where that is not the player, stands before its singer.</summary>
    private string Arrange(string[] lines, PresentPlay play)
    {
        if (GameUI.TellsAllInOneLine)
            return string.Join(Bar, lines);
        if (play.Start.PlaysItself || play.IsPractice)
            return InTwoLines(lines);
        var about = string.Join(Bar, lines[..^1]);
        if (best > 0)
            about += $"{Bar}{"Best".Translated()}:{TextFormatUtil.FormatThousands(best)}";
        var points = lines[^1];
        if (play.IsStory)
            points = "Total Score".Translated() + points[points.IndexOf(':')..];
        return InTwoLines(about, points);
    }

    /// <summary>
    /// Parted so that the longer one is as short as can be: there is little room between the signs. A song may have no singer.
    /// </summary>
    private static string InTwoLines(params string[] lines)
    {
        var parts = string.Join(Bar, lines).Split(Bar, StringSplitOptions.RemoveEmptyEntries);
        var ways =
            from first in Enumerable.Range(1, Math.Max(1, parts.Length - 1))
            select (string.Join(Bar, parts[..first]), string.Join(Bar, parts[first..]));
        var (upper, lower) = ways.MinBy(way => Math.Max(Length(way.Item1), Length(way.Item2)));
        return $"{upper}\n{lower}";

        static int Length(string line) => Markup().Replace(line, "").Length;
    }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Markup();
}
