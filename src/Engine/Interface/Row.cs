/*
 * Sets members side by side, and tells what width and height they would like together. The
 * preferred height and the final placing both rest on Measure, which settles widths before
 * heights, because a member's height may depend on its width. Only the preferred width skips it
 * and adds up the members' own sizes.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>Members beside each other, from left to right.</summary>
public sealed class Row : Line
{
    public override float PreferredWidth
    {
        get
        {
            using var members = TakeMembers();
            float width = Padding.Size.X + Gaps(members.Items, Spacing.X);
            foreach (var member in members.Items)
                width += member.FitInto(member.SizeOffset).X;
            return width;
        }
    }

    public override float PreferredHeight(float width)
    {
        using var members = TakeMembers();
        using var sizes = Measure(members.Items, width - Padding.Size.X, null);
        float height = 0;
        foreach (var size in sizes.Items)
            height = MathF.Max(height, size.Y);
        return height + Padding.Size.Y;
    }

    internal override void Arrange(Rectangle rectangle)
    {
        using var members = TakeMembers();
        var room = rectangle.Area.Without(Padding);
        using var sizes = Measure(members.Items, room.Width, FillAcross ? room.Height : null);
        float taken = Gaps(members.Items, Spacing.X);
        foreach (var size in sizes.Items)
            taken += size.X;
        // Sizes already include growth, so Align.X shares out only what no member took. When
        // members are wider than the room this is negative, and with Align.X above 0 they stick
        // out on the left too.
        float x = room.Min.X + (room.Width - taken) * Align.X;
        for (int i = 0; i < members.Items.Count; i++)
        {
            var size = sizes.Items[i];
            members.Items[i].Take(new(x, room.Min.Y + (room.Height - size.Y) * Align.Y), size);
            x += size.X + Spacing.X;
        }
    }

    /// <summary>
    /// Whoever calls it disposes the list. Without a height, each member starts from its own
    /// SizeOffset.Y.
    /// </summary>
    private Scratch<Vector2> Measure(List<Rectangle> members, float width, float? height)
    {
        var sizes = Scratch<Vector2>.Take();
        float left = width - Gaps(members, Spacing.X);
        foreach (var member in members)
        {
            sizes.Items.Add(member.FitInto(member.SizeOffset));
            left -= sizes.Items[^1].X;
        }
        // What could not be given stays negative and goes on to Share.
        if (left < 0)
            left += GiveWay(members, sizes.Items, -left);
        float share = Share(members, left);
        for (int i = 0; i < members.Count; i++)
        {
            float grown = MathF.Max(0, sizes.Items[i].X + share * members[i].Grow);
            sizes.Items[i] = members[i].FitHeightTo(grown, height ?? members[i].SizeOffset.Y);
        }
        return sizes;
    }

    /// <summary>Takes what is missing from those who give way, the wider ones more. Answers how much that was.</summary>
    private static float GiveWay(List<Rectangle> members, List<Vector2> sizes, float missing)
    {
        float all = 0;
        for (int i = 0; i < members.Count; i++)
            all += members[i].GivesWay ? sizes[i].X : 0;
        // Widths 100 and 50 with 30 missing become 80 and 40; with 200 missing both become 0, and
        // 150 is answered.
        float given = MathF.Min(missing, all);
        for (int i = 0; i < members.Count; i++)
            if (members[i].GivesWay && all > 0)
                sizes[i] *= new Vector2(1 - given / all, 1);
        return given;
    }
}
