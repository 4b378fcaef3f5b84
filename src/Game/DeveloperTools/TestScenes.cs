/*
 * Defines the developers' test scenes and builds their contents in code. Define hands the table of
 * names and build methods to the scene director, and loading a name leads to its method. The build
 * methods start with AddScreen, which sets up the camera, canvas and title, and then add the
 * components under test with controls bound to them. State that must outlast a reload is kept by
 * TestMap, not here.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.DeveloperTools;

/// <summary>
/// Plain scenes in which developers try things out. No menu leads to them: the command "ots" of the settings in debug mode
/// does, with their name.
/// </summary>
public static class TestScenes
{
    private const int Tempo = 120;
    private const float ButtonWidth = 280;

    /// <summary>
    /// The names are what "ots" takes, as in "ots TestPoses". "TestMap" is also loaded from within
    /// AddSongs, so renaming it means changing both places.
    /// </summary>
    private static readonly SceneDefinition[] All =
    [
        new("TestMap", BuildSongs),
        new("TestCharacters", BuildChecks),
        new("TestPoses", BuildPoses),
        new("TestGacha", BuildGacha),
        new("TestChat", BuildChat),
        new("TestSounds", BuildSounds),
        new("TestGallery", BuildGallery),
        new("ChartEditor", BuildEditor),
    ];

    public static void Define(SceneDirector scenes) => Array.ForEach(All, scenes.Define);

    /// <summary>Everybody who can stand on a stage.</summary>
    internal static IEnumerable<GameObject> FindCharacters(World world) =>
        from folder in Directory.EnumerateDirectories(
            Path.Combine(world.ContentFolder, "characters")
        )
        let name = Path.GetFileName(folder)
        orderby name
        let character = world.Resources.Load<Template>(Dancer.PathOf(name))
        where character != null
        select character.Object;

    private static void BuildSongs(Scene scene)
    {
        var screen = AddScreen("Test map");
        var level = LevelController.FindOrMake();
        // An earlier TestMap is kept across scenes, so it is taken up again with the stage chosen
        // on it. Making another on every visit would lose that choice.
        var test = TestMap.Instance ?? new GameObject("test map").Add<TestMap>();
        // Where this is the first scene, the songs are there once it stands.
        scene.World.Post(() =>
            GameObject.Build("songs", screen, songs => AddSongs(songs, level, test))
        );
    }

    /// <summary>A stage that no song has takes the place of that of any song.</summary>
    private static void AddSongs(GameObject songs, LevelController level, TestMap test)
    {
        songs.Add<Rectangle>().Fill();
        var list = songs.AddScrollingGrid(110, 2, Space.Button);
        foreach (var stage in FindLooseStages(level))
        {
            var choice = list.AddButton(
                stage.GameObject.Name,
                new(ButtonWidth, Space.Button),
                Skin.Violet
            );
            choice.IsSelected = test.mapData == stage;
            choice.Clicked.Bind(() =>
            {
                // A second click on the chosen stage takes the choice back. The scene is then
                // loaded again so that all buttons are rebuilt and their selection marks agree
                // with the choice, which lives on in TestMap.
                test.mapData = test.mapData == stage ? null : stage;
                list.World.Scenes.Load("TestMap");
            });
        }
        foreach (var song in level.Songs.Listed)
            list.AddButton(song.songName, new(ButtonWidth, Space.Button), Skin.Paper)
                .Clicked.Bind(() => test.Test(song));
    }

    /// <summary>
    /// A stage is loose when no song's id equals its file's name up to the first dot:
    /// "harbour.object.json" is compared as "harbour" and loaded as "maps/harbour". The comparison
    /// comes before the loading, so stages that belong to songs are not loaded for this list. Files
    /// without a MapData are dropped. The main catalogue must be there already, which is why
    /// BuildSongs posts the work for later.
    /// </summary>
    private static IEnumerable<MapData> FindLooseStages(LevelController level) =>
        from file in Directory.EnumerateFiles(
            Path.Combine(level.World.ContentFolder, "maps"),
            "*.object.json"
        )
        let name = Path.GetFileName(file).Split('.')[0]
        where level.Catalogue.Main!.listSong.TrueForAll(song => song.id != name)
        let stage = level.World.Resources.Load<Template>("maps/" + name)?.Object.Get<MapData>()
        where stage != null
        select stage;

    private static void BuildChecks(Scene scene)
    {
        AddScreen("Characters: see the log");
        // The list is spread into a collection here, so every character template is loaded while
        // the scene is being built.
        new GameObject("checks").Add(
            new CharacterDataUnitTest { listCharacters = [.. FindCharacters(scene.World)] }
        );
    }

    private static void BuildPoses(Scene scene)
    {
        AddScreen("Arrows, 0, 1, 2, space; C films");
        // A copy is placed, so moving it leaves the loaded template alone. It needs a Character
        // within it, as TestCharacterController searches the world for one on its first frame.
        var singer = scene.World.Resources.Load<Template>("characters/wick/wick")!.Copy();
        singer.Transform.LocalPosition = new(0, -1);
        var test = new GameObject("poses");
        // Must sit on the same object as the controller, which looks for the tick beside itself
        // and adds the character to it.
        test.Add(new BPMTick { bpm = Tempo });
        // Only the animation's name is replaced; the key stays the space bar, which now plays
        // "cheer".
        test.Add(new TestCharacterController { specialAnims = ["cheer"] });
        test.Add(new AnimationCapture { autoCaptureWhenStart = false });
    }

    private static void BuildGacha(Scene scene)
    {
        var screen = AddScreen("Gacha");
        var popup = ShopController.Instance.gachaAnimationPopup;
        // The tester wants more rewards than a lantern has.
        var lantern = scene.World.Resources.Load<GachaMaster>("gacha/moon-lantern")!.listRewards;
        // A new master is made instead of lengthening the loaded one, whose own list stays as it
        // was. The rewards are repeated four times in the same order, so 5 of them would give 20.
        popup.gachaMaster = new()
        {
            listRewards = [.. lantern, .. lantern, .. lantern, .. lantern],
        };
        var button = screen.AddButton("Draw", new(300, Space.Button), Skin.Amber);
        screen.Add(
            new GachaAnimationTester
            {
                gachaAnimationPopup = popup,
                testButton = button.At(Anchor.Middle),
            }
        );
    }

    private static void BuildChat(Scene scene)
    {
        var screen = AddScreen("T writes, C clears");
        var chat = new GameObject("chat").Add<ChatOverlay>();
        screen.Add(new ChatOverlayExample { chatSystem = chat });
        // One button for each side, placed by the side's number: 0 sits at 130, 1 at 220 and 2 at
        // 310. The numbers need to stay small and distinct, or buttons would overlap or leave the
        // screen.
        foreach (var side in Enum.GetValues<ChatHorizontalAlignment>())
            screen
                .AddButton(side.ToString(), new(ButtonWidth, Space.Button), Skin.Violet)
                .At(Anchor.Top, 0, 130 + 90 * (int)side)
                .Clicked.Bind(() => chat.SetHorizontalAlignment(side, margin: 20));
    }

    private static void BuildSounds(Scene scene)
    {
        var screen = AddScreen("Sounds");
        var setting = new Stage.Setting { settingName = "Sound" };
        var sound = screen.AddButton("Music", new(300, Space.Button), Skin.Violet);
        // The setting becomes a component of the button's own object before its method is bound to
        // the click.
        sound.At(Anchor.Middle, 0, 60).GameObject.Add(setting);
        sound.Clicked.Bind(setting.ChangeSetting);
        // The sound manager is looked up at each click, not while the scene is built.
        screen
            .AddButton("Effects", new(300, Space.Button), Skin.Amber)
            .At(Anchor.Middle, 0, -60)
            .Clicked.Bind(static () => SoundManager.Instance.BitSound());
    }

    private static void BuildGallery(Scene scene)
    {
        var screen = AddScreen("Gallery");
        // Made before the viewer, which is given this picture as its imgBase; the two buttons
        // below only call the viewer.
        var picture = screen.AddPicture(new(400)).At(Anchor.Middle);
        var viewer = screen.Add(new GalleryViewer { imgBase = picture });
        screen
            .AddButton("Pictures", new(ButtonWidth, Space.Button), Skin.Amber)
            .At(Anchor.BottomLeft, Space.Edge, 60)
            .Clicked.Bind(viewer.PickImages);
        screen
            .AddButton("Next", new(ButtonWidth, Space.Button), Skin.Paper)
            .At(Anchor.BottomRight, Space.Edge, 60)
            .Clicked.Bind(viewer.Next);
    }

    /// <summary>The controls that act so far; the editor itself is still to be written.</summary>
    private static void BuildEditor(Scene scene)
    {
        var screen = AddScreen("Chart editor");
        // One entry for each row, in the table's order and with none left out, because Explain
        // uses the entry's number as the row's index. Filtering or sorting here would show the
        // wrong meanings.
        var events = screen.AddDropDown(
            Space.Width,
            ChartEditorState.defaultEvents.Select(one => one[0] == "" ? "-" : one[0])
        );
        var meaning = screen
            .AddParagraph("", TextStyle.Caption, Space.Width)
            .At(Anchor.Top, 0, 200);
        events.At(Anchor.Top, 0, 130).Changed.Bind(Explain);
        // The paragraph starts blank and is otherwise filled only by a change, so the first entry
        // is explained by hand.
        Explain(0);
        // The controls are set in the initializer, so they are in place when the component's first
        // frame calls Create, which binds them.
        screen.Add(
            new ChartEditorState
            {
                eventDropDown = events,
                eventDescriptionText = meaning,
                playbackSlider = screen.AddSlider(Space.Width).At(Anchor.Middle),
                mouseSnapToggle = screen.AddSwitch().At(Anchor.Middle, 0, -80),
            }
        );

        void Explain(int number) => meaning.Text = ChartEditorState.defaultEvents[number][1];
    }

    /// <summary>
    /// Returns the safe area of the canvas as the parent for a scene's controls. Scenes that are
    /// driven by keys or the log alone drop the result and keep just the title.
    /// </summary>
    private static GameObject AddScreen(string title)
    {
        Screens.AddCamera().size = 3;
        var screen = Screens.AddCanvas(title).SafeArea();
        screen.AddLabel(title, TextStyle.Title, Space.Width, 0.5f).At(Anchor.Top, 0, 40);
        return screen;
    }
}
