using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>How much the player has, and the way to more.</summary>
/// <param name="Panel">The sheet that both lie on.</param>
/// <param name="Amount">Has a <see cref="NumberRunning"/> to count up or down.</param>
/// <param name="More">None where there is no way to more.</param>
public readonly record struct Counter(GameObject Panel, Label Amount, Button? More);

/// <summary>Coins and gems.</summary>
public static class Counters
{
    private const float Height = 38;

    /// <summary>What the way to more takes of its width.</summary>
    private const float More = 26;

    private static readonly TextStyle Numbers = new(20, Palette.Ink);

    /// <param name="width">With a way to more; without one it is narrower.</param>
    public static Counter AddCounter(
        this GameObject parent,
        bool isGems,
        float width = 142,
        bool hasMore = true
    )
    {
        float room = width - 78;
        var panel = parent.AddPiece(
            "counter",
            new(hasMore ? width : width - More, Height),
            new Sheet(Skin.Paper, Height, Lift: 7)
        );
        panel.GameObject.AddTreasure(isGems, 28).At(Anchor.Left, 6);
        var amount = panel.GameObject.AddLabel("", Numbers, room).At(Anchor.Left, 40);
        amount.GameObject.Add(new NumberRunning { isDotFormat = true });
        var more = hasMore
            ? panel.GameObject.AddIconButton(Icon.Plus, Skin.Amber, 28).At(Anchor.Right, 5)
            : null;
        return new(panel.GameObject, amount, more);
    }

    public static Painting AddTreasure(this GameObject parent, bool isGem, float across) =>
        parent.AddPiece(isGem ? "gem" : "coin", new(across), new Treasure(isGem));
}
