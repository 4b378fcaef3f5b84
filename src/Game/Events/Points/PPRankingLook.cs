using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>The best singers of all songs, three of them before the moon, and the songs of each.</summary>
internal static class PPRankingLook
{
    /// <summary>Over songs and their results; what players tell of themselves lies over it.</summary>
    private const int Order = 961;
    private const float Floor = 560;
    private const float HeadTop = 112;
    private const float HeadHeight = 108;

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
        ranking.winners = [AddWinner(screen, 1, 0, 214), second, third];
        ranking.list = screen.AddRankedList(Floor + 2);
        ranking.list.rowsAbove = 2;
        screen.AddHeading("PP ranking", 400).Clicked.Bind(ranking.Hide);
        screen
            .AddIconButton(Icon.Help, Skin.Paper, 48)
            .At(Anchor.TopRight, Space.Edge, 32)
            .Clicked.Bind(ranking.OnClickHelp);
        ranking.setNameBtn = screen.AddFoot();
        ranking
            .setNameBtn.AddButton("Your name", Popups.Answer, Skin.Amber, Icon.Edit)
            .At(Anchor.Bottom, 0, 40)
            .Clicked.Bind(ranking.OnClickSetName);
        ranking.playerNamePopup = PlayerNamePopup.Build(root);
        root.Add(ranking);
    }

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
        return card.Add(winner);
    }

    private static void BuildSongs(GameObject root)
    {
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
        card.Transform.Rectangle!.Across(Anchor.Top, Space.Edge, Space.Edge, HeadTop);
        songs.avatar = card.AddPlayerFace(78).At(Anchor.Left, 30, -6);
        songs.playerNameTxt = card.AddLabel("", TextStyle.Headline with { Size = 36 }, 240)
            .At(Anchor.Left, 138);
        songs.playerNameTxt.IsPlain = true;
        var profile = card.AddButton("Profile", new(170, Space.Button), Skin.Paper, Icon.User);
        profile.At(Anchor.Right, Space.Inset).Clicked.Bind(songs.OpenPlayerStatisticsScreen);
        songs.playerStatisticsBtn = profile.GameObject;
    }

    private static SongPPRankingItemUI AddSong(GameObject templates)
    {
        const float text = 176;
        const float end = 22;
        var size = new Vector2(Space.Width, SongPPRankingController.RowHeight);
        var button = templates.AddPressable("song", size, Skin.Paper, 42);
        var row = button.GameObject;
        var played = new GameObject("played", row);
        played.Add(new Row { Spacing = new(10, 0), Align = new(0, 0.5f) });
        played.Transform.Rectangle!.SizeOffset = new(250, 36);
        played.At(Anchor.TopLeft, text, 46);
        var song = new SongPPRankingItemUI
        {
            rankingIndexTxt = row.AddPlace(54).At(Anchor.Left, 10),
            cover = row.AddPicture(new(88)).At(Anchor.Left, 72),
            songNameTxt = row.AddLabel("", TextStyle.Name, 250).At(Anchor.TopLeft, text, 12),
            difficulty = played.AddDifficulty(0),
            songInfoTxt = played.AddLabel("", TextStyle.Remark),
            completedTxt = row.AddLabel("", TextStyle.Remark, 256).At(Anchor.TopLeft, text, 88),
            ppTxt = row.AddLabel("", TextStyle.Figure with { Size = 32 }, 130, 1)
                .At(Anchor.TopRight, end, 10),
            fullPPTxt = row.AddLabel("", TextStyle.Remark, 130, 1).At(Anchor.TopRight, end, 50),
            weightTxt = row.AddLabel("", TextStyle.Remark, 130, 1).At(Anchor.TopRight, end, 88),
        };
        button.Clicked.Bind(song.OnClick);
        return row.Add(song);
    }
}
