namespace Lanternfall.Art.Skins;

/// <summary>One colour from its light to its shade.</summary>
public readonly record struct Tone(SKColor Light, SKColor Middle, SKColor Dark)
{
    public Tone(string light, string middle, string dark)
        : this(Palette.Hex(light), Palette.Hex(middle), Palette.Hex(dark)) { }

    public static Tone OfLane(int lane) =>
        new(Palette.LaneLight[lane], Palette.Lane[lane], Palette.LaneDark[lane]);
}
