/*
 * Stacks members by a running height: measuring adds their heights up, arranging starts at the
 * upper edge and takes them off again. Both size a member through the same helper, so what is
 * asked for agrees with what is handed out.
 */
namespace Lanternfall.Engine.Interface;

/// <summary>Members below each other, from the top down.</summary>
public sealed class Column : Line
{
    public override float PreferredWidth
    {
        get
        {
            using var members = TakeMembers();
            float width = 0;
            foreach (var member in members.Items)
                width = MathF.Max(width, member.FitInto(member.SizeOffset).X);
            return width + Padding.Size.X;
        }
    }

    public override float PreferredHeight(float width)
    {
        using var members = TakeMembers();
        float height = Padding.Size.Y + Gaps(members.Items, Spacing.Y);
        foreach (var member in members.Items)
            height += Measure(member, width - Padding.Size.X).Y;
        return height;
    }

    internal override void Arrange(Rectangle rectangle)
    {
        using var members = TakeMembers();
        var room = rectangle.Area.Without(Padding);
        float left = rectangle.Area.Height - PreferredHeight(rectangle.Area.Width);
        float share = Share(members.Items, left);
        // Spare height goes to members that grow or, when the share is zero, around the whole
        // stack: with 40 left and Align.Y at 0.5, the first member starts 20 lower.
        float y = room.Max.Y - (share == 0 ? left * (1 - Align.Y) : 0);
        foreach (var member in members.Items)
        {
            var size = Measure(member, room.Width);
            size.Y = MathF.Max(0, size.Y + share * member.Grow);
            // Comes before placing, as y runs upwards and a member is placed by its lower edge.
            y -= size.Y;
            member.Take(new(room.Min.X + (room.Width - size.X) * Align.X, y), size);
            y -= Spacing.Y;
        }
    }

    private Vector2 Measure(Rectangle member, float width) =>
        member.FitInto(new(FillAcross ? width : member.SizeOffset.X, member.SizeOffset.Y));
}
