using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Small signs that say something about what they lie on.</summary>
internal static class Signs
{
    /// <summary>
    /// In the upper right corner: a check for what is in use or done, a lock for what is closed, an advert for what costs one.
    /// </summary>
    public static Painting AddCornerSign(
        this GameObject owner,
        Icon icon,
        Skin skin,
        float across = 40
    ) =>
        owner
            .AddPiece("sign", new(across), new RoundSign(icon, skin))
            .At(Anchor.TopRight, across * -0.15f, across * -0.15f);

    /// <summary>A number in a row of small facts.</summary>
    public static GameObject AddFact(
        this GameObject row,
        Icon icon,
        string text,
        SKColor? ink = null
    )
    {
        const float height = 22;
        var fact = new GameObject("fact", row);
        fact.Add(new Row { Spacing = new(3, 0), Align = new(0, 0.5f) });
        var place = fact.Transform.Rectangle!;
        (place.SizeOffset, place.FitWidth) = (new(0, height), true);
        fact.AddIcon(icon, 18, ink ?? Palette.Quiet);
        fact.AddLabel(text, TextStyle.Remark);
        return fact;
    }
}
