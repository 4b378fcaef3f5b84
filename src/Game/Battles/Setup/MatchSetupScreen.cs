/*
 * Assembles the battle setup screen on a canvas of its own and hands back the controller that runs
 * it. Build makes the posters, the buttons and the card of choices first, gives them to a
 * CustomBattleController, and then binds the buttons to that controller's methods. The choices
 * form a chain: the week holds the song and the song holds the side, so a change of week reaches
 * the song list. The helpers add their pieces to the parent they are given and return what the
 * controller needs to steer.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

/// <summary>Who plays against whom, and what. Lies over the lobby.</summary>
internal static class MatchSetupScreen
{
    private const float PostersTop = 128;
    private const float BillTop = 540;

    /// <summary>Seconds that each of the passing faces stays.</summary>
    private const float Face = 0.2f;

    private static readonly TextStyle Against = TextStyle.Title with
    {
        Size = 96,
        Look = InterfaceFonts.Shine(LetterLight.Cheer),
    };

    public static CustomBattleController Build(TimerController timers)
    {
        var canvas = Screens.AddCanvas("MatchSetup", order: 1);
        // Build returns with the canvas still off; it has to be switched on before the screen can
        // be seen.
        canvas.SetActive(false);
        AddGround(canvas);
        var screen = canvas.SafeArea();
        var close = screen.AddIconButton(Icon.Close, Skin.Paper).TakesBackKey();
        close.At(Anchor.TopLeft, Space.Edge, 26);
        var player = screen.AddPlayerPoster(Skin.Gold).At(Anchor.Top, 162, PostersTop);
        player.Transform.LocalRotation = -3;
        var foe = AddFoe(screen);
        var find = screen.AddMainButton("Find a battle", Icon.Mallets);
        var invite = screen.AddMainButton("Invite", Icon.Invite);
        // The height holds the four lines that AddChoices puts at places 0 to 3, with 24 to spare.
        // A fifth line needs a larger factor.
        var bill = screen.AddCard(new(Space.Width, 4 * ChoiceLine.Height + 24));
        bill.At(Anchor.Top, 0, BillTop);
        var week = AddChoices(bill, out var difficulty);
        var song = week.customBattleSongController;
        // The song and the side are taken from the week's own chain, so the panel works with the
        // same objects that the arrows change. New ones here would not follow the player's
        // choices.
        var panel = new CustomBattleController
        {
            playerUI = player,
            foeUI = foe,
            btnFindBattle = find,
            btnInviteBattle = invite,
            searching = AddSearching(screen),
            customBattleWeekController = week,
            customBattleSongController = song,
            customBattleCharacterController = song.customBattleCharacterController,
            customBattleDifficultyController = difficulty,
            timerController = timers,
            inviting = AddRelation(foe.GameObject),
            animMatchDeclined = AddRefusal(foe.GameObject),
            closeButton = close.GameObject,
            waitingForAcceptation = AddWaiting(canvas),
            somethingWentWrong = canvas.AddNetworkError(),
            timeAnim = Face,
        };
        // Bound last, because the handlers are methods of the panel, which itself needs the
        // buttons to be built.
        close.Clicked.Bind(panel.Close);
        find.Clicked.Bind(panel.OnFindBattle_RandomPlayer);
        invite.Clicked.Bind(panel.OnInviteClicked);
        return canvas.Add(panel);
    }

    /// <summary>Nothing of the lobby is seen or pressed.</summary>
    private static void AddGround(GameObject canvas)
    {
        var light = canvas.AddPiece("light", new(0, 620), new Versus()).Across(Anchor.Top, 0, 0);
        light.GameObject.SiblingIndex = 0;
        var night = new GameObject("night", canvas).Add(
            new Image { color = Palette.Night1, holdsPresses = true }
        );
        night.Rectangle.Fill();
        // Taking index 0 after the light did moves the light to 1, so the night lies behind it.
        night.GameObject.SiblingIndex = 0;
    }

    /// <summary>With the sign between both, which belongs to a foe.</summary>
    private static PlayerUI AddFoe(GameObject screen)
    {
        var foe = screen.AddPlayerPoster(Skin.Violet).At(Anchor.Top, -162, PostersTop);
        foe.Transform.LocalRotation = 3;
        // As a child of the foe's poster the sign tilts and goes on and off with it. Its offset of
        // 162 cancels the poster's -162, which brings it to the middle between both posters, apart
        // from the tilt.
        var against = foe.GameObject.AddText("VS", Against, 170, 0.5f).At(Anchor.Top, 162, 92);
        against.GameObject.Add(new Swaying { growth = 0.07f, degrees = 3 });
        return foe;
    }

    /// <summary>Where the button was that began it.</summary>
    private static GameObject AddSearching(GameObject screen)
    {
        var line = new GameObject("searching", screen).Add(
            new Row { Align = new(0.5f), Spacing = new(22, 0) }
        );
        line.Transform.Rectangle!.SizeOffset = new(Space.Width, Space.MainButton);
        line.At(Anchor.Bottom, 0, MainButtons.Foot);
        BusyRing.Add(line.GameObject, 46);
        line.GameObject.AddText("Waiting for opponent...", new(27, Palette.Paper));
        return line.GameObject;
    }

    private static Label AddRelation(GameObject foe)
    {
        var friend = foe.AddBadge("", Skin.Leaf);
        // The label is what gets returned for its text, but the badge around it is its parent, and
        // that is what has to be placed.
        friend.GameObject.Parent!.At(Anchor.TopLeft, -8, -12);
        return friend;
    }

    private static GameObject AddRefusal(GameObject foe)
    {
        var refusal = new GameObject("declined", foe);
        // Covers the whole poster, so the lantern and the badge are placed against the poster's
        // own top edge.
        refusal.Add<Rectangle>().Fill();
        refusal
            .AddPiece("lantern", new(150), new EmojiLantern(Emoji.Dislike))
            .At(Anchor.Top, 0, 44)
            .GameObject.Add(new Swaying { degrees = 8, growth = 0.08f });
        refusal.AddBadge("Not now", Skin.Berry).GameObject.Parent!.At(Anchor.Top, 0, 196);
        refusal.SettlesIn();
        return refusal;
    }

    private static CustomBattleInvitingController AddWaiting(GameObject canvas)
    {
        var notice = canvas.AddNotice("Waiting for your friend", Emoji.Eyeglass);
        var cancel = notice.AddButton("Cancel", Popups.Answer, Skin.Paper).TakesBackKey();
        // The canvas is off while this runs, so the search for the label has to include inactive
        // children. The Cancel button takes the part of btnRetry: AllowToRetry and DisableToRetry
        // show and hide it, and a press runs the action given to Show.
        var waiting = new CustomBattleInvitingController
        {
            txtContent = notice.InChildren<Label>(includeInactive: true),
            btnRetry = cancel,
        };
        cancel.Clicked.Bind(waiting.OnPrimaryButtonClicked);
        // The controller sits on the layer, the parent of the card, so Show and Hide switch the
        // darkening together with the card. On the card itself, Hide would leave the layer lying
        // over the screen.
        return notice.Parent!.Add(waiting);
    }

    /// <summary>
    /// Built from the end of the chain upwards, since the song requires the side and the week
    /// requires the song. The difficulty depends on none of them and so goes out separately.
    /// </summary>
    private static CustomBattleWeekController AddChoices(
        GameObject bill,
        out CustomBattleDifficultyController difficulty
    )
    {
        var weekLine = ChoiceLine.AddLine(bill, 0, Icon.Calendar, "Week");
        var songLine = ChoiceLine.AddLine(bill, 1, Icon.Note, "Song");
        var difficultyLine = ChoiceLine.AddLine(bill, 2, Icon.Flame, "Difficulty");
        var sideLine = ChoiceLine.AddLine(bill, 3, Icon.Character, "Side");
        var side = new CustomBattleCharacterController { characterName = sideLine.Name };
        // Both arrows call the same handler, so the direction makes no difference for the side.
        sideLine.Hold(
            side,
            side.OnChangeCharacterButtonClicked,
            side.OnChangeCharacterButtonClicked
        );
        var song = new CustomBattleSongController
        {
            txtSelectedSong = songLine.Name,
            customBattleCharacterController = side,
        };
        songLine.Hold(song, song.OnPrevisousSongButtonClicked, song.OnNextSongButtonClicked);
        difficulty = new CustomBattleDifficultyController { txtDifficulty = difficultyLine.Name };
        difficultyLine.Hold(
            difficulty,
            difficulty.OnPreviousDifficultyButtonClicked,
            difficulty.OnNextDiifficultyButtonClicked
        );
        var week = new CustomBattleWeekController
        {
            txtSelectedWeek = weekLine.Name,
            customBattleSongController = song,
        };
        weekLine.Hold(week, week.OnPreviousWeekButtonClicked, week.OnNextWeekButtonClicked);
        return week;
    }
}
