/*
 * Defines the scenes for songs and puts together the objects that one of them needs. A scene
 * definition holds a build action, which makes a new controller and passes it through Build: first
 * the cameras, then lanes and note templates, then what the way to play adds around them, then the
 * music, and the controller itself near the end. Challenge scenes go through the same steps and
 * get their extra parts afterwards. The steps hand results on through the controller's public
 * fields, so their order matters: whether the window is wide is settled first, because cameras,
 * lanes and buttons depend on it.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// The scenes in which songs are played. In an upright window the stage is at one end, the lanes below or above it; in a wide
/// one they stand beside it.
/// </summary>
public static class GameScene
{
    internal const float Width = 6.4f;
    /// <summary>
    /// About 11.38 units, so that width to height is 9 to 16. The lane camera sees from -5.69 to
    /// 5.69.
    /// </summary>
    internal const float Height = Width * 16 / 9;

    /// <summary>How much of the window the stage has.</summary>
    internal const float StageShare = 530f / 1920;

    /// <summary>
    /// The controller is made inside the lambda, when the scene is built, so a song played again
    /// begins with a new one and not with the counters of the last.
    /// </summary>
    public static readonly SceneDefinition Falling = Song(
        SceneController.SCENE_GAME,
        static () => Build(new GameController())
    );

    public static readonly SceneDefinition Rising = Song(
        SceneController.SCENE_GAME_NOTE_UP,
        static () => Build(new DTUGameController())
    );

    public static readonly SceneDefinition Cloud = Song(
        SceneController.SCENE_CLOUD_GAME,
        static () => Build(new CloudGameController())
    );

    public static readonly SceneDefinition Challenge = Song(
        SceneController.SCENE_GAME_CHALLENGE,
        static () => BuildChallenge(new ChallengeGameController())
    );

    public static readonly SceneDefinition RisingChallenge = Song(
        SceneController.SCENE_GAME_CHALLENGE_NOTE_UP,
        static () => BuildChallenge(new DTUChallengeGameController())
    );

    /// <summary>
    /// The orientation here only goes into the definition. Build reads the screen's own orientation
    /// to decide on the wide layout.
    /// </summary>
    public static readonly SceneDefinition Wide = Song(
        SceneController.SCENE_GAME_LANDSCAPE,
        static () => Build(new LandscapeGameController()),
        ScreenOrientation.Landscape
    );

    public static readonly SceneDefinition WideRising = Song(
        SceneController.SCENE_GAME_NOTE_UP_LANDSCAPE,
        static () => Build(new DTULandscapeGameController()),
        ScreenOrientation.Landscape
    );

    /// <param name="orientation">None for a song that follows the window.</param>
    private static SceneDefinition Song(
        string name,
        Action build,
        ScreenOrientation? orientation = null
    ) => new(name, _ => build(), orientation, SongReading.Run);

    private static void BuildChallenge(GameController game)
    {
        // Has to come first: it attaches the game to an object, which BecomeChallenge adds to, and
        // the time bar must exist before its parent can be asked for.
        Build(game);
        MakeChallenge(game, game.timeBar!.GameObject.Parent!);
    }

    /// <param name="theatre">Has the stage below it.</param>
    internal static void MakeChallenge(GameController game, GameObject theatre)
    {
        BecomeChallenge(game);
        if (game.IsWide)
            ChallengeGameLiveUpdate
                .Add(theatre)
                .At(Anchor.BottomRight, Space.Edge, WideWindow.StageFoot);
        else
            ChallengeGameLiveUpdate.AddAtFeet(theatre);
    }

    /// <summary>The conditions are still to be shown.</summary>
    internal static void BecomeChallenge(GameController game)
    {
        game.GameObject.Add<ChallengePlay>();
        game.GameObject.Add<ChallengeEventHandler>();
    }

    private static void Build(GameController game) =>
        Build(
            game,
            root =>
            {
                // Runs inside the other Build, after IsWide is set, so PlacesOf gives the same
                // places here as for the lanes.
                RestingLanes.Add(root, PlacesOf(game), game.isNoteDownToUp);
                PlayingHud.Add(game);
                game.skillContainer = AddSkills(game);
                // Needs gameUI, so the HUD has to be added before the skills.
                game.gameUI!.listStartGame.Add(game.skillContainer.GameObject);
                LuckTemplates.Add(root);
            }
        );

    /// <summary>In a wide window they stand on the stage, above all that is at its foot, the sung words too.</summary>
    internal static SkillContainerController AddSkills(GameController game)
    {
        var screen = Screens.AddCanvas("Skills").SafeArea();
        if (!game.IsWide)
            return SkillButtons.Add(screen);
        var skills = SkillButtons.Add(screen.AddOverStage());
        skills.GameObject.At(Anchor.BottomLeft, Space.Edge, WideWindow.AboveWords);
        return skills;
    }

    /// <param name="furnish">Adds what this way to play has around its lanes.</param>
    /// <param name="music">For ways to play whose clock is another one.</param>
    internal static void Build(
        GameController game,
        Action<GameObject> furnish,
        MusicController? music = null
    )
    {
        var root = new GameObject("Game");
        // Set before all else that is built, since later steps choose their layout by it. A way to
        // play without lanes is never wide, whatever the window.
        game.IsWide = game.HasLanes && root.World.Screen.Orientation == ScreenOrientation.Landscape;
        LevelController.FindOrMake();
        game.background = new GameObject("background");
        game.mainCamera = AddLaneCamera();
        game.mapCamera = AddStageCamera(game.isNoteDownToUp);
        if (game.IsWide)
            WideWindow.Divide(game.mainCamera, game.mapCamera);
        AddLanes(game, root);
        // Lanes and cameras are there by now, but musicController is not yet assigned, so furnish
        // must not count on it.
        furnish(root);
        var clock = new GameObject("clock", root);
        music ??= new MusicController();
        // The player is handed over before the music controller joins the scene, so it is there
        // from the moment of joining.
        music.musicPlayer = clock.Add<MusicPlayer>();
        game.musicController = clock.Add(music);
        // They have to be there before the stage is, which speaks to them.
        root.Add<Notes.EventHandler>();
        root.Add<BeatTriggerManager>();
        root.Add<TimeMusicTriggerManager>();
        root.Add<PreGameOverController>();
        // Joins only now, when the fields filled above can be relied on.
        root.Add(game);
        root.Add(new GameStatic { gameController = game });
    }

    private static Camera AddLaneCamera() =>
        new GameObject("MainCamera") { Tag = "MainCamera" }.Add(
            new Camera
            {
                size = Height / 2,
                layerMask = ~Layers.Mask("Map"),
                background = Palette.Night1,
            }
        );

    /// <summary>It lies over the notes that are still on their way past the stage.</summary>
    private static Camera AddStageCamera(bool isBelow)
    {
        var camera = new GameObject("MapCamera");
        // The camera's middle is at 5.69 * (1 - 0.276), about 4.12, and it sees 1.57 up and down:
        // from 2.55 to 5.69, the top of the upright view. For rising notes only the viewport moves
        // to the bottom of the window; the stage keeps its place in the world.
        camera.Transform.LocalPosition = new(0, Height / 2 * (1 - StageShare));
        float bottom = isBelow ? 0 : 1 - StageShare;
        return camera.Add(
            new Camera
            {
                size = Height / 2 * StageShare,
                layerMask = Layers.Mask("Map"),
                viewport = new(0, bottom, 1, StageShare),
                order = 1,
                isScenery = true,
                background = Palette.Night1,
            }
        );
    }

    private static void AddLanes(GameController game, GameObject root)
    {
        var world = root.World;
        // Mirrors all heights below. Falling notes set out at 6.5, just beyond the edge at 5.69,
        // and the bottom point is at -6.69; for rising notes the signs are swapped.
        int up = game.isNoteDownToUp ? -1 : 1;
        game.boxsContainer = new GameObject("notes", root);
        // The order is the lane number: SpawnBox picks an entry by note id modulo 4, so note 6
        // takes entry 2, and fewer than four places would break it.
        game.defaulBoxPos =
        [
            .. PlacesOf(game)
                .Select((x, lane) => AddPoint(root, "lane " + lane, new(x, 6.5f * up))),
        ];
        game.topTransform = AddPoint(root, "top", new(0, Height / 2 * up));
        game.bottom1Transform = AddPoint(root, "bottom", new(0, -(Height / 2 + 1) * up));
        game.boxSquareTemplate = NoteTemplates.MakeSingle(world);
        game.boxSquareLongTemplate = NoteTemplates.MakeLong(world);
        game.gDefaultTapArea = TargetRow.Make(world, LaneTemplate.Places);
        game.touchEffectTemplate = BurstTemplate.Make(world);
        game.defaultTextScoreBonusEffect = JudgementTemplate.Make(world, game.isNoteDownToUp);
        game.playerCombo200EffectTemplate = LongComboTemplate.Make(world);
        game.playerCombo200EffectMaterial = PlayPictures.Glowing;
    }

    /// <summary>
    /// Right only once IsWide is set; before that it gives the upright places.
    /// </summary>
    private static IReadOnlyList<float> PlacesOf(GameController game) =>
        game.IsWide ? WideWindow.LanePlaces : LaneTemplate.Places;

    internal static Transform AddPoint(GameObject root, string name, Vector2 position)
    {
        var point = new GameObject(name, root).Transform;
        point.LocalPosition = position;
        return point;
    }
}
