/*
 * Shows a rank as a medal with a number on it up to the third place, and as a bare number after
 * that. AddPlace builds the painting and its label and hands both to a PlaceSign, whose Show fills
 * them and can be called again for another rank. SkinOf gives the seal its colours and the number
 * its ink, so that the two match.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A seal on two ribbons for the first three places.</summary>
internal sealed record Medal(int Rank) : PaperPiece
{
    private static readonly Skin Silver = new(
        Palette.Hex("#F4F1FF"),
        Palette.Hex("#A9A3D6"),
        Palette.Hex("#5A4E8E")
    );
    private static readonly Skin Bronze = new(
        Palette.Hex("#F7B98C"),
        Palette.Hex("#BC6437"),
        SKColors.White
    );

    protected override Margins Margins => new(24);

    public static Skin SkinOf(int rank) =>
        rank switch
        {
            1 => Skin.Gold,
            2 => Silver,
            3 => Bronze,
            _ => Skin.Violet,
        };

    protected override void Cut(SKCanvas canvas, SKRect box) =>
        canvas.At(box.MidX, box.MidY, box.Height / 100, () => Draw(canvas));

    private void Draw(SKCanvas canvas)
    {
        // The ribbons go first, so that the seal covers their upper ends.
        canvas.OnBothSides(0, () => DrawRibbon(canvas));
        var skin = SkinOf(Rank);
        // A radius of 42 around a middle at -8 reaches from -50 to 34, which are the ends of the
        // gradient below. Whoever moves or resizes the seal must change both.
        using var seal = Shapes.Star(42, .86f, 12, .1f).At(0, -8);
        using var fill = Paints.Vertical(-50, 34, skin.Top, skin.Bottom);
        canvas.Sheet(seal, fill, lift: 4, shadow: .4f, lip: .6f, shade: Palette.PaperShadow);
    }

    /// <summary>
    /// The points describe the ribbon on the right only, with x from 2 to 36; the caller has it
    /// drawn on both sides.
    /// </summary>
    private static void DrawRibbon(SKCanvas canvas)
    {
        using var ribbon = Shapes.RoundPolygon(3, (2, 10), (26, 4), (36, 50), (22, 41), (12, 52));
        canvas.Sheet(ribbon, "#E4557B", "#A92A5E", lift: 3, shadow: .3f, lip: .3f);
    }
}

/// <summary>A place on a board: a medal for the first three, then a number.</summary>
internal sealed class PlaceSign : Component
{
    private const int Medals = 3;

    public required Painting medal;
    public required Label number;

    /// <summary>
    /// Ranks count from 1. Each call sets picture, text, size, colour and place anew, so nothing
    /// remains of an earlier rank.
    /// </summary>
    public void Show(int rank)
    {
        bool hasMedal = rank <= Medals;
        float across = medal.Rectangle.SizeOffset.X;
        medal.Artwork = hasMedal ? new Medal(rank) : null;
        number.Text = rank.ToString();
        number.FontSize = across * (hasMedal ? 0.42f : 0.46f);
        number.color = hasMedal ? Medal.SkinOf(rank).Ink : Palette.Hex("#A8743F");
        // The seal sits 8 hundredths above the middle of the medal, and the number follows it: 4
        // up on a medal 50 across.
        number.At(Anchor.Middle, 0, hasMedal ? across * 0.08f : 0);
    }
}

internal static class Places
{
    /// <summary>For whoever is shown there.</summary>
    public static PlaceSign AddPlace(this GameObject parent, float across)
    {
        // There is no picture and no text until Show is called.
        var medal = parent.AddPiece("place", new(across), null);
        var style = new TextStyle(across * 0.46f, Palette.Ink, InterfaceFonts.Title);
        var number = medal.GameObject.AddLabel("", style, across, 0.5f);
        return medal.GameObject.Add(new PlaceSign { medal = medal, number = number });
    }

    /// <inheritdoc cref="PlaceSign"/>
    public static GameObject AddPlace(this GameObject parent, int rank, float across)
    {
        var place = parent.AddPlace(across);
        place.Show(rank);
        return place.GameObject;
    }
}
