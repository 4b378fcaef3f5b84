using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Small things that inform and are not pressed.</summary>
public static class Badges
{
    private const float Height = 34;
    private const float TextSize = 19;

    /// <summary>As wide as its words.</summary>
    public static Label AddBadge(
        this GameObject parent,
        string english,
        Skin skin,
        Icon? icon = null
    ) => AddPill(parent, skin, icon).AddText(english, new TextStyle(TextSize, skin.Ink));

    /// <summary>How many there are of something new; fill it by <see cref="Count"/>.</summary>
    public static Label AddCount(this GameObject parent, int number = 0) =>
        AddPill(parent, Skin.Berry, null)
            .AddLabel("", new TextStyle(TextSize, Skin.Berry.Ink, InterfaceFonts.Title))
            .Count(number);

    /// <summary>Shows a number on a badge, and hides the badge for none.</summary>
    public static Label Count(this Label badge, int number)
    {
        badge.Text = number > 99 ? "99+" : number.ToString();
        badge.GameObject.Parent!.SetActive(number > 0);
        return badge;
    }

    /// <summary>A rosette with an icon, as it is pinned on popups.</summary>
    public static GameObject AddRosette(this GameObject parent, Icon icon, Skin skin, float across)
    {
        var badge = new Badge(BadgeShape.Rosette, skin, parent.IsPaper());
        var rosette = parent.AddPiece("badge", new(across), badge).GameObject;
        rosette.AddIcon(icon, across * 0.54f, skin.Ink);
        return rosette;
    }

    /// <summary>A key of the keyboard that does the same as a finger here.</summary>
    public static Painting AddKeyCap(this GameObject parent, Icon arrow, float size)
    {
        var key = AddKeyCap(parent, new Vector2(size));
        key.GameObject.AddIcon(arrow, size * 0.6f, Skin.Paper.Ink);
        return key;
    }

    /// <inheritdoc cref="AddKeyCap(GameObject, Icon, float)"/>
    public static Painting AddKeyCap(this GameObject parent, string name, Vector2 size)
    {
        var key = AddKeyCap(parent, size);
        key.GameObject.AddLabel(name, new(size.Y * 0.62f, Skin.Paper.Ink)).At(Anchor.Middle);
        return key;
    }

    private static Painting AddKeyCap(GameObject parent, Vector2 size) =>
        parent.AddPiece(
            "key",
            size,
            new Pressable(Skin.Paper, size.Y * 0.55f, false, ControlState.Normal)
        );

    private static GameObject AddPill(GameObject parent, Skin skin, Icon? icon)
    {
        var pill = parent.AddPiece(
            "badge",
            new(Height),
            new Badge(BadgeShape.Pill, skin, parent.IsPaper())
        );
        pill.Rectangle.FitWidth = true;
        pill.GameObject.Add(
            new Row
            {
                Padding = new(12, 0),
                Spacing = new(4, 0),
                Align = new(0.5f),
            }
        );
        if (icon is { } sign)
            pill.GameObject.AddIcon(sign, 21, skin.Ink);
        return pill.GameObject;
    }
}
