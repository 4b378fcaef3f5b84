/*
 * Builds the screen for a cleared week, plain or for the season, which adds snow and a present and
 * makes the news panel lower. Add lays out the canvas and the road, lets Furnish fill the bill,
 * and sets the feast behind the buttons. Furnish also creates the WeekClearPopup and gives it the
 * parts that it is to fill or show later. Root, bill, purse, news and keepsake all start switched
 * off, so what is built here is not seen until something switches it on.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>The road goes on behind the week that is done.</summary>
internal static class WeekClearLook
{
    private const float Top = 416;
    /// <summary>
    /// The news and the keepsake are placed from Top + Height, so a taller card pushes both down.
    /// </summary>
    private const float Height = 200 + CoinLook.Height;
    private const float Room = Space.Width - 2 * Space.Inset;

    /// <summary>Beside the host of the week that opened.</summary>
    private const float Words = 372;
    private const float NewsHeight = 190;
    private const float PresentHeight = 66;

    /// <summary>
    /// WeekFeast copies this style with a larger size: a new font or shine changes its title too, a
    /// new size does not.
    /// </summary>
    internal static readonly TextStyle Title = new(
        62,
        SKColors.White,
        InterfaceFonts.Title,
        InterfaceFonts.Shine(LetterLight.Cheer)
    );

    /// <param name="isSeason">Snow falls, and a present waits.</param>
    public static GameObject Add(GameResultSceneController scene, bool isSeason = false) =>
        GameObject.Build(
            isSeason ? "WeekClearXmas" : "WeekClear",
            null,
            root =>
            {
                root.BecomeCanvas(order: 5);
                root.AddRoad().holdsPresses = true;
                if (isSeason)
                    Confetti.AddSnow(root);
                var screen = root.SafeArea();
                root.Add<BannerArea>();
                screen.EndsAboveBanner();
                // It waits until the feast is over.
                var bill = new GameObject("bill", screen);
                bill.Add<Rectangle>().Fill();
                // The season's present takes its height from the news: 190 - 66 leaves 124.
                var week = Furnish(bill, isSeason ? NewsHeight - PresentHeight : NewsHeight);
                if (isSeason)
                    AddPresent(bill);
                // Only the bill is switched off. The feast and the buttons are not in it, so they
                // can be seen while it waits.
                bill.SetActive(false);
                (week.bill, week.feast) = (bill, WeekFeast.Add(root));
                // Taking the screen's index puts the feast right behind the screen, so the buttons
                // stay on top of it and can be pressed while it plays.
                week.feast.GameObject.SiblingIndex = screen.SiblingIndex;
                AddWays(screen, week, scene);
                // The popup joins the root last, when its references are set.
                root.Add(week);
                root.SetActive(false);
            }
        );

    /// <summary>
    /// Returns a popup that is on no object yet: the caller has to add it. What is added later lies
    /// above what came before, so the road map comes first.
    /// </summary>
    private static WeekClearPopup Furnish(GameObject screen, float newsHeight)
    {
        var week = new WeekClearPopup { weekProgressionUI = RoadMap.Add(screen) };
        screen.AddText("Week clear!", Title, 420).At(Anchor.TopLeft, Space.Edge, 14);
        var bill = screen.AddCard(new(Space.Width, Height)).At(Anchor.Top, 0, Top);
        bill.AddRosette(Icon.Crown, Skin.Gold, 108).At(Anchor.Top, 0, -58);
        week.txtResult = AddLines(bill);
        // The purse below needs the coin that is handed out here, so the reward has to be made
        // before it.
        week.coinRewardInfo = CoinLook.Add(bill, out var coin);
        week.currencyAnimationController = PurseLook.Add(screen, coin);
        week.currencyAnimationController.GameObject.SettlesIn().SetActive(false);
        week.gUnlockWeek = AddNews(screen, week, newsHeight);
        week.keepsake = new GameObject("keepsake", screen);
        week.keepsake.Add<Rectangle>().SizeOffset = new(Space.Width, newsHeight);
        // The same place and size as the news, so the two would cover each other if both were
        // switched on.
        week.keepsake.At(Anchor.Top, 0, Top + Height + Space.Gap).SettlesIn().SetActive(false);
        bill.SettlesIn();
        return week;
    }

    /// <summary>
    /// The label returned here becomes the popup's txtResult. It starts switched off and is handed
    /// to the WeekBill on the board as its lines.
    /// </summary>
    private static Label AddLines(GameObject bill)
    {
        var lines = new GameObject("lines", bill).Add<Label>();
        lines.GameObject.SetActive(false);
        var board = new GameObject("board", bill);
        board.Add<Rectangle>().SizeOffset = new(Room, 134);
        board.At(Anchor.Top, 0, 58).Add(new WeekBill { lines = lines });
        return lines;
    }

    /// <summary>
    /// Returns the panel switched off, and on the way sets the popup's openedPlace and txtResult2.
    /// </summary>
    private static GameObject AddNews(GameObject screen, WeekClearPopup week, float height)
    {
        var size = new Vector2(Space.Width, height);
        var news = new GameObject("news", screen);
        news.Add<Rectangle>().SizeOffset = size;
        news.At(Anchor.Top, 0, Top + Height + Space.Gap);
        week.openedPlace = news.AddFramed(size);
        // Added beside the framed picture and after it, so it lies over the picture but under the
        // words that follow.
        week.openedPlace.GameObject.Parent!.AddPiece("shade", default, new Shade())
            .Rectangle.Fill();
        news.AddBadge("New one", Skin.Leaf, Icon.Unlock).GameObject.Parent!.At(Anchor.Top, 0, -12);
        week.txtResult2 = news.AddParagraph("", new(21, Palette.Paper), Words, 0);
        // In the sky of the picture, as on posters: what lies on the ground would run through the words.
        week.txtResult2.At(Anchor.TopLeft, 32, 28);
        news.SettlesIn().SetActive(false);
        return news;
    }

    private static void AddPresent(GameObject screen)
    {
        var present = screen.AddButton(
            "Unwrap a singer",
            new(Space.Width, PresentHeight),
            Skin.Berry,
            Icon.Gift
        );
        // Measured from the bottom, this leaves room for the main button and a gap below the
        // present.
        present.At(Anchor.Bottom, 0, 34 + Space.MainButton + Space.Gap);
        present.GameObject.AddRosette(Icon.Ad, Skin.Gold, 44).At(Anchor.TopRight, -6, -12);
        present.Clicked.Bind(present.GameObject.Add<SeasonPresent>().Unwrap);
    }

    private static void AddWays(
        GameObject screen,
        WeekClearPopup week,
        GameResultSceneController scene
    )
    {
        // The scene's step is handed to the popup's PassOr instead of being bound to the button
        // directly.
        screen
            .AddMainButtonWithHome("Continue", null, out var home)
            .Clicked.Bind(() => week.PassOr(scene.OnBtnClearWeekClick));
        home.TakesBackKey().Clicked.Bind(week.OnBtnHomeClick);
    }
}
