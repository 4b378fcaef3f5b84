using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Battles;

/// <summary>Friends, those who want to be, and the way to find more of them. Lies over the lobby.</summary>
internal static class FriendsScreen
{
    private const float Top = 112;

    /// <param name="setup">Invites a friend to a battle.</param>
    public static FriendController Build(CustomBattleController setup)
    {
        var canvas = BoardCanvas.Add("Friends", order: 1);
        var screen = canvas.SafeArea();
        var list = screen.AddScrollingColumn(Top, MainButtons.Room);
        Company.Add(list.Parent!.Get<ScrollArea>()!, LobbyScene.Girlfriend, MainButtons.Room);
        var back = screen.AddHeading("Friends");
        var refresh = screen.AddIconButton(Icon.Replay, Skin.Paper);
        refresh.At(Anchor.TopRight, Space.Edge, 26);
        var find = screen.AddMainButton("Find players", Icon.Search);
        var friends = new FriendController
        {
            friendsContainer = list,
            noFriend = AddLoneSinger(canvas),
            silence = screen.AddEmptyNote(Emoji.Crying, "No connection"),
            loadingCircle = BusyRing.Add(screen, 90).At(Anchor.Middle),
            btnRefresh = refresh,
            customBattleController = setup,
            searchPlayerController = BuildSearch(),
            somethingWentWrong = canvas.AddNetworkError(),
        };
        back.Clicked.Bind(friends.Close);
        refresh.Clicked.Bind(friends.LoadBoard);
        find.Clicked.Bind(friends.ShowSearchingPlayerModal);
        return canvas.Add(friends);
    }

    /// <summary>The player's singer calls for company.</summary>
    private static GameObject AddLoneSinger(GameObject canvas)
    {
        var note = new GameObject("note", canvas);
        note.Add<Rectangle>().Fill();
        note.SiblingIndex = 1;
        note.SetActive(false);
        // They keep their places before the moon, however large it is.
        var sky = note.AddLightBox().GameObject;
        sky.AddDancer(LobbyScene.Boyfriend, 1.7f).At(new(0.5f, 0.575f)).Cheer();
        sky.AddText("Nobody here yet", TextStyle.Title with { Size = 38 }, Space.Width, 0.5f)
            .At(new(0.5f, 0.43f));
        return note;
    }

    private static SearchPlayerController BuildSearch()
    {
        var canvas = BoardCanvas.Add("FindPlayers", order: 2);
        var screen = canvas.SafeArea();
        var list = screen.AddScrollingColumn(Top + Space.IconButton + 20);
        Company.Add(list.Parent!.Get<ScrollArea>()!, LobbyScene.Girlfriend, Space.Edge);
        var search = new SearchPlayerController
        {
            playerContainer = list,
            txtNoPlayer = screen.AddEmptyNote(Emoji.Confused, "Nobody is called that"),
            hint = screen.AddEmptyNote(Emoji.Eyeglass, "Two letters are enough"),
        };
        search.hint.SetActive(true);
        screen.AddHeading("Find players").Clicked.Bind(search.Close);
        search.inputField = screen.AddServerSearch("Name", Top, search.SearchPlayer);
        search.inputField.Changed.Bind(search.OnSearchValueChanged);
        search.btnSearch = screen.Find(Icon.Search.ToString())!.Get<Button>()!;
        return canvas.Add(search);
    }
}
