/*
 * Puts together the two scenes of the hop runner, the plain one and the challenge, which share
 * Build and Read and differ in their controller and in what the challenge adds afterwards. Read
 * loads the sounds and the song. Build leaves the common parts to GameScene and, in its callback,
 * sets up the cameras, the stage, the canal and the display. AddRun creates the ball, the
 * generator, the pools, the road and the manager and links them, because they use one another
 * during a run.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.TilesHop;

/// <summary>A canal through the town at night, with platforms to hop on, and the stage behind the gate at its end.</summary>
public static class HopScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_GAME_TILES_HOP,
        _ => Build(new TilesHopGameController()),
        Orientation: null,
        Read
    );

    public static readonly SceneDefinition Challenge = new(
        SceneController.SCENE_GAME_CHALLENGE_TILES_HOP,
        _ =>
        {
            var game = new TilesHopChallengeGameController();
            Build(game);
            GameScene.BecomeChallenge(game);
            ChallengeGameLiveUpdate.Add(HopHud.AddCorner(game));
        },
        Orientation: null,
        Read
    );

    private const string Water = "Water";
    private const string Platforms = "Platforms";

    /// <summary>Higher than a ball can hop, and longer than any song.</summary>
    private static readonly Vector3 Canal = new(1000, 1, 100_000);
    /// <summary>
    /// Lanes lie 2 apart, so drums of 1.8 on neighbouring lanes leave 0.2 between them.
    /// </summary>
    private static readonly Vector3 Drum = new(1.8f, 0.6f, 1.8f);

    private static IEnumerable<float> Read(World world)
    {
        // There is no yield here, so the preload is asked for as soon as Read is called, before
        // SongReading.Run.
        world.Resources.Preload<AudioClip>("Audio/hop/drum", "Audio/hop/star", "Audio/hop/water");
        return SongReading.Run(world);
    }

    private static void Build(TilesHopGameController game) =>
        GameScene.Build(
            game,
            root =>
            {
                game.mainCamera.order = 2;
                game.mainCamera.background = default;
                // Moves the film layer from the main camera to the map camera: the first mask
                // loses that bit, the second gains it, and the other bits stay as they were.
                game.mainCamera.layerMask &= ~Layers.Mask(TilesHopGameController.FilmLayer);
                game.mapCamera!.layerMask |= Layers.Mask(TilesHopGameController.FilmLayer);
                game.PlaceStage(root);
                // The song is counted in as if notes had to fall.
                game.TapAreas.Falling.Stand(GameScene.AddPoint(root, "line", default));
                game.manager = AddRun(root, game);
                // The display is kept in the manager, so AddRun has to return that first.
                game.manager.hud = HopHud.Add(game);
            },
            new TilesHopMusicController()
        );

    private static TilesHopGameManager AddRun(GameObject root, TilesHopGameController game)
    {
        var canal = new GameObject("canal", root);
        game.room = canal.Add<Room>();
        var water = new GameObject("water", canal) { Layer = Layers.Named(Water) };
        // The block is 1 high and sunk by half of that, which puts the surface of the water at
        // height 0.
        water.Add(new Solid { size = Canal, offset = new(0, -0.5f, 0) });
        var level = new LevelGenerator { gameController = game };
        var player = AddBall(canal, level, game);
        // Generator and ball need each other, so the generator is made first, handed to the ball,
        // and given the ball here.
        level.player = player;
        // Eight cover the 7 platforms that LevelGenerator keeps by default, since it returns the
        // first one to its pool before it lays the next.
        level.platformPool = AddPool(canal, 8, "platform", AddPlatform);
        level.movingPlatformPool = AddPool(canal, 4, "boat", AddBoat);
        canal.Add(level);
        var road = new GameObject("road", canal).Add(new HopRoad { sortingOrder = -1000 });
        return road.manager = canal.Add(
            new TilesHopGameManager
            {
                gameController = game,
                player = player,
                levelGenerator = level,
                roundRingPool = AddPool(canal, 12, "ring", ring => ring.Add<RoundRingEffect>()),
                road = road,
            }
        );
    }

    private static Player AddBall(
        GameObject canal,
        LevelGenerator level,
        TilesHopGameController game
    )
    {
        var root = new GameObject("player", canal);
        root.Add<Depth>();
        var ball = new GameObject("ball", root) { Tag = Player.Tag };
        ball.Add<Depth>();
        ball.Add<Solid>();
        ball.Add<RigidBody>();
        return root.Add(
            new Player
            {
                gameController = game,
                levelGenerator = level,
                jumpingPart = ball,
                groundLayer = Layers.Mask(Water),
                platformLayer = Layers.Mask(Platforms),
            }
        );
    }

    private static Pool AddPool(
        GameObject canal,
        int count,
        string name,
        Action<GameObject> furnish
    )
    {
        var item = canal.World.Scenes.MakeTemplate(
            name,
            root =>
            {
                root.Add<Depth>();
                furnish(root);
            }
        );
        return new GameObject(name + "s", canal).Add(
            new Pool { startAmount = count, itemPrefab = item }
        );
    }

    private static void AddPlatform(GameObject platform)
    {
        // AddBall gives Player the mask of this same layer as platformLayer, so the two have to
        // change together.
        platform.Layer = Layers.Named(Platforms);
        platform.Add(new Solid { size = Drum });
        platform.Add<Platform>();
    }

    /// <summary>It goes from bank to bank and back.</summary>
    private static void AddBoat(GameObject platform)
    {
        AddPlatform(platform);
        platform.Tag = Platform.Moving;
        // MovingLoop sets X on its frames, so a boat leaves the lane that LevelGenerator gave it
        // and swings between -2.4 and 2.4, there and back in 2 * pi / 1.4, about 4.5 seconds.
        platform.Add(new MovingLoop { range = 2.4f, speed = 1.4f });
    }
}
