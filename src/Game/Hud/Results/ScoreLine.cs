using System.Text.RegularExpressions;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>A line such as "Score:8,420 - High score: 12,300", taken apart so that its numbers can be seen from afar.</summary>
internal sealed partial record ScoreLine(string Word, string Number, string Record, string Most)
{
    private static readonly SKColor Gold = Palette.Hex("#F79A2C");

    /// <summary>All in a text. Its other lines are left out.</summary>
    public static IEnumerable<ScoreLine> In(string text) =>
        Line()
            .Matches(text)
            .Select(line => line.Groups)
            .Select(part => new ScoreLine(
                part["word"].Value,
                part["number"].Value,
                part["record"].Value,
                part["most"].Value
            ));

    /// <summary>The record with its cup, small enough to stand below the number.</summary>
    public GameObject AddRecord(GameObject parent, float width)
    {
        var record = new GameObject("record", parent).Add(
            new Row
            {
                Spacing = new(8, 0),
                Align = new(0.5f),
                FillAcross = true,
            }
        );
        record.Transform.Rectangle!.SizeOffset = new(width, 34);
        record.GameObject.AddIcon(Icon.Cup, 26, Gold);
        record.GameObject.AddLabel(Record, TextStyle.Remark with { Size = 20 });
        record.GameObject.AddLabel(Most, new(22, Palette.Ink));
        return record.GameObject;
    }

    [GeneratedRegex(
        @"^(?<word>.+?)\s*[:：]\s*(?<number>.+?) - <color=[^>]+>(?<record>.+?)\s*[:：]\s*(?<most>.+?)</color>$",
        RegexOptions.Multiline
    )]
    private static partial Regex Line();
}
