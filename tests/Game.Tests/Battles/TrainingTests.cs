/*
 * Drives the game from the level selection into a training match, and checks that either gameplay
 * scene ends up with a TrainerFoe, the tutorial song and a line in the analytics log.
 */
using Lanternfall.Driving;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Battles;

public sealed class TrainingTests : SongTest
{
    [Theory]
    [InlineData(0, "BattleGame")]
    [InlineData(1, "Game")]
    public void LeadsFromASongToItsTrainer(int usesOriginalGame, string scene)
    {
        Driver.Frame();
        Driver.Choose(new(GameMode.Online, "marrowbeat"));
        Driver.Open(SceneController.SCENE_LEVEL_SELECT);
        Driver.Wait(1);
        GameConfig.Online.USE_ORIGINAL_GAME_PLAY = usesOriginalGame;
        // An earlier battle was about another song.
        var battle = BattleGameConfiguration.Instance;
        // Names marrowbeat, so finding tutorial below shows that these settings did not decide the
        // song. The same instance is read again once the scene is there.
        battle.Settings = MatchSettings.ForSong("marrowbeat", 1, GameDifficulty.hard, 0);

        Driver.Tap("sides");
        Driver.Tap("Play");
        Driver.Scene(scene, 20);

        var trainer = Assert.IsType<TrainerFoe>(battle.Foe);
        Assert.Equal((0, 1), (trainer.character, battle.IsSwapCharacter));
        Assert.Equal("tutorial", PresentPlay.ins!.Song!.id);
        var events = File.ReadAllText(Path.Combine(Driver.World.Data.Path, "analytics.log"));
        Assert.Contains("\"IMatchEvent:FreePlay:tutorial\"", events);
    }
}
