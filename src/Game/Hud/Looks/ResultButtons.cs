/*
 * Builds the row of buttons at the foot of the result popup. Add makes the buttons for going home,
 * going on, unlocking, replaying and practising, binds each to a handler of the GameResultPopup,
 * and writes the objects and count labels back into its fields. Which of them are seen is not
 * decided here: the code hides none and leaves that to whoever holds the fields. Round buttons
 * have a fixed size, while wide ones share what is left of the row.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>The ways on from a result, in one row. The widest is the one that most players want.</summary>
internal static class ResultButtons
{
    private const float Height = Space.MainButton;

    public static void Add(GameObject popup, GameResultPopup result, bool isWin)
    {
        var row = new GameObject("ways", popup);
        row.Add<Rectangle>().Place(Anchor.Bottom, new(0, 34), new(Space.Width, Height));
        row.Add(new Row { Spacing = new(14, 0), Align = new(0.5f) });
        // Escape leads home, or on where there is no way home.
        result.btnHome = AddRound(row, Icon.Home, result.OnClickBtnHome);
        result.btnHome.Get<Button>()!.TakesBackKey();
        result.btnHome.Add<MainButton>(); // Unless a wide one is there.
        // True after a cleared week, or in an event that is played for points or has no next song.
        // It changes the word on the button, not the handler: without a present play and a cleared
        // week it says "Next song".
        bool isEnd =
            DataTransaction.Instance.clearedWeek != null
            || PresentPlay.ins is { } play
                && play.IsEvent
                && (play.IsEventForPoints || play.NextSongOfWeek == null);
        var onward = isEnd ? "Continue" : "Next song";
        result.btnNext = AddWide(row, onward, null, result.OnClickBtnNext);
        result.btnNext.Get<Button>()!.TakesBackKey();
        result.btnUnlockAndNext = AddWide(
            row,
            "Next song",
            Icon.Ad,
            result.OnClickBtnUnlockAndNext
        );
        result.txtNumAdsRemainNextSong = AddCount(result.btnUnlockAndNext);
        // Starts with no width and grows, as the buttons of AddWide do, so that it fills the row
        // in their place.
        var buy = row.AddPriceButton(new(0, Height), CurrencyType.Coin, out var price, "Next song");
        buy.Rectangle.Grow = 1;
        buy.Clicked.Bind(result.OnClickButtonUnlockByCoinAndNext);
        (result.btnUnlockByCoinAndNext, result.txtNumCoinNeedNextSong) = (buy.GameObject, price);
        // Where nothing follows, the song itself is the way on.
        bool hasWayOn = result is CloudGameResult || PresentPlay.ins!.Traits.WayOn != WayOn.Never;
        // Round when the song is won and something follows. After a lost song it is wide even if
        // there is a next one.
        result.btnReplay =
            isWin && hasWayOn
                ? AddRound(row, Icon.Replay, result.OnClickBtnReplay)
                : AddWide(row, "Again", Icon.Replay, result.OnClickBtnReplay);
        result.btnUnlockAndReplay = AddRound(row, Icon.Ad, result.OnClickBtnUnlockAndReplay);
        result.txtNumAdsRemainCurrentSong = AddCount(result.btnUnlockAndReplay);
        var practice = row.AddButton("Practice", new(190, Height), Skin.Paper);
        practice.Clicked.Bind(result.OnClickBtnReplayPractice);
        result.btnReplayPractice = practice.GameObject;
    }

    private static GameObject AddRound(GameObject row, Icon icon, Action action)
    {
        var button = row.AddIconButton(icon, Skin.Paper, Height);
        button.Clicked.Bind(action);
        return button.GameObject;
    }

    private static GameObject AddWide(GameObject row, string english, Icon? icon, Action action)
    {
        var button = row.AddButton(english, new(0, Height), Skin.Amber, icon);
        button.Rectangle.Grow = 1;
        button.Clicked.Bind(action);
        return button.GameObject;
    }

    private static Label AddCount(GameObject button)
    {
        var count = button.AddBadge("", Skin.Berry);
        // AddBadge gives back the label inside the badge, so the parent has to be moved to shift
        // the whole badge.
        count.GameObject.Parent!.At(Anchor.TopRight, 0, -10);
        return count;
    }
}
