using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Small tiles for ways to play.</summary>
internal static class SmallWays
{
    public const float Height = Tile + 30;

    /// <summary>The room that a name has where the tiles stand close.</summary>
    public const float Name = 112;

    private const float Tile = 70;

    /// <param name="writing">As it can be read on the ground.</param>
    /// <param name="room">For its name.</param>
    public static Button AddSmallWay(
        this GameObject ways,
        Icon icon,
        Skin skin,
        string english,
        TextStyle writing,
        float room = Name
    )
    {
        var way = new GameObject(english, ways).Add<Button>().Sounding();
        way.Rectangle.SizeOffset = new(0, Height);
        way.Rectangle.Grow = 1;
        var tile = way.GameObject.AddPiece("tile", new(Tile), null).At(Anchor.Top);
        tile.GameObject.Add(
            new ButtonFace
            {
                Skin = skin,
                radius = 34,
                onPaper = way.GameObject.IsPaper(),
            }
        );
        tile.GameObject.AddIcon(icon, 50, Palette.Paper).At(Anchor.Middle).MovesWithButton();
        way.GameObject.AddText(english, writing, room, 0.5f).At(Anchor.Bottom);
        way.AddRingedPart(Anchor.Top, new(Tile));
        return way;
    }
}
