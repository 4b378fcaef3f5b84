using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Home;

/// <summary>The first scene. Behind the loading overlay stands the same town, awake.</summary>
public static class HomeScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_HOME,
        Build,
        Prepare: world =>
        {
            Read(world.Resources);
            return world.Resources.FinishPreloading();
        }
    );

    /// <summary>With those of the loading screen, which lies over it at first.</summary>
    private static readonly string[] Sheets =
    [
        "pictures/loading/town",
        "pictures/loading/wick",
        "pictures/loading/bobbin",
        "pictures/loading/posy",
        "characters/icons",
    ];

    private static readonly string[] Pictures =
    [
        "pictures/logo",
        "pictures/backdrops/lightbox",
        "pictures/menu/songs",
        "icon",
    ];

    /// <summary>Side by side: at the start of the game the window is dark until they are there.</summary>
    private static void Read(Resources resources)
    {
        foreach (var sheet in Sheets)
            resources.Preload<SpriteSheet>(sheet);
        foreach (var picture in Pictures)
            resources.Preload<Sprite>(picture);
        resources.Preload<AudioClip>("Audio/clickText");
        resources.Preload<ResourceManager>(ResourceManager.Path);
    }

    private static void Build(Scene scene)
    {
        Read(scene.World.Resources);
        AddManagers();
        Screens.AddCamera();
        var canvas = Screens.AddCanvas("Home");
        canvas.AddLightBox();
        var screen = canvas.SafeArea();
        SkyLanterns.Add(screen);
        LampChain.Add(screen);
        AddHero(screen);
        var town = TownByNight.Add(screen);
        AddTitle(screen);
        var home = new GameObject("HomeController").Add<HomeController>();
        home.textIntroTemplate = scene.World.Resources.Load<Template>(IntroText.Path);
        AddEntrance(screen, home);
        HomeBanners.Add(screen, home, town);
        ExitGamePopup.Add(screen);
        IntroFilm.Add(canvas);
        NoticeLooks.AddContact();
    }

    /// <summary>What the first scene brings for the whole game. On later visits the first ones stay.</summary>
    private static void AddManagers()
    {
        new GameObject("RemoteConfig").Add<RemoteConfig>();
        new GameObject("LevelController").Add<LevelController>();
        new GameObject("SongDataLoaderController").Add<SongDataLoaderController>();
        new GameObject("ApplicationMonoServer").Add<ApplicationMonoServer>();
        new GameObject("AdsManager").Add<AdsManager>();
        new GameObject("ContextScreenManager").Add<ContextScreenManager>();
        new GameObject("SavingNotice").Add<SavingNotice>();
        new GameObject("DeviceNotice").Add<DeviceNotice>();
    }

    private static void AddHero(GameObject screen)
    {
        var wick = screen.AddPicture(new(343, 419), "pictures/loading/wick#alight");
        wick.At(Anchor.Middle, 0, 70);
        wick.GameObject.Add(
            new Swaying
            {
                height = 7,
                degrees = 3,
                growth = 0.02f,
            }
        );
    }

    private static void AddTitle(GameObject screen)
    {
        var logo = screen.AddPicture(new(592, 178), "pictures/logo").At(Anchor.Top, 0, 92);
        logo.GameObject.Name = "Lanternfall";
        logo.GameObject.Add(new Swaying { height = 4 });
        var version = screen.AddLabel("", TextStyle.Caption, 300, 0.5f);
        version
            .At(Anchor.Bottom, 0, 8)
            .GameObject.Add(new GameVersionInfo { gameVersionText = version });
    }

    /// <summary>All of the screen leads in.</summary>
    private static void AddEntrance(GameObject screen, HomeController home)
    {
        var enter = new GameObject("Enter", screen).Add<Button>();
        enter.Rectangle.Fill();
        enter.Clicked.Bind(home.EnterGame);
        enter.GameObject.Add<MainButton>();
        var invitation = enter.GameObject.AddText("Press to start", TextStyle.Title, 560, 0.5f);
        invitation.At(Anchor.Bottom, 0, 255).GameObject.Add(new Swaying { growth = 0.06f });
    }
}
