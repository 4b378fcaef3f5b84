using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>A little window in the paper of a result: how many notes were hit so well. What never happened is pale.</summary>
internal static class CountWindow
{
    public const float Height = 90;

    /// <summary>Between two of them.</summary>
    public const float Gap = 10;

    private static readonly TextStyle Count = TextStyle.Figure with { Size = 34 };
    private static readonly SKColor Pale = Palette.Mix(Palette.PaperLow, Palette.Quiet, 0.45f);

    /// <summary>Gives back the place of the word below the number.</summary>
    public static Label AddCountWindow(this GameObject place, string number, SKColor color)
    {
        float width = place.Transform.Rectangle!.Width;
        bool isNone = number == "0";
        place.AddPiece("window", default, new Hole(Ground.Paper, 22)).Rectangle.Fill();
        place
            .AddLabel(number, Count with { Color = isNone ? Pale : color }, width - 8, 0.5f)
            .At(Anchor.Top, 0, 12);
        return place
            .AddLabel("", new(18, isNone ? Pale : Palette.Ink), width - 12, 0.5f)
            .At(Anchor.Top, 0, Height - 36);
    }
}
