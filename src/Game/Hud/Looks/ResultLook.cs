/*
 * Furnishes the result popup: night, rays and title over the stage, a scrolling page with the bill
 * of paper, the boards and the buttons. Furnish runs once while the scene is built and fills the
 * fields of the GameResultPopup, which later writes texts into the empty labels made here. It
 * hands the movable pieces to a ResultRoom, which places them again whenever the room on the
 * screen changes, so positions given here for those are just a start. PresentPlay.ins and
 * LevelController.ins have to exist before the call.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.TilesHop;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>A bill of paper under the stage, on which the result is written in lights.</summary>
internal static class ResultLook
{
    private const float Room = Space.Width - 2 * Space.Inset;
    /// <summary>
    /// From the bill's upper edge to the count windows. The height of the bill and the ScoreSheet
    /// both use it, so the windows stay on the paper when it changes.
    /// </summary>
    private const float CountsTop = 270;

    private static readonly TextStyle Shining = new(92, SKColors.White, InterfaceFonts.Title);

    public static void Furnish(GameObject popup, GameResultPopup result, bool isWin)
    {
        var night = popup.AddPiece("night", new(900, 100), new Nightfall());
        // Whatever of the scenery lies below a stage that has given way.
        var ground = new GameObject("ground", night.GameObject).Add(
            new Image { color = Palette.Night1 }
        );
        // As high as its offset, so it begins just where the night ends. As a child of the night
        // it moves along when ResultRoom puts that higher.
        ground.Rectangle.SizeOffset = new(900, 200);
        ground.At(Anchor.Bottom, 0, -200);
        var rays = popup.AddPiece(
            "rays",
            new(1100),
            new Sunbeams(isWin ? Palette.Amber : Palette.Violet)
        );
        rays.At(Anchor.Top).GameObject.Add<Turning>();
        // Set after At, because ResultRoom gives the position of the centre, which it works out
        // from the middle of the grade. With the pivot at the top the rays would lie half their
        // height too low.
        rays.Rectangle.Pivot = Anchor.Middle;
        var letters = isWin ? LetterLight.Cheer : LetterLight.Cold;
        var title = Shining with { Look = InterfaceFonts.Shine(letters) };
        var shout = popup.AddLabel("", title, 600, 0.5f).At(Anchor.Top, 0, ResultRoom.ShoutTop);
        result.gameResultText = shout;
        bool hasCoins = DataTransaction.Instance.coinBonus > 0;
        var page = AddPage(popup, result);
        // ScoreSheet.Height is a window and 34 for the remarks, so without coins the bill is 270 +
        // 34 + 4 = 308 higher than a CountWindow. With coins, the height of the CoinLook and 14
        // take the place of the 4.
        float height = CountsTop + ScoreSheet.Height + (hasCoins ? CoinLook.Height + 14 : 4);
        var bill = page.AddCard(new(Space.Width, height));
        var seal = ResultSeal.Add(bill, result);
        // Needs the bill's height and pieces made above. AddPage returns the content, whose parent
        // has the ScrollArea, and ResultSeal.Add returns the seal, whose parent is the place to be
        // scaled. Another object between them would break both lookups.
        popup.Add(
            new ResultRoom
            {
                bill = height,
                page = page.Parent!.Get<ScrollArea>()!,
                shout = shout.Rectangle,
                night = night,
                grade = seal.Parent!.Transform.Rectangle!,
                rays = rays.Rectangle,
                haze = popup.AddPiece("dusk", new(900, EveningHaze.Height), new EveningHaze()),
            }
        );
        AddBanner(page);
        AddScore(bill, result);
        if (PresentPlay.ins?.Mode == GameMode.TilesHopFreePlay)
            HopStars.Add(seal);
        RatingHelp.Add(bill, popup);
        result.coinRewardInfo = CoinLook.Add(bill, out var coin);
        result.currencyAnimationController = PurseLook.Add(popup, coin);
        bill.SettlesIn();
        AddBoards(popup, result);
        popup.AddMainGround();
        ResultButtons.Add(popup, result, isWin);
    }

    /// <summary>Where the player can see how he stands among the others.</summary>
    private static void AddBoards(GameObject popup, GameResultPopup result)
    {
        var boards = new GameObject("boards", popup);
        boards.Add(new Row { Spacing = new(Space.Gap, 0) });
        boards.Transform.Rectangle!.SizeOffset = new(2 * Space.Button + Space.Gap, Space.Button);
        boards.At(Anchor.TopLeft, Space.Edge, 14);
        var board = boards.AddIconButton(Icon.Cup, Skin.Paper, Space.Button);
        board.Clicked.Bind(result.OnClickLeaderboard);
        result.buttonLeaderboard = board.GameObject;
        var points = boards.AddIconButton(Icon.Crown, Skin.Paper, Space.Button);
        points.Clicked.Bind(result.OnClickLeaderboardPP);
        result.buttonLeaderboardPP = points.GameObject;
        var places = boards.AddIconButton(Icon.Rank, Skin.Paper, Space.Button);
        places.Clicked.Bind(result.OnClickLeaderboardEvent);
        result.buttonLeaderboardEvent = places.GameObject;
    }

    /// <summary>Below the bill there are more songs.</summary>
    private static GameObject AddPage(GameObject popup, GameResultPopup result)
    {
        var view = new GameObject("page", popup).Add<ScrollArea>();
        // The last number is the space at the top, 78 + 12 = 90, for the part of the seal that
        // reaches over the bill. ResultRoom replaces it when the grade changes its size. At the
        // bottom, 30 of the 50 make up for the strip of the page that lies behind the ground of
        // the buttons.
        var page = new GameObject("content", view.GameObject).Add(
            new Column
            {
                Padding = new(
                    Space.Edge,
                    20 + ResultRoom.Hidden,
                    Space.Edge,
                    ResultSeal.Above + 12
                ),
                Spacing = new(0, Space.Gap),
                Align = new(0.5f, 1),
            }
        );
        view.content = page.Transform.Rectangle!;
        view.content.FitHeight = true;
        var templates = popup.AddTemplates();
        result.container = page.GameObject;
        var mode = PresentPlay.ins!.Traits;
        // A mode may bring its own kind of entry. Where it has none, or gives back null, the usual
        // song row is the template.
        result.songPrefab = mode.Entry?.Invoke(templates) ?? templates.AddSongRow();
        // Nobody has to choose again whom he sings.
        result.songPrefab.swapCharacterSelect?.GameObject.SetActive(false);
        return page.GameObject;
    }

    /// <summary>For news about whom the player sang against; nothing is seen without any.</summary>
    private static void AddBanner(GameObject page)
    {
        var level = LevelController.ins!;
        // Without a song the week counts as 0. If that week has no songs, the singer is null and
        // the name of the place is just "result-".
        int week = level.Play.Song?.week ?? 0;
        var singer = level.Songs.OfWeek(week).FirstOrDefault()?.singer;
        BannerPoster.AddPlace(page, new(Space.Width, 180), "result-" + singer);
    }

    private static void AddScore(GameObject bill, GameResultPopup result)
    {
        var song = TextStyle.Remark with { Size = 20 };
        result.txtSongName = bill.AddLabel("", song, Room - 260, 0.5f).At(Anchor.Top, 0, 124);
        var loud = bill.AddLabel("", TextStyle.Headline with { Size = 84 }, Room, 0.5f)
            .At(Anchor.Top, 0, 138);
        var best = bill.AddBadge("New best!", Skin.Berry).GameObject.Parent!;
        best.At(Anchor.TopRight, 26, 122).Transform.LocalRotation = -7;
        var below = new GameObject("below", bill);
        below.Add(new Row { Spacing = new(16, 0), Align = new(0.5f) });
        below.Transform.Rectangle!.SizeOffset = new(Room, 28);
        below.At(Anchor.Top, 0, 232);
        result.txtSongBest = below.AddLabel("", TextStyle.Remark);
        // The large number has two meanings. In a story it is the score of this song, and AddRun
        // puts the sum of the songs in the row below. Otherwise it is txtScore itself, and
        // txtSongScore and gNewSongBest are not set here.
        if (PresentPlay.ins!.IsStory)
        {
            (result.txtSongScore, result.gNewSongBest) = (loud, best);
            AddRun(below, result);
        }
        else
            (result.txtScore, result.gNewHighScore) = (loud, best);
        AddSheet(bill, result);
    }

    /// <summary>The points of all songs of the story so far.</summary>
    private static void AddRun(GameObject row, GameResultPopup result)
    {
        row.AddText("All songs so far", TextStyle.Remark);
        result.txtScore = row.AddLabel("", TextStyle.Figure with { Size = 20 });
        result.gNewHighScore = row.AddText(
            "New best!",
            TextStyle.Remark with
            {
                Color = Palette.Berry,
            }
        ).GameObject;
    }

    private static void AddSheet(GameObject bill, GameResultPopup result)
    {
        var sheet = new GameObject("sheet", bill);
        sheet.Add<Rectangle>().Fill(new(Space.Inset, 0));
        // A mailbox between two components: the popup writes its result into this hidden label as
        // txtResult, and the ScoreSheet compares the text in each late frame and draws what was
        // added. It works while inactive because just its Text is read.
        var lines = new GameObject("lines", sheet).Add(new Label());
        lines.GameObject.SetActive(false);
        result.txtResult = lines;
        sheet.Add(new ScoreSheet { lines = lines, countsTop = CountsTop });
    }
}
