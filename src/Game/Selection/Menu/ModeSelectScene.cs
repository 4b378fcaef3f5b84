/*
 * Defines the scene of the main menu and the order in which its files are read. Prepare asks for
 * what the menu shows at once and returns the steps of waiting for it. Build then sets up the
 * camera, the music, the controller with its menu and the objects beside them, and ends with
 * ReadAhead, which asks for the files of further screens without waiting. The beat from AddMusic
 * is shared by the controller, the menu's dancers and the town.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Events;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Selection;

/// <summary>All screens between the first one and a song.</summary>
public static class ModeSelectScene
{
    private const string Theme = "Audio/menuTheme";
    /// <summary>
    /// Belongs to the theme above: the beat is not taken from the clip, so another tune needs its
    /// own number here or the dancers lose the time.
    /// </summary>
    private const int ThemeTempo = 92;

    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_MODE_SELECT,
        Build,
        Prepare: Prepare
    );

    /// <summary>Heard on any of its screens.</summary>
    private static readonly string[] Sounds =
    [
        "Audio/clickText",
        "Audio/confirmMenu",
        "Audio/reward",
        "Audio/achievement",
        "Audio/blip",
        "Audio/blop",
        .. ButtonSound.Clips,
        .. SpeakerVoices.All,
    ];

    /// <summary>
    /// Prepare waits for these, so each further one can make the loading screen last longer. What
    /// is first seen on a later screen belongs in ReadAhead.
    /// </summary>
    private static readonly string[] Pictures =
    [
        "pictures/menu/story",
        "pictures/menu/songs",
        "pictures/backdrops/evening",
        "pictures/backdrops/night",
        "pictures/backdrops/lightbox",
        "pictures/notes#note-0",
        "pictures/badges#difficulty-0",
        "pictures/covers#tutorial",
        "characters/standing#wick",
    ];

    /// <summary>Of the lantern, the settings and the looks.</summary>
    private static readonly string[] Sheets =
    [
        "pictures/luck",
        "pictures/touch",
        "pictures/contraptions",
        "pictures/lanes",
        "pictures/words",
        "pictures/loading/town",
    ];

    /// <summary>Reads the largest files while the loading screen still moves.</summary>
    private static IEnumerable<float> Prepare(World world)
    {
        // There is no yield in this method, so all requests go out as soon as it is called; only
        // the sequence it returns is worked off step by step.
        world.Resources.Preload<AudioClip>(Theme, "Audio/clickText", "Audio/confirmMenu");
        world.Resources.Preload<AudioClip>(GachaLook.Sounds);
        world.Resources.Preload<Material>(Character.MissMaterial);
        world.Resources.Preload<ListFrameDataMaster>(ListFrameDataMaster.Path);
        world.Resources.Preload<ShopData>(ShopData.Path);
        world.Resources.Preload<GachaMasterCollection>(GachaMasterCollection.Path);
        world.Resources.Preload<LoginBonusCollection>(LoginBonusCollection.Path);
        world.Resources.Preload<Sprite>(Pictures);
        world.Resources.Preload<EventCatalogue>(EventCatalogue.Path);
        world.Resources.Preload<BannerCatalogue>(BannerCatalogue.Path);
        foreach (var who in MenuScreen.Singers.Add(NewsPoster.Singer))
            Dancer.Preload(world, who);
        // Where the story goes on. Its scenery is what most players see next, and some at once.
        if (LevelController.ins is { } level)
        {
            // The story knows the week by number, its places are found by id. A week that the
            // catalogue lacks is passed on as an empty id, and without a LevelController this step
            // is left out.
            int week = level.Story.FindLastOpen(GameMode.StoryMode);
            WeekPlaces.Preload(
                world,
                level.Catalogue.Weeks.Find(info => info.week == week)?.weekId ?? ""
            );
        }
        // Concat starts the second part only when the first has run out, so the event catalogue
        // asked for above has been read by the time LookAtEvents uses it.
        return world.Resources.FinishPreloading().Concat(LookAtEvents());
    }

    /// <summary>The first time takes a few milliseconds more than all others, which the menu's first frame needs itself.</summary>
    private static IEnumerable<float> LookAtEvents()
    {
        // Only the reading counts, not the value. The yield below makes this an iterator: without
        // it the line would run at the call, before the files are there.
        _ = EventCatalogue.Current;
        yield break;
    }

    private static void Build(Scene scene)
    {
        // What stands in the world here has a camera of its own.
        Screens.AddCamera().layerMask = 0;
        // Comes first because both the controller and the menu's dancers are given this beat.
        var beat = AddMusic(scene.World);
        var controller = new GameObject("ModeSelectController").Add<ModeSelectController>();
        controller.beat = beat;
        // MenuScreen writes its texts and buttons into the controller, so the controller is made
        // before its menu.
        controller.menu = MenuScreen.Build(controller, beat);
        SongOptionLook.Build(order: 1);
        // Find goes by the object's name, and MenuLantern names each lantern after its English
        // label. Whoever renames "Gacha" in MenuWays has to rename it here too.
        new GameObject("GachaController").Add(
            new GachaController { gachaButton = controller.menu.SafeArea().Find("Gacha") }
        );
        new GameObject("LoginBonusController").Add<LoginBonusController>();
        NoticeLooks.AddForceUpdate();
        RateLook.Add(controller.menu);
        EventResultLook.Build();
        new GameObject("GameStatic").Add<GameStatic>();
        new GameObject("DownloadManager").Add<DownloadManager>();
        // Comes last and only asks for files; nothing here waits for them, so the menu can appear
        // meanwhile.
        ReadAhead(scene.World.Resources);
    }

    /// <summary>What further screens begin with, while the player still looks at the menu: then none holds up a frame.</summary>
    private static void ReadAhead(Resources resources)
    {
        resources.Preload<Template>(LiveStage.PathOf(SkinKinds.Singers.Place));
        resources.Preload<AudioClip>(Sounds);
        resources.Preload<Sprite>("pictures/backdrops/road");
        resources.Preload<Sprite>(WeekPlaces.Pictures);
        resources.Preload<SpriteSheet>(Sheets);
        resources.Preload<AchievementCollection>(AchievementCollection.Path);
        resources.Preload<ChallengeRoadMap>(ChallengeRoadMap.Path);
        SkinKinds.Preload(resources, SkinKinds.All);
    }

    private static BPMTick AddMusic(World world)
    {
        var music = new GameObject("Music");
        // If the theme can't be loaded the menu stays silent, but the beat below is made all the
        // same, as dancers and town depend on it.
        if (world.Resources.Load<AudioClip>(Theme) is { } theme)
            music.Add(new PlaySoundOnEnable { listAudioClip = [theme] });
        var beat = music.Add(new BPMTick { bpm = ThemeTempo });
        NightTown.Follow(beat);
        return beat;
    }
}
