using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>Members of one size in lines, from left to right and from the top down.</summary>
public sealed class Grid : Arrangement
{
    [Setting]
    public Vector2 CellSize
    {
        get;
        set => Change(ref field, value);
    } = new(100);

    /// <summary>How many stand beside each other; 0 for as many as fit.</summary>
    [Setting]
    public int Columns
    {
        get;
        set => Change(ref field, value);
    }

    public override float PreferredWidth
    {
        get
        {
            using var members = TakeMembers();
            int columns = Columns > 0 ? Columns : members.Items.Count;
            return Length(columns, CellSize.X, Spacing.X) + Padding.Size.X;
        }
    }

    public override float PreferredHeight(float width)
    {
        using var members = TakeMembers();
        int columns = ColumnsIn(width - Padding.Size.X);
        int lines = (members.Items.Count + columns - 1) / columns;
        return Length(lines, CellSize.Y, Spacing.Y) + Padding.Size.Y;
    }

    internal override void Arrange(Rectangle rectangle)
    {
        using var members = TakeMembers();
        var room = rectangle.Area.Without(Padding);
        int count = members.Items.Count;
        int columns = ColumnsIn(room.Width);
        int lines = (count + columns - 1) / columns;
        float left = room.Width - Length(Math.Min(columns, count), CellSize.X, Spacing.X);
        float above = (room.Height - Length(lines, CellSize.Y, Spacing.Y)) * (1 - Align.Y);
        var first = new Vector2(room.Min.X + left * Align.X, room.Max.Y - above - CellSize.Y);
        var step = CellSize + Spacing;
        for (int i = 0; i < count; i++)
            members
                .Items[i]
                .Take(first + step * new Vector2(i % columns, -(i / columns)), CellSize);
    }

    private int ColumnsIn(float width) =>
        Columns > 0
            ? Columns
            // A hair more room than there is, for what was rounded off on the way here.
            : Math.Max(1, (int)((width + Spacing.X + 0.01f) / (CellSize.X + Spacing.X)));

    private static float Length(int count, float size, float spacing) =>
        count == 0 ? 0 : count * (size + spacing) - spacing;
}
