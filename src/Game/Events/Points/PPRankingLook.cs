/*
 * Builds the two screens of the ranking as templates: the table of players and the songs of one
 * player. Each builder lays out the parts with empty texts, puts them into the fields of its
 * controller, binds the presses and adds the controller to the root at the end. The controllers
 * fill in names, points and pictures later.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>The best singers of all songs, three of them before the moon, and the songs of each.</summary>
internal static class PPRankingLook
{
    /// <summary>Over songs and their results; what players tell of themselves lies over it.</summary>
    private const int Order = 961;
    /// <summary>
    /// The three blocks all end here, measured from the top: a height of 214 starts at 346, 172 at
    /// 388 and 154 at 406.
    /// </summary>
    private const float Floor = 560;
    private const float HeadTop = 112;
    private const float HeadHeight = 108;

    /// <summary>
    /// Must run before PlayerPPRankingController.Instance is first read, since that makes the
    /// screen from the same path.
    /// </summary>
    public static void Define(World world)
    {
        Templates.Define(world, PlayerPPRankingController.Path, BuildPlayers);
        Templates.Define(world, SongPPRankingController.Path, BuildSongs);
    }

    private static void BuildPlayers(GameObject root)
    {
        root.BecomeCanvas(Order);
        root.AddLightBox().holdsPresses = true;
        var screen = root.SafeArea();
        var ranking = new PlayerPPRankingController();
        var second = AddWinner(screen, 2, -196, 172);
        var third = AddWinner(screen, 3, 196, 154);
        // The middle block is made last but stands first in the list, because the controller gives
        // the players of the board to the winners in this order.
        ranking.winners = [AddWinner(screen, 1, 0, 214), second, third];
        ranking.list = screen.AddRankedList(Floor + 2);
        ranking.list.rowsAbove = 2;
        screen.AddHeading("PP ranking", 400).Clicked.Bind(ranking.Hide);
        // Without an address there is nothing to open, so the button is left out.
        if (GameConfig.PP_RANKING_HELP_URL != "")
            screen
                .AddIconButton(Icon.Help, Skin.Paper, 48)
                .At(Anchor.TopRight, Space.Edge, 32)
                .Clicked.Bind(ranking.OnClickHelp);
        // The whole foot is kept, not just its button, so that it disappears as one once the
        // player has a name.
        ranking.setNameBtn = screen.AddFoot();
        ranking
            .setNameBtn.AddButton("Your name", Popups.Answer, Skin.Amber, Icon.Edit)
            .At(Anchor.Bottom, 0, 40)
            .Clicked.Bind(ranking.OnClickSetName);
        ranking.playerNamePopup = PlayerNamePopup.Build(root);
        root.Add(ranking);
    }

    /// <summary>
    /// The rank decides the size of face and texts as well as the number shown; x counts from the
    /// middle. Blocks are 190 wide and 196 apart, which leaves 6 between them.
    /// </summary>
    private static PlayerPPRankingItemUI AddWinner(
        GameObject screen,
        int rank,
        float x,
        float height
    )
    {
        const float width = 190;
        bool isFirst = rank == 1;
        float face = isFirst ? 124 : 96;
        var block = screen.AddPressable("winner", new(width, height), Skin.Paper, 40);
        var card = block.At(Anchor.Top, x, Floor - height).GameObject;
        var name = TextStyle.Name with { Size = 22 };
        var figure = TextStyle.Figure with { Size = isFirst ? 34 : 26 };
        // The negative offset lifts the face out of the block: 124 * 1.05 = 130.2, so the first
        // face ends about 6 above the upper edge, and the others, at 100.8, about 5 above.
        var winner = new PlayerPPRankingItemUI
        {
            rank = rank,
            avatarImg = card.AddPlayerFace(face).At(Anchor.Top, 0, -face * 1.05f),
            playerNameTxt = card.AddLabel("", name, width - 20, 0.5f)
                .At(Anchor.Bottom, 0, isFirst ? 56 : 42),
            ppTxt = card.AddLabel("", figure, width - 20, 0.5f).At(Anchor.Bottom, 0, 12),
        };
        winner.playerNameTxt.IsPlain = true;
        card.AddPlace(rank, isFirst ? 78 : 64).At(Anchor.Top, 0, 10);
        block.Clicked.Bind(winner.OnClick);
        // Belongs on the object that was pressed, because SetInfo looks there for the button to
        // mark the player's own block.
        return card.Add(winner);
    }

    private static void BuildSongs(GameObject root)
    {
        // One above the table of players, from which this screen is opened.
        root.BecomeCanvas(Order + 1);
        root.AddNight().holdsPresses = true;
        var screen = root.SafeArea();
        var templates = screen.AddTemplates();
        var list = new GameObject("list", screen).Add(
            new ScrollList
            {
                spacing = Space.Gap,
                padding = new(Space.Edge, Space.Edge, Space.Edge, 12),
            }
        );
        // The upper inset is 112 + 108 + 2 = 222, so the list starts 2 below the head.
        list.Rectangle.Fill(new(0, 0, 0, HeadTop + HeadHeight + 2));
        Eaves.Add(list);
        var songs = new SongPPRankingController
        {
            scroller = list,
            songPPRankingItemTemplate = AddSong(templates),
        };
        AddHead(screen, songs);
        screen.AddHeading("Best songs", 400).Clicked.Bind(songs.Close);
        root.Add(songs);
    }

    /// <summary>Whose songs they are.</summary>
    private static void AddHead(GameObject screen, SongPPRankingController songs)
    {
        var card = screen.AddCard(new(0, HeadHeight));
        // Stretched between both edges, which is why the card was made with a width of 0.
        card.Transform.Rectangle!.Across(Anchor.Top, Space.Edge, Space.Edge, HeadTop);
        songs.avatar = card.AddPlayerFace(78).At(Anchor.Left, 30, -6);
        songs.playerNameTxt = card.AddLabel("", TextStyle.Headline with { Size = 36 }, 240)
            .At(Anchor.Left, 138);
        songs.playerNameTxt.IsPlain = true;
        var profile = card.AddButton("Profile", new(170, Space.Button), Skin.Paper, Icon.User);
        profile.At(Anchor.Right, Space.Inset).Clicked.Bind(songs.OpenPlayerStatisticsScreen);
        songs.playerStatisticsBtn = profile.GameObject;
    }

    /// <summary>A cover, a name and what counts. All else is seen of the song that was chosen.</summary>
    private static SongPPRankingItemUI AddSong(GameObject templates)
    {
        const float height = SongPPRankingController.RowHeight;
        const float cover = 76;
        // Leaves the same margin above and below the cover. In a row 100 high the edge would be
        // 12, and the text would start at 12 + 76 + 20 = 108.
        const float edge = (height - cover) / 2;
        const float text = edge + cover + 20;
        var button = templates.AddPressable("song", new(Space.Width, height), Skin.Paper, 42);
        var row = button.GameObject;
        var picture = row.AddPicture(new(cover)).At(Anchor.TopLeft, edge, edge);
        var name = TextStyle.Name with { Size = 27 };
        var pp = TextStyle.Figure with { Size = 34 };
        var details = AddDetails(row, text);
        // What is placed on the row can be seen at once; what is placed on the details belongs to
        // the opened part. The full points have a negative offset, so they stand above the upper
        // edge of the details.
        var song = new SongPPRankingItemUI
        {
            cover = picture,
            rankingIndexTxt = row.AddPlace(44).At(Anchor.TopLeft, -4, -6),
            songNameTxt = row.AddLabel("", name, 320).At(Anchor.TopLeft, text, 30),
            ppTxt = row.AddLabel("", pp, 150, 1).At(Anchor.TopRight, 24, 26),
            details = details,
            difficulty = details.AddDifficulty(0).At(Anchor.TopLeft),
            songInfoTxt = details.AddLabel("", TextStyle.Remark, 220).At(Anchor.TopLeft, 100, 8),
            fullPPTxt = details.AddLabel("", TextStyle.Remark, 150, 1).At(Anchor.TopRight, 4, -28),
            completedTxt = details.AddLabel("", TextStyle.Remark, 330).At(Anchor.TopLeft, 0, 40),
            weightTxt = details.AddLabel("", TextStyle.Remark, 330).At(Anchor.TopLeft, 0, 66),
        };
        // A press on the row chooses the song; playing it takes the button inside the details.
        button.Clicked.Bind(song.Choose);
        details
            .AddButton("Play", new(136, Space.Button), Skin.Amber, Icon.Play)
            .At(Anchor.TopRight, 0, 32)
            .Clicked.Bind(song.OnClick);
        return row.Add(song);
    }

    private static GameObject AddDetails(GameObject row, float left)
    {
        var details = new GameObject("details", row);
        // The upper inset is a whole row, so the details begin where the closed row ends and have
        // room only when the row is higher than that.
        details.Add<Rectangle>().Fill(new(left, 0, 20, SongPPRankingController.RowHeight));
        return details;
    }
}
