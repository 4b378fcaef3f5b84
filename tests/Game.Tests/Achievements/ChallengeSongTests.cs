/*
 * Plays one challenge twice in each of three modes, through the driver and the real scenes. The
 * first song is played automatically and must win, pay a bonus and mark the challenge as passed.
 * The second is left to fail, and must reach the same result scene without a bonus.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Achievements;

public sealed class ChallengeSongTests : SongTest
{
    [Theory]
    [InlineData(GameMode.FreePlay)]
    [InlineData(GameMode.FreePlayNoteUp)]
    [InlineData(GameMode.FreePlayShottingGame)]
    public void AChallengeIsPassedByWhoKeepsItsConditionsAndEndsForWhoBreaksThem(GameMode mode)
    {
        SkipLesson();
        var challenge = Driver
            .World.Resources.Load<ChallengeRoadMap>(ChallengeRoadMap.Path)!
            .StartChallenge!;
        challenge.SetPlaying(challenge.challengeAchievements[0]);

        Driver.Set("InUseCharacter", "bobbin");
        Driver.Auto(true);
        var start = new SongStart(GameMode.Challenge, "marrowbeat")
        {
            Difficulty = GameDifficulty.easy,
            Challenge = mode,
        };
        Driver.Play(start);
        Driver.Scene(SceneController.SCENE_CHALLENGE_GAME_RESULT, 150);
        Assert.Equal(SongResult.WIN, DataTransaction.Instance.gameResult);
        Assert.NotEqual(0, DataTransaction.Instance.coinBonus);
        Assert.True(challenge.IsGotOver);
        Assert.Contains(Driver.World.FindAll<Dancer>(), one => one.GameObject.Name == "bobbin");
        // Gives the shown number of coins time to reach the stored one.
        Driver.Wait(3);
        Assert.Equal(
            LocalProgressStore.GetPlayerCoin(),
            PlayerInfoController.Instance.GetShown(CurrencyType.Coin)
        );
        Assert.All(
            Driver.World.FindAll<ButtonFace>(),
            face => Assert.NotNull(face.Get<Painting>()!.Artwork)
        );

        // From here nobody hits the notes, so the conditions are bound to break.
        Driver.Auto(false);
        Driver.Play("marrowbeat", GameDifficulty.easy, GameMode.Challenge);
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 10);
        // Set only once the song runs. It keeps the player from losing the ordinary way, so the
        // result waited for can come only from the broken conditions.
        GameController.notDie = true;
        Driver.WaitFor(
            () => DataTransaction.Instance.gameResult == SongResult.CHALLENGE_BROKEN,
            "the conditions to break",
            60
        );
        // The player gives up in the same moment.
        Game.GoToHome();
        // Leaving at the same time must neither replace the result scene nor leave the loading
        // icon on the screen.
        Driver.Scene(SceneController.SCENE_CHALLENGE_GAME_RESULT, 10);
        Driver.Wait(2);
        Assert.False(SceneLoadingIcon.Instance.content!.IsActive);
        Assert.Equal(0, DataTransaction.Instance.coinBonus);
    }
}
