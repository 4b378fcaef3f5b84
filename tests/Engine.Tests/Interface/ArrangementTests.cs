/*
 * Checks where rows, columns, grids and aspect fits put their members and how large they become. A
 * desk holds the arrangement in a rectangle of known size; the tests add or change members and
 * compare their bounds, counted from the lower left. Apart from the first test, no frame is run
 * before reading, so sizes and places must be up to date when asked for.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Interface;

public class ArrangementTests : IDisposable
{
    private readonly Desk desk = new();

    public void Dispose() => desk.Dispose();

    [Fact]
    public void AMemberKeepsItsRoomWhenSomethingInsideItChanges()
    {
        var column = desk.Add(new Column { FillAcross = true }, 0, 0, 100, 50);
        var row = new GameObject("row", column.GameObject).Add<Row>();
        // The row has no width of its own; its 100 come from the column's FillAcross. The change
        // inside the group must not make it lose them.
        row.Transform.Rectangle!.SizeOffset = new(0, 10);
        var group = new GameObject("group", row.GameObject).Add<Row>();
        group.Transform.Rectangle!.FitWidth = true;
        var inside = new GameObject("inside", group.GameObject).Add<Rectangle>();
        inside.SizeOffset = new(20, 10);
        desk.Run();
        inside.SizeOffset = new(30, 10);
        desk.Run();
        Assert.Equal(new(0, 40, 30, 10), inside.WorldBounds);
        Assert.Equal(100, row.Transform.Rectangle.Width);
    }

    /// <summary>Three members of 20 by 10 in 100 by 50; expected are the left lower corner and size of each.</summary>
    [Theory]
    [InlineData("row", "0,40,20,10 20,40,20,10 40,40,20,10")]
    [InlineData("row with gaps and padding", "5,35,20,10 30,35,20,10 55,35,20,10")]
    [InlineData("row to the lower right", "40,0,20,10 60,0,20,10 80,0,20,10")]
    [InlineData("row with one that grows", "0,0,20,50 20,0,60,50 80,0,20,50")]
    [InlineData("row too narrow for one that grows", "0,40,20,10 20,40,0,10 20,40,20,10")]
    [InlineData("row with one switched off", "0,40,20,10 0,0,20,10 20,40,20,10")]
    [InlineData("row with one free", "0,40,20,10 40,20,20,10 20,40,20,10")]
    [InlineData("column", "0,40,20,10 0,30,20,10 0,20,20,10")]
    [InlineData("column in the middle", "40,30,20,10 40,20,20,10 40,10,20,10")]
    [InlineData("column that grows", "0,40,100,10 0,10,100,30 0,0,100,10")]
    [InlineData("grid", "0,35,40,15 45,35,40,15 0,15,40,15")]
    [InlineData("grid of three columns", "0,35,40,15 45,35,40,15 90,35,40,15")]
    public void PutsMembersInTheirPlaces(string kind, string places)
    {
        // The words in kind steer the test: "narrow", "grow", "free" and "off" act here on the
        // width or the second member, and Make picks the arrangement. For example, a growing
        // member gets 100 - 20 - 20 = 60, but in a width of 40 it gets 0.
        var arrangement = desk.Add(Make(kind), 0, 0, kind.Contains("narrow") ? 40 : 100, 50);
        var members = new List<Rectangle>();
        for (int i = 0; i < 3; i++)
        {
            var member = new GameObject("member", arrangement.GameObject).Add(
                new Rectangle { SizeOffset = new(20, 10) }
            );
            members.Add(member);
        }
        members[1].Grow = kind.Contains("grow") ? 1 : 0;
        members[1].IsFree = kind.Contains("free");
        members[1].GameObject.SetActive(!kind.Contains("off"));

        var actual = members.Select(member => member.WorldBounds).ToList();
        var expected = places.Split(' ').Select(Read).ToList();
        // Where a member that is switched off lies does not matter, so its place is taken out of
        // the comparison. What counts is that the third closes up to 20.
        if (kind.Contains("off"))
            (actual[1], expected[1]) = (default, default);
        Assert.Equal(expected, actual);
    }

    [Fact]
    public void PutsCopiesInTheirPlacesToo()
    {
        var row = desk.Add(new Row(), 0, 0, 100, 50);
        var template = row.World.Scenes.MakeTemplate(
            "member",
            member => member.Add(new Rectangle { SizeOffset = new(20, 10) })
        );

        // A copy arrives with its rectangle already on it, unlike the members above, and must
        // still be given its place in the row.
        var copies = new[] { template.Copy(row.GameObject), template.Copy(row.GameObject) };

        Assert.Equal([0, 20], copies.Select(copy => copy.Transform.Rectangle!.WorldBounds.Min.X));
    }

    [Fact]
    public void GrowsWithWhatItHolds()
    {
        var outer = desk.Add(new Column { Spacing = new(5) }, 0, 0, 100, 1);
        var inner = new GameObject("inner", outer.GameObject).Add(new Row { Padding = new(2) });
        var first = new GameObject("first", inner.GameObject).Add(new Rectangle());
        var second = new GameObject("second", outer.GameObject).Add(new Rectangle());
        var rectangles = new[] { outer.Transform.Rectangle!, inner.Transform.Rectangle! };
        foreach (var rectangle in rectangles)
            (rectangle.FitWidth, rectangle.FitHeight) = (true, true);
        (first.Size, second.Size) = (new(30), new(40, 20));
        // Padding of 2 on both sides makes the inner row 30 + 4 = 34. The column is as wide as its
        // widest member, 40, and as high as both with the gap of 5 between them.
        Assert.Equal(new Vector2(40, 34 + 5 + 20), rectangles[0].Size);

        first.Size = new(60, 10);
        Assert.Equal(new Vector2(64, 14 + 5 + 20), rectangles[0].Size);

        second.GameObject.Destroy();
        // The gap goes with the second member: only the inner row's 10 + 4 is left.
        Assert.Equal(new Vector2(64, 14), rectangles[0].Size);
    }

    [Theory]
    [InlineData(AspectRule.Inside, 100, 50)]
    [InlineData(AspectRule.Cover, 200, 100)]
    [InlineData(AspectRule.KeepWidth, 100, 50)]
    [InlineData(AspectRule.KeepHeight, 200, 100)]
    public void KeepsItsShape(AspectRule rule, float width, float height)
    {
        // Ratio is width to height. In a square of 100, width 100 gives height 50, and height 100
        // gives width 200.
        var fit = desk.Add(new AspectFit { Ratio = 2, Rule = rule }, 0, 0, 100, 100);

        Assert.Equal(new Vector2(width, height), fit.Transform.Rectangle!.Size);
    }

    /// <summary>
    /// Kinds that differ only in their members, like "row with one free", fall through to the plain
    /// row. A grid without Columns fits as many as it can: two cells take 85 of 100, so the third
    /// starts a new line, while Columns = 3 lets it run past the edge.
    /// </summary>
    private static Arrangement Make(string kind) =>
        kind switch
        {
            "row with gaps and padding" => new Row { Padding = new(5), Spacing = new(5) },
            "row to the lower right" => new Row { Align = new(1, 0) },
            "row with one that grows" => new Row { FillAcross = true },
            "column" => new Column(),
            "column in the middle" => new Column { Align = new(0.5f) },
            "column that grows" => new Column { FillAcross = true },
            "grid" => new Grid { CellSize = new(40, 15), Spacing = new(5) },
            "grid of three columns" => new Grid
            {
                CellSize = new(40, 15),
                Spacing = new(5),
                Columns = 3,
            },
            _ => new Row(),
        };

    /// <summary>
    /// Left, bottom, width and height, with commas inside a place and spaces only between places.
    /// </summary>
    private static Bounds Read(string place)
    {
        var numbers = place.Split(',').Select(float.Parse).ToArray();
        return new Bounds(numbers[0], numbers[1], numbers[2], numbers[3]);
    }
}
