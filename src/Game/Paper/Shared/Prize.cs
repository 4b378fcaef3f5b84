/*
 * Describes something to be won and shows it as a tile: a sheet, a picture on it and the amount at
 * the lower edge. AddPrize derives the sizes from the width of the tile, and an empty amount lets
 * the picture take nearly all of it.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Something that can be won.</summary>
/// <param name="Amount">None for what is there only once.</param>
internal sealed record Prize(string Amount, Artwork? Artwork, Sprite? Sprite = null)
{
    public static Prize Coins(string amount) => new(amount, new Treasure(IsGem: false));

    public static Prize Gems(string amount) => new(amount, new Treasure(IsGem: true));
}

internal static class Prizes
{
    private const float SmallestAmount = 18;

    /// <summary>A small tile with a picture and how much of it there is.</summary>
    public static GameObject AddPrize(
        this GameObject parent,
        Prize prize,
        float across = 62,
        Skin? ground = null
    )
    {
        var sheet = new Sheet(ground ?? Skin.Violet, across * 0.45f, Lift: 4);
        var tile = parent.AddPiece("prize", new(across), sheet).GameObject;
        bool isAlone = prize.Amount == "";
        // In a tile of 62 a picture alone is about 58 across; with an amount it is about 33 and
        // moves up by 8 to make room.
        float size = across * (isAlone ? 0.94f : 0.54f);
        float up = isAlone ? 0 : across * 0.13f;
        // The sprite wins if there is an artwork too.
        if (prize.Sprite != null)
            tile.AddPicture(new(size)).At(Anchor.Middle, 0, up).Sprite = prize.Sprite;
        else
            tile.AddPiece("picture", new(size), prize.Artwork).At(Anchor.Middle, 0, up);
        // At 62 across the share gives 17.4, so the lower limit of 18 holds.
        float letters = MathF.Max(across * 0.28f, SmallestAmount);
        var style = new TextStyle(letters, SKColors.White, InterfaceFonts.Title);
        tile.AddLabel(prize.Amount, style, across - 8, 0.5f).At(Anchor.Bottom, 0, across * 0.04f);
        return tile;
    }
}
