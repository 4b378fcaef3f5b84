/*
 * Builds the screen for a battle's end with its parts hidden, and BattleEnd and its subclasses
 * reveal them one after the other. AddResult and AddLoss create the component and let Build lay
 * out the canvas, the card, both sides and the buttons; then they put reward blocks into the row
 * that Build returns. AddFinale, AddShares and AddFaces are called during the reveal instead,
 * because they take the singers, the colours and the health share from the battle as it ended.
 * They need the screen and the board that Build has stored in the component.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;
using SkiaSharp;

namespace Lanternfall.Game.Battles;

/// <summary>The screens after a battle: who cheers, what it brought, and how both have sung.</summary>
internal static class BattleEndLook
{
    private const float Room = Space.Width - 2 * Space.Inset;
    private const float RewardWidth = 130;
    private const float RewardHeight = 110;

    private static readonly TextStyle Large = TextStyle.Figure with { Size = 50 };
    private static readonly TextStyle Small = TextStyle.Figure with
    {
        Size = 26,
        Color = Palette.Quiet,
    };

    public static BattleResult AddResult(Outcome outcome, BattleGameController game)
    {
        var result = new BattleResult { outcome = outcome };
        // Build comes first, since it makes the row that holds the rewards. The tuples below
        // depend on order: block, change, total. Two swapped labels would still compile, but show
        // the total in the large coloured letters.
        var rewards = Build(result, game);
        (result.gCup, result.txtCup, result.totalCup) = AddReward(
            rewards,
            new GoldenCup(),
            Skin.Leaf
        );
        (result.gCoin, result.txtCoinBonus, result.txtCoin) = AddReward(
            rewards,
            new Treasure(IsGem: false),
            Skin.Leaf
        );
        return result;
    }

    public static BattleLoseResult AddLoss(BattleGameController game)
    {
        var result = new BattleLoseResult { outcome = Outcome.Loss };
        var rewards = Build(result, game);
        (result.gCup, result.txtLoseCup, result.totalTrophy) = AddReward(
            rewards,
            new GoldenCup(),
            Skin.Berry
        );
        return result;
    }

    /// <summary>For what the battle has not changed: there is only the total, and so it is large.</summary>
    public static void StandAlone(this Label total, Label change)
    {
        // RevealCups calls this when the change is 0, before it shows the block. The total takes
        // over the size of the hidden label, 50 instead of 26, and a height of 62.5.
        change.GameObject.SetActive(false);
        total.FontSize = Large.Size;
        total.Rectangle.Height = Large.Size * 1.25f;
        total.Rectangle.FitWidth = true;
        // The column around the label was fixed at 130. It has to grow as well, or a large text
        // such as a number with its word for cups would not fit.
        total.GameObject.Parent!.Transform.Rectangle!.FitWidth = true;
    }

    /// <returns>The title.</returns>
    public static GameObject AddFinale(GameObject screen, Outcome outcome)
    {
        // A song without a week gets the market as its backdrop. The game and its map must still
        // be loaded here, with both singers on the stage; only the third singer may be missing.
        var week = PresentPlay.ins?.Song?.weekId;
        var stage = GameStatic.Game!.mapData!;
        return screen
            .AddFinale(
                string.IsNullOrEmpty(week) ? "market" : week,
                stage.CurrentMyPlayer!,
                stage.CurrentGirlFriendPlayer,
                stage.CurrentOpPlayer!,
                outcome
            )
            .GameObject;
    }

    /// <summary>The same picture as over the lanes, in the same colours.</summary>
    /// <param name="mine">The player's share of the health.</param>
    public static void AddShares(GameObject board, float mine)
    {
        var bar = GameStatic.Game?.healthBar;
        // Each colour falls back by itself when the bar or its image is missing. The foe's comes
        // first, as he stands at the left: with 0.62 for the player, 0.38 is left to him.
        var theirs = bar?.opHealthImage?.color ?? Palette.Hex("#7FA8F0");
        var ours = bar?.myHealthImage?.color ?? Palette.Amber;
        TwoShares
            .Add(board, Room - 48, ((SKColor)theirs, (SKColor)ours), mine)
            .At(Anchor.Bottom, 0, 16);
    }

    /// <summary>Where no cards tell who has sung, the singers look over the ends of their shares.</summary>
    public static void AddFaces(GameObject board, Sprite? theirs, Sprite? mine)
    {
        board.AddPortrait(76).At(Anchor.BottomLeft, -2, 4).Sprite = theirs;
        board.AddPortrait(76).At(Anchor.BottomRight, -2, 4).Sprite = mine;
    }

    private static GameObject Build(BattleEnd end, BattleGameController game)
    {
        var canvas = Screens.AddCanvas(end.GetType().Name, order: 20);
        // The canvas stays inactive while it is filled. Open activates it through the component
        // that is added next.
        canvas.SetActive(false);
        canvas.Add(end);
        canvas.Add(
            new SeenBeside
            {
                topic = () =>
                    StageTopic.OfLastSong(end.outcome) with
                    {
                        KeepsPlaces = game.KeepsPlaces,
                    },
            }
        );
        end.screen = canvas.AddUprightNight();
        var screen = end.screen.SafeArea();
        var bill = screen.AddCard(new(Space.Width, 464)).At(Anchor.Top, 0, Finale.BillTop);
        AddSides(end, bill);
        // One object holds both ways out, so that RevealSides can show them together as its last
        // step. Until then neither button can be pressed.
        end.homeButton = new GameObject("ways", screen);
        end.homeButton.Add<Rectangle>().Fill();
        var again = end.homeButton.AddMainButtonWithHome("Again", Icon.Replay, out var home);
        again.Clicked.Bind(game.PlayAgain);
        home.TakesBackKey().Clicked.Bind(game.GotoBattleScene);
        end.homeButton.SetActive(false);
        return AddRewards(bill);
    }

    private static GameObject AddRewards(GameObject bill)
    {
        var row = new GameObject("rewards", bill).Add(
            new Row { Align = new(0.5f), Spacing = new(46, 0) }
        );
        row.Transform.Rectangle!.SizeOffset = new(Room, 120);
        return row.At(Anchor.Top, 0, 20).GameObject;
    }

    /// <returns>The reward, what it changes, and what that has led to.</returns>
    private static (GameObject, Label Change, Label Total) AddReward(
        GameObject rewards,
        Artwork picture,
        Skin skin
    )
    {
        var reward = new GameObject("reward", rewards).Add(
            new Row { Align = new(0, 0.5f), Spacing = new(14, 0) }
        );
        reward.Transform.Rectangle!.SizeOffset = new(0, RewardHeight);
        // The width starts at 0 and follows the content, so the block also widens when StandAlone
        // enlarges the total.
        reward.Transform.Rectangle.FitWidth = true;
        reward.GameObject.AddPiece("picture", new(96), picture);
        var words = new GameObject("words", reward.GameObject).Add(
            new Column { Align = new(0, 0.5f) }
        );
        words.Transform.Rectangle!.SizeOffset = new(RewardWidth, RewardHeight);
        var change = words.GameObject.AddLabel("", Large with { Color = skin.Bottom }, RewardWidth);
        var total = words.GameObject.AddLabel("", Small, RewardWidth);
        // Hidden until its turn: RevealCups shows the cups, and BattleResult shows the coins only
        // if some were won.
        reward.GameObject.SettlesIn().SetActive(false);
        return (reward.GameObject, change, total);
    }

    /// <summary>The foe at the left and the player at the right, as they stood during the song.</summary>
    private static void AddSides(BattleEnd end, GameObject bill)
    {
        var board = bill.AddPiece("board", new(Room, 278), new Hole(Ground.Paper, 40))
            .At(Anchor.Bottom, 0, Space.Inset)
            .GameObject;
        end.gameInformation = board;
        (end.foeUi, end.foeGameInformation) = AddSide(board, Anchor.TopLeft);
        (end.playerUi, end.playerGameInformation) = AddSide(board, Anchor.TopRight);
        // RevealSides fills in names, figures and shares first, and then shows the board.
        board.SetActive(false);
    }

    private static (PlayerUI, Label) AddSide(GameObject board, Vector2 corner)
    {
        // The faces look over the board's edge. Without them, the figures stand in the middle.
        const float height = 248;
        var side = new GameObject("side", board).Add(
            new Column { Align = new(0.5f, 0.45f), Spacing = new(0, -4) }
        );
        side.Transform.Rectangle!.SizeOffset = new(Room / 2, height);
        // Raised by 30, the side ends 218 below the top of the board. Of its 278, that leaves 60
        // at the bottom for the bar of shares.
        side.At(corner, 0, -30);
        var face = side.GameObject.AddPortrait(104);
        var figures = side.GameObject.AddParagraph("", TextStyle.Name, Room / 2 - 20);
        figures.IsPlain = true;
        // The card sits on the portrait itself and not on the side. A training match hides both
        // cards, and the figures stay visible.
        return (face.GameObject.Add(new PlayerUI { playerAvatar = face }), figures);
    }
}
