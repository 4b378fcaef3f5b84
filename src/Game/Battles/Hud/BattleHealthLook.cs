using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

/// <summary>The bar over the lanes, with a number for each side.</summary>
internal static class BattleHealthLook
{
    private static readonly TextStyle Share = new(19, Palette.Paper, InterfaceFonts.Title);

    /// <param name="isAtFoot">Nothing below the bar would be seen.</param>
    public static BattleHealthBar Add(GameObject parent, bool isAtFoot = false)
    {
        var bar = HealthLook.Add(parent).GameObject;
        var battleBar = bar.BecomeBattleBar(null);
        battleBar.opponentHealth = AddShare(bar, Anchor.TopLeft, isAtFoot);
        battleBar.playerHealth = AddShare(bar, Anchor.TopRight, isAtFoot);
        return battleBar;
    }

    /// <summary>Makes an ordinary bar one for battles.</summary>
    /// <param name="last">The bar that it replaces; its numbers move over.</param>
    public static BattleHealthBar BecomeBattleBar(this GameObject bar, BattleHealthBar? last)
    {
        var plain = bar.Get<HealthBar>()!;
        var battleBar = new BattleHealthBar();
        battleBar.Save(plain, last);
        plain.Destroy();
        foreach (var number in new[] { last?.opponentHealth, last?.playerHealth })
            number?.GameObject.Parent!.SetParent(bar, keepWorld: false);
        return bar.Add(battleBar);
    }

    private static Label AddShare(GameObject bar, Vector2 corner, bool isAbove)
    {
        var tag = bar.AddPiece("share", new(66, 28), new Sheet(Skin.Night, 1000, Lift: 5));
        // Over the bar, emojis are called from its ends.
        var place = isAbove ? tag.At(corner, 106, -26) : tag.At(corner, 72, 44);
        return place.GameObject.AddLabel("", Share, 56, 0.5f);
    }
}
