using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Town;
using SkiaSharp;

namespace Lanternfall.Game.Home;

/// <summary>The first scene: the whole cast, across all of the window, and words that invite the player in.</summary>
public static class HomeScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_HOME,
        Build,
        Orientation: null,
        Prepare: world =>
        {
            Read(world);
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
        "characters/standing",
    ];

    private static readonly string[] Pictures = ["pictures/logo", "pictures/menu/songs", "icon"];

    /// <summary>Side by side: at the start of the game the window is dark until they are there.</summary>
    private static void Read(World world)
    {
        var resources = world.Resources;
        resources.Preload<Template>(TitlePicture.ShapeFor(world.Screen.PictureOrientation).Path);
        foreach (var sheet in Sheets)
            resources.Preload<SpriteSheet>(sheet);
        foreach (var picture in Pictures)
            resources.Preload<Sprite>(picture);
        resources.Preload<AudioClip>("Audio/clickText");
        resources.Preload<ResourceManager>(ResourceManager.Path);
    }

    private static void Build(Scene scene)
    {
        Read(scene.World);
        AddManagers();
        var camera = Screens.AddCamera();
        var canvas = Screens.AddCanvas("Home");
        canvas.Add<KeepsItsSize>();
        TitlePicture.Add(camera, canvas);
        canvas.Get<BannerArea>()!.LayGround();
        var dusk = canvas.AddPiece("dusk", new(0, 270), new Dusk());
        dusk.Across(Anchor.Bottom, 0, 0).GameObject.SiblingIndex = 0;
        // The menu that follows has it beside it.
        canvas.Add<SeenBeside>();
        var screen = canvas.SafeArea();
        var home = new GameObject("HomeController").Add<HomeController>();
        home.textIntroTemplate = scene.World.Resources.Load<Template>(IntroText.Path);
        HomeBanners.Add(screen, home, AddEntrance(screen, home));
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

    /// <summary>All of the screen leads in.</summary>
    /// <returns>Where it says so.</returns>
    private static Rectangle AddEntrance(GameObject screen, HomeController home)
    {
        var enter = new GameObject("Enter", screen).Add<Button>();
        enter.Rectangle.Fill();
        enter.Clicked.Bind(home.EnterGame);
        enter.GameObject.Add<MainButton>();
        var place = new GameObject("invitation", enter.GameObject).Add<Rectangle>();
        place.SizeOffset = new(560, 56);
        var invitation = place.GameObject.AddText("Press to start", TextStyle.Title, 560, 0.5f);
        invitation.At(Anchor.Middle).GameObject.Add(new Swaying { growth = 0.06f });
        var version = screen.AddLabel("", TextStyle.Caption with { Size = 15 }, 300, 1);
        version
            .At(Anchor.BottomRight, Space.Edge, 8)
            .GameObject.Add(new GameVersionInfo { gameVersionText = version });
        return place;
    }

    /// <summary>The picture is lost in the night at its foot, where words are.</summary>
    private sealed record Dusk : PaperPiece
    {
        protected override void Cut(SKCanvas canvas, SKRect box)
        {
            SKColor[] night =
            [
                Palette.Night0.Opacity(0),
                Palette.Night0.Opacity(0.35f),
                Palette.Night0.Opacity(0.85f),
            ];
            using var dusk = Paints.Vertical(box.Top, box.Bottom, night);
            canvas.DrawRect(box, dusk);
        }
    }
}
