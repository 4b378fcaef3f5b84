using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>The boards in which players are compared. The three best dance on them.</summary>
internal static class LeaderboardScreen
{
    /// <summary>Over songs and their results; questions lie over it.</summary>
    private const int SongOrder = 960;
    private const float TabsRoom = 44;

    /// <summary>Who won the most cups in battles, and how far players came in the story.</summary>
    public static GameObject Build(MenuController menu)
    {
        var canvas = Screens.AddCanvas("Ranking");
        canvas.SetActive(false);
        canvas.AddEvening();
        var board = new LeaderboardController();
        BoardLook.Furnish(canvas, board, Navigation.Height, head: TabsRoom);
        var screen = canvas.SafeArea();
        board.tabs = screen.AddTabs(Space.Width, Enum.GetNames<LeaderboardController.Board>());
        board.tabs.Across(Anchor.Top, Space.Edge, Space.Edge, BoardLook.Floor - 4);
        board.tabs.Changed.Bind(board.OnTabChosen);
        screen.AddHeading("Ranking", 350).Clicked.Bind(menu.CloseSubScreen);
        var points = screen.AddButton("PP", new(108, Space.Button), Skin.Paper, Icon.Crown);
        points.At(Anchor.TopRight, Space.Edge, 31).Clicked.Bind(board.OnClickPPRanking);
        board.buttonLeaderboardPP = points.GameObject;
        screen.AddMainNavigation(menu, Destination.Ranking);
        canvas.Add(board);
        return canvas;
    }

    /// <summary>How well a song was sung; its name is the heading.</summary>
    public static void BuildForSong(GameObject root)
    {
        root.SetActive(false);
        root.BecomeCanvas(SongOrder);
        root.AddEvening().holdsPresses = true;
        var board = new SongLeaderboardController();
        BoardLook.Furnish(root, board);
        var screen = root.SafeArea();
        screen.AddHeading("").Clicked.Bind(board.Close);
        board.title = screen.AddLabel("", TextStyle.Title, 500).At(Anchor.TopLeft, 102, 28);
        root.Add(board);
    }
}
