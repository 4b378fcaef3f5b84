using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The colours that everything shares. What belongs to one thing alone stands in that thing's file.</summary>
public static class Palette
{
    public static readonly SKColor Night0 = Hex("#130E30");
    public static readonly SKColor Night1 = Hex("#1D1650");
    public static readonly SKColor Night2 = Hex("#2C2370");
    public static readonly SKColor Night3 = Hex("#43358F");
    public static readonly SKColor Violet = Hex("#6B50B2");
    public static readonly SKColor Dusk = Hex("#A06CBF");

    public static readonly SKColor Amber = Hex("#FFB23E");
    public static readonly SKColor AmberLight = Hex("#FFD886");
    public static readonly SKColor Glow = Hex("#FFF3C9");
    public static readonly SKColor Ember = Hex("#F2762E");

    public static readonly SKColor Berry = Hex("#C9344F");
    public static readonly SKColor BerryDark = Hex("#8E2146");
    public static readonly SKColor Rose = Hex("#FF7F9D");
    public static readonly SKColor RoseLight = Hex("#FFC0C6");
    public static readonly SKColor Teal = Hex("#3CC5B4");

    public static readonly SKColor Paper = Hex("#FFF4DF");
    public static readonly SKColor PaperLow = Hex("#FBE5C3");

    /// <summary>Paper throws a warm shadow on paper; on the night the shadow is <see cref="Night0"/>.</summary>
    public static readonly SKColor PaperShadow = Hex("#8A4A20");

    /// <summary>The dark line around the cast, and around nothing else.</summary>
    public static readonly SKColor Outline = Hex("#2B1039");

    /// <summary>Words and icons on paper.</summary>
    public static readonly SKColor Ink = Hex("#43204F");

    /// <summary>Words on paper that speak in a lower voice.</summary>
    public static readonly SKColor Quiet = Hex("#8F6A83");

    /// <summary>An icon on paper that waits to be chosen.</summary>
    public static readonly SKColor Idle = Hex("#A8849A");

    /// <summary>Words directly on the night.</summary>
    public static readonly SKColor Lilac = Hex("#CFC0F2");

    /// <summary>Moon, heart, flame and star: the lanes from left to right.</summary>
    public static readonly SKColor[] Lane =
    [
        Hex("#4FC3F7"),
        Hex("#FF5C86"),
        Hex("#FFB020"),
        Hex("#58D68D"),
    ];
    public static readonly SKColor[] LaneLight =
    [
        Hex("#C4EEFF"),
        Hex("#FFB9C9"),
        Hex("#FFE7A0"),
        Hex("#C9F9D6"),
    ];
    public static readonly SKColor[] LaneDark =
    [
        Hex("#2380C4"),
        Hex("#C42A62"),
        Hex("#E2731A"),
        Hex("#219A6B"),
    ];

    public static SKColor Hex(string colour) => SKColor.Parse(colour);

    /// <summary>The colour at an opacity from 0 to 1; whatever lies outside is clamped.</summary>
    public static SKColor Opacity(this SKColor colour, float opacity) =>
        colour.WithAlpha((byte)Math.Clamp(opacity * 255, 0, 255));

    /// <summary>From one colour (0) to the other (1).</summary>
    public static SKColor Mix(SKColor from, SKColor to, float share) =>
        new(
            Mix(from.Red, to.Red, share),
            Mix(from.Green, to.Green, share),
            Mix(from.Blue, to.Blue, share),
            Mix(from.Alpha, to.Alpha, share)
        );

    private static byte Mix(byte from, byte to, float share) => (byte)(from + (to - from) * share);
}
