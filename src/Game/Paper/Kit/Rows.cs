using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>A row of a list: a picture at the left, words in the middle, what one can do or read at the right.</summary>
/// <param name="Row">Selected it shines; its <see cref="ButtonFace.Skin"/> may be unlit for what is still locked.</param>
/// <param name="End">Stands at the right end; what is added there comes before what is there already.</param>
public readonly record struct ListRow(
    Button Row,
    Image Picture,
    Label Name,
    Label Remark,
    GameObject End
)
{
    /// <summary>Where more lines can be added below the remark.</summary>
    public GameObject Words => Name.GameObject.Parent!;
}

public static class Rows
{
    private const float Gap = 12;

    /// <param name="picture">Across the square at the left.</param>
    public static ListRow AddListRow(this GameObject parent, Vector2 size, float picture)
    {
        float radius = MathF.Min(45, size.Y * PaperPiece.Unit * 0.32f);
        var button = parent.AddPressable("row", size, Skin.Paper, radius);
        var row = button.GameObject;
        float edge = MathF.Max(Gap, (size.Y - picture) / 2);
        var image = row.AddPicture(new(picture)).At(Anchor.Left, edge);
        float left = edge + picture + Gap + 4;
        float room = size.X - left;
        var content = new GameObject("content", row).Add(new Row { Spacing = new(Gap, 0) });
        content.Transform.Rectangle!.Fill(new(left, 0, Gap + 4, 0));
        var words = new GameObject("words", content.GameObject).Add<Column>();
        words.Align = new(0, 0.5f);
        var column = words.Transform.Rectangle!;
        (column.SizeOffset, column.Grow) = (new(0, size.Y), 1);
        var name = words.GameObject.AddLabel("", TextStyle.Name, room);
        var remark = words.GameObject.AddLabel("", TextStyle.Remark, room);
        foreach (var label in new[] { name, remark })
            label.Rectangle.FitWidth = false;
        words.FillAcross = true;
        var end = new GameObject("end", content.GameObject).Add<Row>();
        (end.Align, end.Spacing) = (new(1, 0.5f), new(Gap, 0));
        end.Transform.Rectangle!.SizeOffset = new(0, size.Y);
        end.Transform.Rectangle.FitWidth = true;
        return new(button, image, name, remark, end.GameObject);
    }

    /// <summary>A line of settings on a card: what it is about at the left; the control is hung at the right end.</summary>
    public static GameObject AddSettingLine(
        this GameObject parent,
        Icon icon,
        string english,
        float width,
        float height = 40
    )
    {
        var line = new GameObject(english, parent);
        line.Add<Rectangle>().SizeOffset = new(width, height);
        line.AddIcon(icon, 28, Palette.Hex("#B0622E")).At(Anchor.Left, 2);
        line.AddText(english, new(22, Palette.Ink), width * 0.42f).At(Anchor.Left, 44);
        return line;
    }
}
