using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>Members one after the other. Those that grow share the room that is left, or give way when some is missing.</summary>
public abstract class Line : Arrangement
{
    /// <summary>Let members take the whole height of a row, or the whole width of a column.</summary>
    [Setting]
    public bool FillAcross
    {
        get;
        set => Change(ref field, value);
    }

    private protected static float Gaps(List<Rectangle> members, float spacing) =>
        spacing * Math.Max(0, members.Count - 1);

    /// <summary>What a member gets for each unit of <see cref="Rectangle.Grow"/>.</summary>
    private protected static float Share(List<Rectangle> members, float room)
    {
        float grow = 0;
        foreach (var member in members)
            grow += member.Grow;
        return grow > 0 ? room / grow : 0;
    }
}
