/*
 * Gives stage tests a world in which characters can be cast and a song can run without real art.
 * The constructor writes two small animation files into the world's data folder and adds that
 * folder to the resources, from where Cast loads them by name. StartSong puts a GameController
 * into the scene and makes it known through GameStatic.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

/// <summary>A game with a few characters whose poses are nothing but names and lengths.</summary>
public abstract class StageTest : GameTest
{
    /// <summary>
    /// "idle" and "sing" lead on to "idle_stop" when they end, while "miss" and "hold" name no next
    /// state. A test that fires another trigger or plays another clip needs it added here.
    /// </summary>
    private const string Poses = """
        {
          "start": "idle_stop",
          "numbers": { "IdleSpeed": 1, "SingLongSpeed0": 1 },
          "triggers": {
            "Idle": "idle", "Sing0": "sing", "Sing1": "sing", "Sing2": "sing", "Sing3": "sing", "Sing5": "sing",
            "SingLongStart0": "hold", "SingLongStart2": "hold", "SingLongEnd2": "sing", "MissNote0": "miss", "MissNote1": "miss"
          },
          "states": {
            "idle": { "clip": "idle", "next": "idle_stop" }, "sing": { "clip": "sing", "next": "idle_stop" },
            "miss": { "clip": "sing" }, "hold": { "clip": "hold" }
          },
          "clips": {
            "idle": { "length": 1 }, "idle_stop": { "length": 1, "loop": true }, "sing": { "length": 0.5 },
            "hold": { "length": 0.5, "loop": true }, "Hey": { "length": 0.5 }, "long cheer": { "length": 1 }
          }
        }
        """;
    /// <summary>
    /// There are no states here: the triggers name clips directly, and "Idle" leads straight to
    /// "idle_stop".
    /// </summary>
    private const string DancingPoses = """
        {
          "start": "idle_stop",
          "numbers": { "IdleSpeed": 1 },
          "triggers": { "Idle": "idle_stop", "danceLeft": "danceLeft", "danceRight": "danceRight" },
          "clips": {
            "idle_stop": { "length": 1 }, "danceLeft": { "length": 1 }, "danceRight": { "length": 1 }
          }
        }
        """;

    protected StageTest()
    {
        GameStart.RegisterRecords(World.Resources);
        File.WriteAllText(Path.Combine(World.Data.Path, "poses.animation.json"), Poses);
        File.WriteAllText(Path.Combine(World.Data.Path, "dances.animation.json"), DancingPoses);
        World.Resources.Add(World.Data.Path);
    }

    /// <summary>Somebody whose feet stand one unit below their middle.</summary>
    protected Character Cast(string name, Action<Character>? set = null, string poses = "poses")
    {
        // The character joins its object last, after the foot, the animator and the caller's own
        // settings, so it finds them all in place when it is added. As set runs after the
        // defaults, it can replace any of them.
        var character = new Character();
        GameObject.Build(
            name,
            null,
            root =>
            {
                new GameObject("sprite", root).Add<SpriteRenderer>();
                character.footTranform = new GameObject("foot", root).Transform;
                character.footTranform.LocalPosition = new Vector2(0, -1);
                character.animator = root.Add<Animator>();
                character.animator.Animation = World.Resources.Load<AnimationSet>(poses);
                set?.Invoke(character);
                root.Add(character);
            }
        );
        return character;
    }

    /// <summary>Lets a song run.</summary>
    protected GameController StartSong(MapData? stage = null)
    {
        // The music controller is a bare object that belongs to no GameObject. Without a stage,
        // mapData stays null.
        var game = new GameObject("game").Add(
            new GameController { musicController = new MusicController(), mapData = stage }
        );
        new GameObject("shared").Add(new GameStatic { gameController = game });
        return game;
    }
}
