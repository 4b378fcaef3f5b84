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

    private static readonly TextStyle Shining = new(92, SKColors.White, InterfaceFonts.Title);

    public static void Furnish(GameObject popup, GameResultPopup result, bool isWin)
    {
        var night = popup.AddPiece("night", new(900, 100), new Nightfall());
        // Whatever of the scenery lies below a stage that has given way.
        var ground = new GameObject("ground", night.GameObject).Add(
            new Image { color = Palette.Night1 }
        );
        ground.Rectangle.SizeOffset = new(900, 200);
        ground.At(Anchor.Bottom, 0, -200);
        var light = isWin ? LetterLight.Cheer : LetterLight.Cold;
        var title = Shining with { Look = InterfaceFonts.Shine(light) };
        var shout = popup.AddLabel("", title, 600, 0.5f).At(Anchor.Top, 0, ResultRoom.ShoutTop);
        result.gameResultText = shout;
        result.accuracyNumberRunning = AddClearPercent(popup, title);
        bool hasCoins = DataTransaction.Instance.coinBonus > 0;
        var page = AddPage(popup, result);
        float height = ScoreSheet.RemarksTop + 38 + (hasCoins ? CoinLook.Height + 10 : 0);
        var bill = page.AddCard(new(Space.Width, height));
        popup.Add(
            new ResultRoom
            {
                bill = height,
                page = page.Parent!.Get<ScrollArea>()!,
                shout = shout.Rectangle,
                night = night,
                haze = popup.AddPiece("dusk", new(900, EveningHaze.Height), new EveningHaze()),
            }
        );
        AddBanner(page);
        AddScore(bill, result);
        var seal = ResultSeal.Add(bill, result);
        if (LevelController.ins?.gameMode == GameMode.TilesHopFreePlay)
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
        var mode = GameModes.Of(LevelController.ins!.gameMode);
        result.songPrefab = mode.Entry?.Invoke(templates) ?? templates.AddSongRow();
        // Nobody has to choose again whom he sings.
        result.songPrefab.swapCharacterSelect?.GameObject.SetActive(false);
        return page.GameObject;
    }

    /// <summary>For news about whom the player sang against; nothing is seen without any.</summary>
    private static void AddBanner(GameObject page)
    {
        var level = LevelController.ins!;
        int week = level.GetCurrentSong()?.week ?? 0;
        var singer = level.GetWeekSong(week).FirstOrDefault()?.singer;
        BannerPoster.AddPlace(page, new(Space.Width, 180), "result-" + singer);
    }

    /// <summary>It grows upwards: the bill and its seal lie below.</summary>
    private static NumberRunning AddClearPercent(GameObject popup, TextStyle title)
    {
        var number = popup.AddLabel("", title with { Size = 52 }, 290, 0.5f);
        number.At(Anchor.Top, 0, 345).Rectangle.Height = 145;
        number.Rectangle.Pivot = Anchor.Bottom;
        return number.GameObject.Add(new NumberRunning { suffix = "%", timeRun = 0.8f });
    }

    private static void AddScore(GameObject bill, GameResultPopup result)
    {
        var song = TextStyle.Remark with { Size = 20 };
        result.txtSongName = bill.AddLabel("", song, Room - 220, 0.5f).At(Anchor.Top, 0, 122);
        result.txtScore = bill.AddLabel("", TextStyle.Headline with { Size = 62 }, Room, 0.5f)
            .At(Anchor.Top, 0, 145);
        var sheet = new GameObject("sheet", bill);
        sheet.Add<Rectangle>().Fill(new(Space.Inset, 0));
        var lines = new GameObject("lines", sheet).Add(new Label());
        lines.GameObject.SetActive(false);
        result.txtResult = lines;
        sheet.Add(new ScoreSheet { lines = lines });
        var best = bill.AddBadge("New best!", Skin.Berry).GameObject.Parent!;
        best.At(Anchor.TopRight, 26, 120).Transform.LocalRotation = -7;
        result.gNewHighScore = best;
    }
}
