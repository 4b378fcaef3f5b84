using System.Globalization;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>What the result of a shared song has in place of the next song.</summary>
internal static class CloudResultLook
{
    private const float Height = 50;
    private const float Room = Space.Width - 2 * Space.Inset;

    private static readonly SKColor Own = Palette.Hex("#C7662B");

    /// <summary>To be added to a result that has everything else.</summary>
    public static void Add(CloudGameResult result)
    {
        AddBoard(result);
        var ways = result.btnReplay!.Parent!;
        var (place, sign) = SongScenes.IsBackToEvents
            ? ("Events", Icon.Flag)
            : ("Cloud songs", Icon.Cloud);
        var back = ways.AddButton(place, new(0, Space.MainButton), Skin.Amber, sign);
        back.Rectangle.Grow = 1;
        back.Clicked.Bind(result.OnClickBtnCloudSongs);
        // Built hidden: the result gets the object in gCloudResult and has to activate it before
        // anyone can press it.
        back.GameObject.SetActive(false);
        result.gCloudResult = back.GameObject;
    }

    /// <summary>
    /// The row is as wide as the card without its inset on both sides, so a change to the card's
    /// padding has to be made in Room too.
    /// </summary>
    public static void AddRow(GameObject list, int rank, LeaderboardPlayer player) =>
        GameObject.Build(
            "row",
            list,
            row =>
            {
                row.Add<Rectangle>().SizeOffset = new(Room, Height);
                row.AddPlace(rank, 42).At(Anchor.Left, 4);
                row.AddPortrait(38, FaceOf(row.World, player)).At(Anchor.Left, 50, 4);
                var ink = player.IsMainPlayer ? Own : Palette.Ink;
                row.AddLabel(player.Name, new(23, ink), 260).At(Anchor.Left, 118);
                // Digits are grouped as the player's culture does it: 1234567 reads 1,234,567 in
                // American English, and 0 stays "0".
                var score = player.score.ToString("#,##0", CultureInfo.CurrentCulture);
                row.AddLabel(score, new(23, ink), 160, 1).At(Anchor.Right, 8);
            }
        );

    /// <summary>The bill fills the page: when it is written, it makes room for the board's first rows.</summary>
    private static void AddBoard(CloudGameResult result)
    {
        var column = result.container!.Get<Column>()!;
        // Adds to the padding that is there, so a second call on the same result would add Rise
        // twice. The ResultRoom below is told the same number, and the two have to agree.
        column.Padding = column.Padding with { Top = column.Padding.Top + CloudSongBoard.Rise };
        var page = result.container.Parent!.Get<ScrollArea>()!;
        page.GameObject.Parent!.Get<ResultRoom>()!.rise = CloudSongBoard.Rise;
        var card = result.container.AddCard(new(Space.Width, 0));
        card.Transform.Rectangle!.FitHeight = true;
        card.Add(new Column { Padding = new(Space.Inset, 2) });
        card.Add(
            new CloudSongBoard
            {
                list = card,
                page = page,
                result = result,
            }
        );
    }

    /// <summary>Who has no face yet looks like the one that everybody knows.</summary>
    private static string FaceOf(World world, LeaderboardPlayer player)
    {
        // An empty id is ruled out before anything is loaded. An id without a sprite ends at the
        // same fallback, so the path given back for an unknown player is that of "wick".
        var path = "characters/icons#" + player.AvatarId;
        bool isKnown = player.AvatarId != "" && world.Resources.Load<Sprite>(path) != null;
        return isKnown ? path : "characters/icons#wick";
    }
}
