/*
 * Builds the battle lobby in code and hands its parts to the BattleController, whose fields stay
 * null until then, so Build has to be done before the lobby's first frame. It works from the back
 * to the front: stage, player and signs, then the buttons, and the popups last. The helpers write
 * what the lobby must later show, hide or fill into its fields and bind the buttons to its
 * methods. Texts that depend on the player or the week start empty and parts that depend on them
 * start hidden, until the lobby has loaded the player.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Battles;

/// <summary>
/// The stage of the chosen week with the player's lanterns on it, and one button to find a foe. A week that is still locked
/// lies in the dark.
/// </summary>
internal static class BattleLobbyScreen
{
    /// <summary>
    /// The feet are heights above the lower edge, each reckoned from the one below: navigation,
    /// small ways, main button, bill. A change to one height moves everything above it, the end of
    /// the stage included.
    /// </summary>
    private const float WaysFoot = Navigation.Height + 20;
    private const float ButtonFoot = WaysFoot + SmallWays.Height + 14;
    private const float BillFoot = ButtonFoot + Space.MainButton + 16;

    /// <summary>The stage ends a little below the upper edge of the bill.</summary>
    private const float StageFoot = BillFoot + WeekBill.Height - 18;
    /// <summary>
    /// How high the darkness reaches at the foot of the stage.
    /// </summary>
    private const float Night = 280;

    /// <returns>The bell that rings for invitations.</returns>
    public static Button Build(BattleController lobby, BPMTick beat)
    {
        var canvas = Screens.AddCanvas("Battle");
        var screen = canvas.SafeArea();
        NightTown.Follow(beat);
        // Handed over as a function, because the chosen song changes with the week and cannot be
        // known while the screen is being built.
        canvas.Add(new SeenBeside { topic = () => new(lobby.ChosenSong) });
        // Comes before the player, the lock and the buttons, and makes the busy ring that the
        // lobby uses during a purchase.
        AddStage(canvas, lobby, beat);
        AddPlayer(screen, lobby);
        screen.AddPurse();
        lobby.mapName = screen.AddLabel("", TextStyle.Title with { Size = 54 }, 400, 0.5f);
        lobby.mapName.At(Anchor.Top, 0, 146);
        AddLock(screen, lobby);
        var bell = screen.AddIconButton(Icon.Bell, Skin.Paper).At(Anchor.TopRight, Space.Edge, 96);
        var friends = screen.AddIconButton(Icon.Friends, Skin.Paper);
        // The friend controller is read here and not at the click, so the lobby must have it
        // before Build is called.
        friends.At(Anchor.TopRight, Space.Edge, 170).Clicked.Bind(lobby.friendController.ShowBoard);
        var adverts = screen.AddIconButton(Icon.Ad, Skin.Paper);
        adverts.At(Anchor.TopRight, Space.Edge, 244);
        WeekBill.Add(screen, lobby).At(Anchor.Bottom, 0, BillFoot);
        AddWays(screen, lobby);
        screen.AddMainNavigation(lobby, Destination.Battle);
        var coinAds = AddPopups(canvas, lobby);
        // Bound this late because the sheet for coins does not exist before AddPopups has run.
        adverts.Clicked.Bind(coinAds.Show);
        return bell;
    }

    /// <summary>It takes the room that a tall screen has.</summary>
    private static void AddStage(GameObject canvas, BattleController lobby, BPMTick beat)
    {
        var stage = new GameObject("stage", canvas);
        stage.Add<Rectangle>().Fill(new(0, StageFoot, 0, 0));
        // Takes the place of the safe area among the canvas's children, so that the stage lies
        // behind the controls and not over them.
        stage.SiblingIndex = canvas.SafeArea().SiblingIndex;
        var live = LiveStage.AddEmpty(stage, middle: 0, height: 1);
        // Takes over the tempo of the lobby's beat, which the singers below follow too.
        live.beat.bpm = beat.bpm;
        live.Transform.Rectangle!.Fill();
        // The live stage starts switched off, so that the still picture is seen first.
        live.GameObject.SetActive(false);
        // The picture covers its whole frame and may reach beyond it; the clip area cuts off what
        // stands over.
        var window = new GameObject("picture", stage).Add<ClipArea>();
        window.Rectangle.Fill();
        var picture = window.GameObject.AddPicture(default, WeekPlaces.Pictures[0]).Covering();
        // Reaches a little further down than the picture, whose edge would be seen otherwise.
        stage
            .AddPiece("night", new(0, Night), new Nightfall())
            .Across(Anchor.Bottom, -10, -10, -3);
        // Added after the darkness, so that the singers stand in front of it.
        var cast = SmallCast.Add(stage);
        var girlfriend = LobbySinger.Add(cast, LobbyScene.Girlfriend, 1.1f, beat);
        var boyfriend = LobbySinger.Add(cast, LobbyScene.Boyfriend, 1.45f, beat);
        // Both singers share this point on the floor, and their own offsets move them apart.
        // Change FloorShare to move the ground, and the offsets to move one of them.
        var floor = new Vector2(0.5f, LobbyStage.FloorShare);
        // One ring serves two users: the stage holds it as well as the lobby, which switches it on
        // and off around a purchase.
        lobby.circleLoading = BusyRing.Add(stage, 90).At(Anchor.Middle);
        lobby.circleLoading.SetActive(false);
        lobby.lobbyStage = stage.Add(
            new LobbyStage
            {
                picture = picture,
                live = live,
                boyfriend = boyfriend.At(floor, 56),
                girlfriend = girlfriend.At(floor, -150, 26),
                circleLoading = lobby.circleLoading,
            }
        );
    }

    /// <summary>Who plays, and how far he has come in battles.</summary>
    private static void AddPlayer(GameObject screen, BattleController lobby)
    {
        // The tag is a shared piece that the menu uses too, so what the lobby does not want is
        // switched off on this one after it is built.
        var tag = screen.AddPlayerTag(240).At(Anchor.TopLeft, Space.Edge, 31);
        var names = tag.Get<PlayerNameButtonController>()!;
        // It would hide the pencil everywhere but on the menu.
        names.editPlayerNameButton = null;
        // Found by its name inside the tag. If the child is renamed there, this fails while the
        // screen is being built.
        tag.Find("name")!.Get<Button>()!.Clicked.Bind(lobby.ShowEditPlayerInformationPopup);
        // The menu alone leads to the avatars.
        tag.Find("Avatars")!.Get<Button>()!.IsUsable = false;
        // Starts without width and grows with its content, since the number of cups may have few
        // or many digits.
        var sheet = screen.AddPiece("standing", new(0, 40), new Sheet(Skin.Paper, 40, Lift: 7));
        sheet.Rectangle.FitWidth = true;
        var standing = sheet.At(Anchor.TopLeft, Space.Edge, 96).GameObject;
        standing.Add(
            new Row
            {
                Padding = new(14, 0, 4, 0),
                Spacing = new(12, 0),
                Align = new(0, 0.5f),
            }
        );
        var cups = standing.AddCups("", 22);
        var level = standing.AddBadge("", Skin.Violet);
        // Joins labels from two places: the name from the tag, cups and level from the sheet below
        // it. They are filled when the lobby calls UpdateUI.
        lobby.playerUI = tag.Add(
            new PlayerUI
            {
                txtPlayerName = names.playerName,
                txtPlayerTrophy = cups.InChildren<Label>(includeInactive: true),
                txtPlayerLevel = level,
            }
        );
    }

    /// <summary>What the week asks for, on a sign over its dark stage.</summary>
    private static void AddLock(GameObject screen, BattleController lobby)
    {
        var sign = screen.AddPiece("lock", new(250, 62), new Sign()).At(Anchor.Top, 0, 238);
        var line = new GameObject("line", sign.GameObject).Add(
            new Row { Spacing = new(10, 0), Align = new(0.5f) }
        );
        line.Transform.Rectangle!.Fill();
        line.GameObject.AddIcon(Icon.Lock, 34, Palette.Ink);
        var cups = line.GameObject.AddCups("", 26);
        // The label is looked for inside the cups, inactive children included.
        // UpdateWeekCollection writes into it the cups that the week asks for.
        lobby.txtLockWeek = cups.InChildren<Label>(includeInactive: true)!;
        lobby.gLockWeek = sign.GameObject;
        sign.GameObject.Add(new Swaying { degrees = 1.5f });
        // Stays hidden until OnWeekChanged has found the week to be locked.
        sign.GameObject.SetActive(false);
    }

    private static void AddWays(GameObject screen, BattleController lobby)
    {
        var size = new Vector2(Space.Width, Space.MainButton);
        var find = screen.AddButton("Find a battle", size, Skin.Amber, Icon.Mallets);
        find.At(Anchor.Bottom, 0, ButtonFoot).Clicked.Bind(lobby.OnBtnFindBattleClicked);
        // The lobby keeps it to hide the button until the server has told what is open.
        lobby.findBattleBtn = find.GameObject;
        find.GameObject.Add(new Swaying { growth = 0.012f });
        var ways = new GameObject("ways", screen);
        ways.Add(new Row());
        ways.Transform.Rectangle!.SizeOffset = new(Space.Width, SmallWays.Height);
        ways.At(Anchor.Bottom, 0, WaysFoot);
        // The row places its children in the order in which they are added, so the order of these
        // calls is the order on the screen.
        AddLobbyWay(Icon.Energy, Skin.Sky, "Quick match", lobby.OnQuickMatchButtonClicked);
        AddLobbyWay(Icon.Dice, Skin.Violet, "Any week", lobby.OnBtnFindBattleRandomWeekClicked);
        var custom = AddLobbyWay(
            Icon.Sliders,
            Skin.Berry,
            "Custom",
            lobby.OnCustomGameButtonClicked
        );
        // The sign on the picture tells that an advert may come before a custom battle.
        custom
            .GameObject.InChildren<Painting>(includeInactive: true)!
            .GameObject.AddCornerSign(Icon.Ad, Skin.Night, 32);
        // Kept by the lobby, which shows this way on open weeks only.
        lobby.customBattleBtn = custom.GameObject;
        // Left out altogether where the scene is not open, so the row holds four ways or five.
        if (BattleController.CanTrain)
            AddLobbyWay(Icon.Target, Skin.Leaf, "Training", lobby.OnLevelSelectButtonClicked);
        AddLobbyWay(Icon.Book, Skin.Gold, "Story", lobby.OnStoryModeButtonClicked);

        Button AddLobbyWay(Icon icon, Skin skin, string english, Action go)
        {
            var way = ways.AddSmallWay(icon, skin, english, TextStyle.Caption);
            way.Clicked.Bind(go);
            return way;
        }
    }

    /// <returns>The sheet with coins for adverts, which is not only for who lacks some.</returns>
    private static CoinRewardController AddPopups(GameObject canvas, BattleController lobby)
    {
        var naming = PlayerNamePopup.Build(canvas);
        // The player waits in front of the popup, so this is not a change in the background: if it
        // fails, he is told and may try again.
        naming.ChangePlayerNameEvent += _ => lobby.OnPlayerNameChanged(inBackground: false);
        (lobby.playerInformationPopup, lobby.inputPlayerName) = (
            naming.GameObject,
            naming.nameField
        );
        var coinAds = canvas.AddCoinAds();
        // The coin sheet has to be there already, because the button for more coins opens it.
        lobby.coinWarninngPopup = AddPoverty(canvas, coinAds);
        lobby.networkErrorController = canvas.AddNetworkError();
        coinAds.networkErrorController = lobby.networkErrorController;
        // A second sheet of the same kind, so that a failed sign-in and a lost connection each
        // keep their own way to try again.
        lobby.somethingWentWrong = canvas.AddNetworkError();
        return coinAds;
    }

    private static NetworkErrorController AddPoverty(GameObject canvas, CoinRewardController remedy)
    {
        var layer = canvas.AddPopupLayer();
        var popup = layer.AddPopup(Icon.Bag, Skin.Gold);
        popup.AddText("Not enough coin!", TextStyle.Subject, 300, 0.5f);
        var more = popup.AddButton("More coins", Popups.Answer, Skin.Amber, Icon.Ad);
        // Both bindings belong to the same click: this one puts the notice away, the next opens
        // the coin sheet.
        more.Clicked.Bind(() => layer.SetActive(false));
        more.Clicked.Bind(remedy.Show);
        popup.AddButton("OK", Popups.Answer, Skin.Paper).Clicked.Bind(() => layer.SetActive(false));
        // Wrapped in a NetworkErrorController so that the lobby can show it like the other errors.
        // Buy passes null, as there is nothing to try again. It sits on an object of its own,
        // since the layer is switched off when the notice is closed.
        return new GameObject("poverty", canvas).Add(
            new NetworkErrorController { errorPopup = layer }
        );
    }
}
