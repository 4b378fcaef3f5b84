using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>Shows lines such as "Score:8,420 - High score: 12,300" beside each other, each as a large number over its record.</summary>
internal sealed class FoodBill : Component
{
    private const float Room = 270;
    private static readonly SKColor Glaze = Palette.Hex("#E0622C");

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
        foreach (var (place, line) in ScoreLine.In(shown).Index())
            Add(line, place);
    }

    private void Add(ScoreLine line, int place)
    {
        var room = numbers.Transform.Rectangle!.Size;
        float half = room.X / 2;
        var number = new GameObject("number", numbers);
        number.Add<Rectangle>().SizeOffset = new(half, room.Y);
        number.At(Anchor.Left, place * half);
        number.AddLabel(line.Word, TextStyle.Name, Room, 0.5f).At(Anchor.Top, 0, 30);
        var figure = TextStyle.Headline with { Size = 78, Color = Glaze };
        number.AddLabel(line.Number, figure, Room, 0.5f).At(Anchor.Top, 0, 64);
        line.AddRecord(number, Room).At(Anchor.Bottom, 0, 32);
    }
}
