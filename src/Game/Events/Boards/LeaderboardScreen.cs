using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Selection.Menu;

namespace Lanternfall.Game.Events;

/// <summary>The boards in which players are compared. The three best dance on them.</summary>
internal static class LeaderboardScreen
{
    /// <summary>Over songs and their results; questions lie over it.</summary>
    private const int SongOrder = 960;

    /// <summary>How far the player came in the story.</summary>
    public static GameObject Build(ModeSelectController menu)
    {
        var canvas = Screens.AddCanvas("Ranking");
        canvas.SetActive(false);
        canvas.AddEvening();
        var board = new LeaderboardController();
        BoardLook.Furnish(canvas, board, Navigation.Height);
        var screen = canvas.SafeArea();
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
