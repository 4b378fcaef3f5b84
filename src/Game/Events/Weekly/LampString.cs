using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Events;

/// <summary>The cord at the left of the weeks. It burns as far as the player has come.</summary>
internal static class LampString
{
    /// <summary>The room that it takes of each line.</summary>
    public const float Room = 46;

    private static readonly Skin Cord = Skin.Violet with { Bottom = Skin.Violet.Top };

    /// <summary>Makes it a line of the list, with its part of the cord.</summary>
    public static void AddCord(this GameObject line, float height)
    {
        line.GetOrAdd<Rectangle>().SizeOffset = new(0, height);
        // The parts overlap a little: where two only touch, a dark seam shows between them.
        line.AddPiece("cord", new(5, height + 2), new Strip(Cord, 0)).At(Anchor.Left, 14);
    }

    public static void AddLamp(this GameObject line, bool isLit) =>
        line.AddPiece("lamp", new(22), new Bulb(isLit)).At(Anchor.Left, 5.5f);

    /// <summary>In the place of a lamp, for what is done.</summary>
    public static GameObject AddCheck(this GameObject line) =>
        line.AddPiece("done", new(36), new RoundSign(Icon.Check, Skin.Leaf))
            .At(Anchor.Left, -1.5f)
            .GameObject;
}
