using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>The colours of a run. All come from one, which every run draws anew.</summary>
internal sealed record HopTheme(GameColor Source)
{
    private const float PlatformFactor = 1.3f;

    public SKColor Color => Source.ToPaint();

    /// <summary>Of platforms.</summary>
    public SKColor Bright => Source.Scaled(PlatformFactor).ToPaint();

    /// <summary>The sky over the roofs, and the water before the ball.</summary>
    public SKColor Deep => Palette.Mix(Palette.Night1, Vivid, 0.24f);

    public SKColor Middle => Palette.Mix(Palette.Night2, Vivid, 0.62f);

    /// <summary>Where the light of the gate begins to fade.</summary>
    public SKColor Light =>
        Palette.Mix(Palette.Mix(Vivid, Palette.Glow, 0.26f), Palette.Rose, 0.12f);

    /// <summary>What far things fade into.</summary>
    public SKColor Haze => Palette.Mix(Light, Palette.AmberLight, 0.35f);

    /// <summary>Further from grey, as it has to be over the night.</summary>
    private SKColor Vivid
    {
        get
        {
            var colour = Bright;
            float grey = (colour.Red + colour.Green + colour.Blue) / 3f;
            return new(Purer(colour.Red), Purer(colour.Green), Purer(colour.Blue));

            byte Purer(byte part) => (byte)Math.Clamp(part + (part - grey) * 0.3f, 0, 255);
        }
    }
}
