using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud.Results;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Kit.Pieces;
using Lanternfall.Game.Selection.Songs;
using SkiaSharp;

namespace Lanternfall.Game.Hud.Looks;

/// <summary>A bill of paper under the stage, on which the result is written in lights.</summary>
internal static class ResultLook
{
    private const float Room = Space.Width - 2 * Space.Inset;
    private const float Top = 404;

    /// <summary>How far the mark on the bill reaches over it.</summary>
    private const float Above = 84;

    private static readonly TextStyle Shining = new(92, SKColors.White, InterfaceFonts.Title);

    public static void Furnish(GameObject popup, GameResultPopup result, bool isWin)
    {
        popup.AddPiece("night", new(900, 100), new Nightfall()).At(Anchor.Top, 0, 380);
        var light = isWin ? LetterLight.Cheer : LetterLight.Cold;
        var title = Shining with { Look = InterfaceFonts.Shine(light) };
        result.gameResultText = popup.AddLabel("", title, 600, 0.5f).At(Anchor.Top, 0, 50);
        result.accuracyNumberRunning = AddClearPercent(popup, title);
        bool hasCoins = DataTransaction.Instance.coinBonus > 0;
        var bill = AddPage(popup, result).AddCard(new(Space.Width, hasCoins ? 478 : 404));
        AddMarks(bill, result);
        result.txtSongName = bill.AddLabel("", TextStyle.Name, Room - 150, 0.5f)
            .At(Anchor.Top, 0, 66);
        AddBoard(bill, result);
        result.coinRewardInfo = CoinLook.Add(bill, out var coin);
        result.currencyAnimationController = PurseLook.Add(popup, coin);
        bill.SettlesIn();
        ResultButtons.Add(popup, result, isWin);
    }

    /// <summary>Below the bill there are more songs.</summary>
    private static GameObject AddPage(GameObject popup, GameResultPopup result)
    {
        var view = new GameObject("page", popup).Add<ScrollArea>();
        view.Rectangle.Fill(new(0, 126, 0, Top - Above));
        var page = new GameObject("content", view.GameObject).Add(
            new Column
            {
                Padding = new(Space.Edge, 20, Space.Edge, Above),
                Spacing = new(0, Space.Gap),
            }
        );
        view.content = page.Transform.Rectangle!;
        view.content.Fill();
        view.content.Place(Anchor.Top, default, new(640, 0));
        view.content.FitHeight = true;
        var templates = new GameObject("templates", popup);
        templates.Add<Rectangle>();
        templates.SetActive(false);
        (result.container, result.songPrefab) = (page.GameObject, templates.AddSongRow());
        return page.GameObject;
    }

    private static NumberRunning AddClearPercent(GameObject popup, TextStyle title)
    {
        var number = popup.AddLabel("", title with { Size = 70 }, 560, 0.5f);
        number.At(Anchor.Top, 0, 180).Rectangle.Height = 190;
        return number.GameObject.Add(new NumberRunning { suffix = "%", timeRun = 0.8f });
    }

    private static void AddMarks(GameObject bill, GameResultPopup result)
    {
        result.groupPerfect = AddMark("perfect");
        result.groupExcellent = AddMark("excellent");
        result.groupGreat = AddMark("great");
        result.groupGood = AddMark("good");
        result.groupPoor = AddMark("bad");
        result.groupLose = AddMark("bad");

        GameObject AddMark(string name)
        {
            var mark = bill.AddPicture(new(132), "pictures/badges#" + name).At(Anchor.Top, 0, -70);
            mark.GameObject.SettlesIn().SetActive(false);
            return mark.GameObject;
        }
    }

    /// <summary>The score stands on paper. The colours of the rest need a dark ground.</summary>
    private static void AddBoard(GameObject bill, GameResultPopup result)
    {
        result.txtScore = bill.AddLabel("", TextStyle.Headline, Room - 40, 0.5f)
            .At(Anchor.Top, 0, 100);
        var board = bill.AddPiece("board", new(Room, 216), new Hole(Ground.Night, 40))
            .At(Anchor.Top, 0, 168);
        var lines = new GameObject("lines", board.GameObject).Add(new Label());
        lines.GameObject.SetActive(false);
        result.txtResult = lines;
        board.GameObject.Add(new ScoreSheet { lines = lines });
        var best = bill.AddBadge("New best!", Skin.Berry).GameObject.Parent!;
        best.At(Anchor.TopRight, 18, 100).Transform.LocalRotation = -7;
        result.gNewHighScore = best;
    }
}
