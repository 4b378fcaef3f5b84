/*
 * Builds a bar along the lower edge of a screen and the buttons in it. AddNavigation comes first
 * and answers the bar's object, on which AddDestination is then called once for each button. A
 * button holds a disc, an amber face, an icon and a text, and ColourWhenSelected gives each its
 * colours by state. Nothing here selects a button or opens a screen; that is left to the caller.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The bar at the lower edge that leads to the main screens. The selected one stands out of it.</summary>
public static class Navigation
{
    public const float Height = 100;

    private const float Across = 71;

    /// <summary>Add the destinations to what this answers.</summary>
    public static GameObject AddNavigation(this GameObject screen)
    {
        var shelf = screen.AddPiece("navigation", default, new Shelf(), holdsPresses: true);
        shelf.Rectangle.AnchorMin = Anchor.BottomLeft;
        shelf.Rectangle.AnchorMax = Anchor.BottomRight;
        shelf.Rectangle.Pivot = Anchor.Bottom;
        // Stretched between both lower corners and 24 wider, the shelf hangs 12 over each side of
        // the screen. The row's padding of 12 brings the buttons back within it.
        shelf.Rectangle.SizeOffset = new(24, Height);
        shelf.GameObject.Add(new Row { FillAcross = true, Padding = new(12, 0) });
        return shelf.GameObject;
    }

    public static Button AddDestination(this GameObject navigation, Icon icon, string english)
    {
        var button = new GameObject(english, navigation).Add<Button>().Sounding();
        button.Rectangle.SizeOffset = new(0, Height);
        // With no width of their own, buttons of equal growth share the bar evenly.
        button.Rectangle.Grow = 1;
        var owner = button.GameObject;
        var hidden = SKColors.Empty;
        var rise = owner.AddPiece("rise", new(88), new Disc()).At(Anchor.Top, 0, -18);
        ColourWhenSelected(rise, hidden, Palette.Paper);
        var face = new Pressable(Skin.Amber, null, OnPaper: true, ControlState.Normal);
        var lit = owner.AddPiece("lit", new(Across), face).At(Anchor.Top, 0, -9);
        ColourWhenSelected(lit, hidden, SKColors.White);
        var sign = owner.AddIcon(icon, 40, Palette.Idle).At(Anchor.Top, 0, 14);
        // The shift belongs to the selected look only, so hovering colours the icon without moving
        // it.
        ColourWhenSelected(sign, Palette.Idle, Palette.Ink).shift = new(0, 8);
        var text = owner.AddText(english, TextStyle.Remark, 118, 0.5f);
        text.At(Anchor.Bottom, 0, 13);
        ColourWhenSelected(text, Palette.Quiet, Palette.Ink);
        return button;
    }

    private static Appearance ColourWhenSelected(Graphic part, SKColor ordinary, SKColor selected)
    {
        part.color = ordinary;
        var look = new Appearance { color = selected };
        // A part that is ordinarily hidden gets no hovered look and appears only on selection. The
        // others get an object of their own, so that what a caller adds to the answered look stays
        // out of hovering.
        var hovered = ordinary == SKColors.Empty ? null : new Appearance { color = selected };
        part.GameObject.Add(new StateLook { hovered = hovered, selected = look });
        return look;
    }
}
