/*
 * Builds the scene of shared songs from one controller, seven lists and the widgets around them.
 * Prepare preloads the sounds and pictures; Build then creates the controller, lets the helpers
 * bind their widgets to it and fill its fields, and adds it to the scene last. All lists share one
 * column, one busy ring and one note for silence, so only one list can be shown at a time.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Selection;

/// <summary>The scene in which players find songs of other players.</summary>
public static class CloudSongScene
{
    private const string Theme = "Audio/menuTheme";
    private const float SearchTop = 108;
    private const float TabsTop = 184;
    /// <summary>
    /// Used for the column of songs and for the page about them, so that both begin below the tabs.
    /// </summary>
    private const float ListTop = 264;

    /// <summary>
    /// Prepare also fetches the dancers of the notice and of the about page. What either of them
    /// shows must be named here too if it is to be loaded ahead.
    /// </summary>
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_CLOUD_SONG,
        Build,
        Prepare: world =>
        {
            world.Resources.Preload<AudioClip>(Theme);
            world.Resources.Preload<SpriteSheet>("characters/icons");
            world.Resources.Preload<Sprite>(WeekPlaces.Pictures);
            Dancer.Preload(world, SilentCloud.Teller);
            Dancer.Preload(world, AboutCloudSongs.Singers);
            return world.Resources.FinishPreloading();
        }
    );

    private static void Build(Scene scene)
    {
        Screens.AddCamera();
        // Without the clip, the scene is built all the same and stays without this music.
        if (scene.World.Resources.Load<AudioClip>(Theme) is { } theme)
            new GameObject("Music").Add(new PlaySoundOnEnable { listAudioClip = [theme] });
        var canvas = Screens.AddCanvas("CloudSongs");
        canvas.AddNight();
        var screen = canvas.SafeArea();
        // Created before the widgets, since they bind to its methods, but added to an object only
        // at the end, once its fields are filled.
        var controller = new CloudSongController();
        AddLists(screen, controller);
        AddSearch(screen, controller);
        screen.AddHeading("Cloud songs").Clicked.Bind(controller.OnBackButtonClicked);
        screen.AddMainNavigation(controller, Destination.CloudSongs);
        controller.networkErrorController = SilentCloud.Add(controller);
        new GameObject("CloudSongController").Add(controller);
    }

    private static void AddSearch(GameObject screen, CloudSongController controller)
    {
        var search = screen.AddServerSearch(
            "Name of a song",
            SearchTop,
            controller.OnSearchSongButtonClicked
        );
        search.Changed.Bind(controller.OnSearchTyped);
        controller.txtSearchSong = search;
        // Stands in the same order as controller.headers in AddLists, entry for entry. Change both
        // together.
        string[] names = ["All", "New", "Loved", "Hot", "Rising", "Events", "About"];
        controller.tabs = screen.AddTabs(Space.Width, names);
        controller.tabs.Across(Anchor.Top, Space.Edge, Space.Edge, TabsTop);
        controller.tabs.Changed.Bind(controller.OnTabChosen);
    }

    private static void AddLists(GameObject screen, CloudSongController controller)
    {
        // The same sum as Foot in AboutCloudSongs, so songs and about page end at the same height
        // above the navigation.
        const float foot = Navigation.Height + 40;
        var songs = screen.AddScrollingColumn(ListTop, foot);
        Company.Add(songs.Parent!.Get<ScrollArea>()!, "nell", foot);
        // Needed first, as the page binds its button to it; the finished page is then handed back
        // to it.
        var about = new AboutCloudSongsController();
        about.gAbout = AboutCloudSongs.Add(screen, about, ListTop);
        controller.headers =
        [
            new AllCloudSongsController(),
            new NewestCloudSongsController(),
            new FavoriteCloudSongsController(),
            new HottestCloudSongsController(),
            new TrendingCloudSongsController(),
            new EventCloudSongsController(),
            about,
        ];
        controller.loadingCircle = BusyRing.Add(screen, 90);
        controller.loadingCircle.At(Anchor.Middle, 0, -60);
        var nothing = screen.AddEmptyNote(Emoji.Confused, "Nobody here sings that");
        var unloved = screen.AddEmptyNote(Emoji.Love, "Songs that you love wait here");
        var silence = screen.AddEmptyNote(Emoji.Crying, "No connection");
        silence
            .AddButton("Try again", Popups.Answer, Skin.Violet)
            .At(Anchor.Middle, 0, -160)
            .Clicked.Bind(controller.OnTryAgainButtonClicked);
        var lists = new GameObject("lists");
        // Each list gets its shared parts before it joins the scene.
        foreach (var header in controller.headers)
        {
            // One container for all: when a list begins, its EmptyList also clears the rows that
            // another list left.
            header.gSongsContainer = songs;
            header.loadingCircle = controller.loadingCircle;
            // Favourites have a note of their own, as an empty list there means that the player
            // has loved nothing yet.
            header.noSong = header is FavoriteCloudSongsController ? unloved : nothing;
            header.noAnswer = silence;
            lists.Add(header);
        }
    }
}
