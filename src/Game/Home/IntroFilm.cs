using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Home;

/// <summary>The film that tells new players where they are. A touch anywhere leads on.</summary>
internal static class IntroFilm
{
    /// <summary>Over all that the first scene shows, and under the loading overlay.</summary>
    private const int Order = 10;

    private static readonly GameIntroData[] Films = [new() { url = "films/first-light" }];

    /// <param name="home">What is hidden meanwhile.</param>
    public static void Add(GameObject home)
    {
        var canvas = Screens.AddCanvas("Film", Order);
        canvas.Add<KeepsItsSize>();
        // Out of every camera's sight: its pictures are shown by the screen.
        var player = new GameObject("player", canvas).Add<VideoPlayer>();
        player.Transform.LocalPosition = new(0, 1e6f);
        var screen = new FilmScreen { Film = player, sortingOrder = Order };
        new GameObject("screen", canvas) { SiblingIndex = 0 }.Add(screen);
        var intro = new GameObject("GameIntro").Add(
            new GameIntroController
            {
                listGameIntroData = [.. Films],
                videoPlayer = player,
                screen = screen,
                gameIntroContainer = canvas,
                objectsDisableWhenPlay = [home],
            }
        );
        AddSkip(canvas.SafeArea(), intro);
        canvas.SetActive(false);
    }

    private static void AddSkip(GameObject area, GameIntroController intro)
    {
        var anywhere = new GameObject("Anywhere", area).Add<Button>();
        anywhere.Rectangle.Fill();
        anywhere.GameObject.Add<MainButton>();
        anywhere.Clicked.Bind(intro.SkipGameIntro);
        var skip = area.AddButton("Skip", new(0, 50), Skin.Paper, Icon.Skip).FitsWords();
        skip.At(Anchor.BottomRight, Space.Edge, Space.Edge);
        skip.TakesBackKey().Clicked.Bind(intro.SkipGameIntro);
    }
}
