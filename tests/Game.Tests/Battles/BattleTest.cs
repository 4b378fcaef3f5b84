using Lanternfall.Driving;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Battles;

/// <summary>A battle on its own stage, with a server and a rival that do what the test says.</summary>
public abstract class BattleTest : SongTest
{
    private protected Rival Rival { get; } = new();
    private protected Referee Referee { get; }

    protected BattleTest()
    {
        SkipLesson();
        Referee = new Referee(Rival);
        GameConfig.IS_ENABLE_ONLINE_MODE = 1;
        ApplicationMonoServer.Instance!.Server = Referee;
        // The lobby itself would settle at once what the battle leaves to it.
        Driver.World.Scenes.Define(new SceneDefinition(SceneController.SCENE_BATTLE, _ => { }));
    }

    protected static new BattleGameController Game => (BattleGameController)SongTest.Game;
    protected static BattleGameConfiguration Battle => BattleGameConfiguration.Instance;

    /// <summary>Hits whatever it is asked to, at every note.</summary>
    protected static FakeFoe Recorded(float accuracy = 0.9f) =>
        new() { name = "Marigold", touchAccuracy = accuracy };

    protected static FoundMatchInfo Live() => new() { id = "rival", name = "Marigold" };

    /// <summary>Opens the battle; its song may still load.</summary>
    protected void Meet(BaseUser foe, GameDifficulty difficulty = GameDifficulty.normal)
    {
        Driver.Choose(
            new(GameMode.Online, "marrowbeat")
            {
                Difficulty = difficulty,
                IsSwapped = Battle.IsSwapCharacter == 1,
            }
        );
        Battle.Foe = foe;
        Battle.Room = new MatchRoom { gameId = foe is FoundMatchInfo ? "room" : "" };
        Driver.Open(SceneController.SCENE_GAME_BATTLE);
    }

    /// <summary>Waits until the notes set out.</summary>
    protected void Begin(BaseUser foe, GameDifficulty difficulty = GameDifficulty.normal)
    {
        Meet(foe, difficulty);
        Rival.BeReady();
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 10);
    }
}
