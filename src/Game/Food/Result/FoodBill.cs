using System.Text.RegularExpressions;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>Shows lines such as "Score:8,420 - High score: 12,300" beside each other, each as a large number over its record.</summary>
internal sealed partial class FoodBill : Component
{
    private const float Room = 270;
    private static readonly SKColor Glaze = Palette.Hex("#E0622C");
    private static readonly SKColor Gold = Palette.Hex("#F79A2C");

    /// <summary>Where the lines are written. It need not be shown itself.</summary>
    public required Label lines;

    /// <summary>Opens with the first of them.</summary>
    public required GameObject card;
    public required GameObject numbers;

    private string shown = "";

    protected override void OnLateFrame()
    {
        if (lines.Text == shown)
            return;
        shown = lines.Text;
        card.SetActive(shown != "");
        numbers.DestroyChildren();
        foreach (var (place, line) in Line().Matches(shown).Index())
            Add(line.Groups, place);
    }

    private void Add(GroupCollection line, int place)
    {
        var room = numbers.Transform.Rectangle!.Size;
        float half = room.X / 2;
        var number = new GameObject("number", numbers);
        number.Add<Rectangle>().SizeOffset = new(half, room.Y);
        number.At(Anchor.Left, place * half);
        number.AddLabel(line["word"].Value, TextStyle.Name, Room, 0.5f).At(Anchor.Top, 0, 30);
        var figure = TextStyle.Headline with { Size = 78, Color = Glaze };
        number.AddLabel(line["number"].Value, figure, Room, 0.5f).At(Anchor.Top, 0, 64);
        var record = new GameObject("record", number).Add(
            new Row
            {
                Spacing = new(8, 0),
                Align = new(0.5f),
                FillAcross = true,
            }
        );
        record.Transform.Rectangle!.SizeOffset = new(Room, 34);
        record.At(Anchor.Bottom, 0, 32);
        record.GameObject.AddIcon(Icon.Cup, 26, Gold);
        record.GameObject.AddLabel(line["record"].Value, TextStyle.Remark with { Size = 20 });
        record.GameObject.AddLabel(line["most"].Value, new(22, Palette.Ink));
    }

    [GeneratedRegex(
        @"^(?<word>.+?)\s*[:：]\s*(?<number>.+?) - <color=[^>]+>(?<record>.+?)\s*[:：]\s*(?<most>.+?)</color>$",
        RegexOptions.Multiline
    )]
    private static partial Regex Line();
}
