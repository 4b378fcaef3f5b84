using Lanternfall.Engine.Interface;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A sheet's colours from top to bottom, and the ink that is read on it.</summary>
public readonly record struct Skin(SKColor Top, SKColor Bottom, SKColor Ink)
{
    public static readonly Skin Paper = new(Palette.Paper, Palette.PaperLow, Palette.Ink);

    /// <summary>What is to be pressed.</summary>
    public static readonly Skin Amber = new(Palette.AmberLight, Palette.Amber, Palette.Ink);
    public static readonly Skin Gold = White("#FFD768", "#F58E2E");
    public static readonly Skin Berry = White("#FF7F9D", "#DF3A63");
    public static readonly Skin Sky = White("#8FD9FF", "#3A8FD8");
    public static readonly Skin Leaf = White("#7FE6A8", "#2FB37A");
    public static readonly Skin Violet = White("#B98AF0", "#7D4FC4");

    /// <summary>What burns: the lit part of a slider.</summary>
    public static readonly Skin Fire = new(Palette.Hex("#FFB44A"), Palette.Ember, SKColors.White);
    public static readonly Skin Night = new(
        Palette.Hex("#3A2C86"),
        Palette.Hex("#2A2069"),
        Palette.Paper
    );

    /// <summary>A lamp that is out: whatever cannot be used now.</summary>
    public static readonly Skin Unlit = new(
        Palette.Hex("#D9CAE5"),
        Palette.Hex("#BFACD6"),
        Palette.Hex("#7A6299")
    );

    /// <summary>Pressed paper lies lower and gets less light, most of all under its upper edge.</summary>
    public Skin Pressed =>
        this with
        {
            Top = Palette.Mix(Bottom, Palette.PaperShadow, .2f),
            Bottom = Palette.Mix(Bottom, Palette.PaperShadow, .04f),
        };

    /// <summary>Under the mouse there is more light: on pale paper it is seen by its colour, and it greys no strong one.</summary>
    public Skin Hovered
    {
        get
        {
            var (light, share) =
                this == Paper ? (Palette.AmberLight, .7f)
                : Ink == Palette.Ink ? (Palette.Glow, .4f)
                : (SKColors.White, .22f);
            return this with
            {
                Top = Palette.Mix(Top, light, share),
                Bottom = Palette.Mix(Bottom, light, share),
            };
        }
    }

    /// <summary>What it is like on a control in this state.</summary>
    public Skin In(ControlState state) =>
        state switch
        {
            ControlState.Disabled => Unlit,
            ControlState.Pressed => Pressed,
            ControlState.Hovered => Hovered,
            _ => this,
        };

    public SKPaint Paint(SKRect box) => Paints.Vertical(box.Top, box.Bottom, Top, Bottom);

    private static Skin White(string top, string bottom) =>
        new(Palette.Hex(top), Palette.Hex(bottom), SKColors.White);
}
