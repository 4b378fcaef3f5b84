using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Kit.Pieces;

namespace Lanternfall.Game.Paper.Shared;

/// <summary>Small tiles for ways to play.</summary>
internal static class SmallWays
{
    public const float Height = Tile + 30;

    private const float Tile = 70;

    /// <param name="writing">As it can be read on the ground.</param>
    /// <param name="isOpen">Whether the player is far enough in the story.</param>
    /// <returns>The tile, for a sign in its corner.</returns>
    public static GameObject AddSmallWay(
        this GameObject ways,
        Icon icon,
        Skin skin,
        string english,
        TextStyle writing,
        bool isOpen = true
    )
    {
        var way = new GameObject(english, ways).Add<Button>();
        way.Rectangle.SizeOffset = new(0, Height);
        way.Rectangle.Grow = 1;
        var look = isOpen ? skin : Skin.Unlit;
        var tile = way
            .GameObject.AddPiece("tile", new(Tile), new Sheet(look, 34, Lift: 6))
            .At(Anchor.Top)
            .GameObject;
        tile.AddIcon(icon, 50, isOpen ? Palette.Paper : look.Ink).At(Anchor.Middle);
        if (!isOpen)
            tile.AddCornerSign(Icon.Lock, Skin.Night, 32);
        way.GameObject.AddText(english, writing, 112, 0.5f).At(Anchor.Bottom);
        return tile;
    }
}
