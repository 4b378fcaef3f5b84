using Lanternfall.Engine.Interface.Writing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>How a text is written. Take one of these, and change a size or a colour where a place asks for it.</summary>
/// <param name="Size">In units of the canvas.</param>
/// <param name="Font">None for the font of reading text.</param>
public sealed record TextStyle(float Size, SKColor Color, Font? Font = null, TextLook? Look = null)
{
    /// <summary>A screen's own name, shining in the night.</summary>
    public static readonly TextStyle Title = new(
        45,
        SKColors.White,
        InterfaceFonts.Title,
        InterfaceFonts.TitleLook
    );

    /// <summary>What a card or a question is about, in fat letters.</summary>
    public static readonly TextStyle Headline = new(44, Palette.Ink, InterfaceFonts.Title);

    /// <summary>What a dialog is about.</summary>
    public static readonly TextStyle Subject = Headline with { Size = 36 };

    /// <summary>The name of a thing on paper.</summary>
    public static readonly TextStyle Name = new(25, Palette.Ink);

    /// <summary>What is said in a lower voice below a name.</summary>
    public static readonly TextStyle Remark = new(18, Palette.Quiet);

    /// <summary>Written directly on the night.</summary>
    public static readonly TextStyle Caption = new(18, Palette.Lilac);

    /// <summary>Written on the night where it may be bright, as before a moon.</summary>
    public static readonly TextStyle OnGlow = new(
        18,
        Palette.Paper,
        Look: new(
            new(Palette.Night1.Opacity(.7f), .16f, Blur: .12f),
            new(Palette.Night1.Opacity(.8f), .07f, Down: .03f)
        )
    );

    /// <summary>Written on a stage or a picture, however bright it is.</summary>
    public static readonly TextStyle OnPicture = new(
        22,
        Palette.Paper,
        Look: new(
            new(Palette.Night0.Opacity(.6f), .24f, Down: .08f, Blur: .1f),
            new(Palette.Outline, .2f)
        )
    );

    /// <summary>A score or another number that matters.</summary>
    public static readonly TextStyle Figure = new(26, Palette.Ink, InterfaceFonts.Title);
}
