using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>Small tiles for ways to play.</summary>
internal static class SmallWays
{
    public const float Height = Tile + 30;

    private const float Tile = 70;

    /// <param name="writing">As it can be read on the ground.</param>
    public static Button AddSmallWay(
        this GameObject ways,
        Icon icon,
        Skin skin,
        string english,
        TextStyle writing
    )
    {
        var way = new GameObject(english, ways).Add<Button>().Sounding();
        way.Rectangle.SizeOffset = new(0, Height);
        way.Rectangle.Grow = 1;
        var tile = way.GameObject.AddPiece("tile", new(Tile), new Sheet(skin, 34, Lift: 6));
        tile.At(Anchor.Top).GameObject.AddIcon(icon, 50, Palette.Paper).At(Anchor.Middle);
        way.GameObject.AddText(english, writing, 112, 0.5f).At(Anchor.Bottom);
        way.AddRingedPart(Anchor.Top, new(Tile));
        return way;
    }
}
