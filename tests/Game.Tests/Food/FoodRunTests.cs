/*
 * Plays whole runs of the food mode, in which each dish hides a song and becomes a meal once that
 * song is won. A run alternates between the table and a song: Sing lifts a cover and starts the
 * song, Win ends it, and Eat takes the meal and uncovers the next choice. Each of these waits
 * until the table is ready, so they have to be called in that order after Begin. Health, score and
 * the count of meals belong to the run and not to a single song.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Food;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Food;

public sealed class FoodRunTests : SongTest
{
    /// <summary>
    /// The cast holds only while the food scene is the running game, so not on the result screen.
    /// </summary>
    private static FoodGameController Run => (FoodGameController)Game;

    private static float Health => Run.healthBar!.currentHealth;

    /// <summary>
    /// Kept outside the scene, which lets the result screen read it after the run is gone.
    /// </summary>
    private static int Eaten => DataTransaction.Instance.totalDisk;

    [Fact]
    public void SetsOutWithFourSongsOfWhichTheFirstIsEasy()
    {
        Begin();
        var dealt = Run.disks.ConvertAll(disk => disk.song!.id);
        Assert.Equal(4, dealt.Distinct().Count());
        Assert.DoesNotContain(Song.TutorialId, dealt);
        // The second dish is taken on purpose: whichever song is sung first is easy, and the step
        // to normal comes with the first win.
        Sing(1);
        Assert.Equal(GameDifficulty.easy, PresentPlay.ins!.Difficulty);
        Win();
        Assert.Equal(GameDifficulty.normal, PresentPlay.ins!.Difficulty);
    }

    /// <summary>Some write thousands with a space.</summary>
    [Theory]
    [InlineData("en-US")]
    [InlineData("fr-FR")]
    public void TheBillTellsDishesAndScoreInEveryCountry(string culture) =>
        GameTest.InCulture(
            culture,
            () =>
            {
                Driver.Frame();
                LocalProgressStore.SetHighScoreIfHigher(GameMode.Food, "mode-story", 12345);
                Driver.Open(SceneController.SCENE_FOOD_GAME_RESULT);
                // The expected text is formatted in the same culture as the screen, so each
                // country is compared with its own separator.
                Driver.See(TextFormatUtil.FormatThousands(12345), 10);
            }
        );

    [Fact]
    public void ADishWithoutASongStaysCovered()
    {
        Begin();
        // The tutorial is never dealt, so with nothing else listed there is no song to hand out.
        // The songs dealt by Begin are cleared first, or the dishes could still be opened.
        LevelController.ins!.Songs.Listed = [new Song { id = Song.TutorialId }];
        foreach (var disk in Run.disks)
            disk.song = null;
        Run.RandomDisks();
        foreach (var disk in Run.disks)
        {
            disk.OnClick();
            Assert.False(disk.isOpen);
        }
    }

    /// <summary>Also when the player changes the window in the middle of a song or after it.</summary>
    [Fact]
    public void InAWideWindowTheKitchenLeavesRoomForTheLanesOnlyWhileTheyAreUsed()
    {
        Driver.Resize(1366, 768);
        Begin();
        AssertDishesAreSeen(1366);
        Sing(2);
        Assert.Equal(1366, Game.mainCamera.Area.Max.X, 1f);
        // While a song runs, the lanes take the right side, and the kitchen must end where their
        // camera begins.
        AssertDishesAreSeen(Game.mainCamera.Area.Min.X);
        // Passes through an upright window and back during the song, so the layout has to be
        // worked out again and not just kept from the start.
        Driver.Resize(540, 960);
        Driver.Wait(0.5);
        Driver.Resize(1920, 1080);
        Driver.Wait(0.5);
        AssertDishesAreSeen(Game.mainCamera.Area.Min.X);
        Win();
        AssertDishesAreSeen(1920);
        Driver.Resize(1366, 768);
        Driver.Wait(0.5);
        AssertDishesAreSeen(1366);
        Assert.Equal(0, Driver.Complaints);

        static void AssertDishesAreSeen(float right)
        {
            // The dishes keep 50 units from both edges, so none is cut off by the window or hidden
            // behind the lanes.
            Assert.Equal(right, Run.kitchen.window.WorldBounds.Max.X, 1f);
            Assert.All(
                Run.disks,
                disk => Assert.InRange(disk.Transform.Position.X, 50, right - 50)
            );
        }
    }

    /// <summary>One key would be too little to end a run.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("moonlight")]
    public void EscapePausesBetweenTwoSongsToo(string skin)
    {
        Begin();
        LocalStoreHub.Instance.GetPlayerDataStorage().SetCustomGamePause(skin);
        Sing(0);
        Win();
        Driver.Press(Key.Escape, 0.1);
        Driver.Wait(1);
        // None is sung.
        Assert.DoesNotContain(Driver.World.FindAll<SongTag>(), song => song.IsRunning);
        Driver.Tap("Go on");
        Driver.Wait(0.2);
        Assert.True(AudioManager2.Instance.IsPlayingBGM());
        // Eating and then starting another song shows that the pause left the run usable.
        Eat(0);
        Sing(1);
    }

    /// <summary>Notes, targets, beats, answers of the stage and the stage itself come and go with every song.</summary>
    [Fact]
    public void KeepsNothingOfTheSongsThatWerePutAway()
    {
        Begin();
        var left = new List<(int, int, int, int)>();
        for (int song = 0; song < 5; song++)
        {
            Sing(song % 2);
            Win();
            Eat(song % 2);
            // Counted at the table after each meal. The ticks and tap areas may be more than zero
            // but must not grow from song to song; the note events and the children of the
            // background must be gone entirely.
            left.Add(
                (
                    Run.musicController!.ListTick.Count,
                    Lanternfall.Game.Notes.EventHandler.ins!.NoteEvents.Count,
                    Run.background!.Children.Count,
                    Driver.World.FindAll<TapAreaController>().Count
                )
            );
        }
        Assert.Equal(5, Eaten);
        Assert.Single(left.Distinct());
        Assert.Equal((0, 0), (left[0].Item2, left[0].Item3));
    }

    [Fact]
    public void OnlyFoodGivesHealthWhichLastsForTheWholeRun()
    {
        Begin();
        Assert.Equal(50, Health);
        Driver.Auto(true);
        Sing(0);
        // More than twenty perfect hits leave the health at 50, so singing well heals nothing.
        Driver.WaitFor(() => Run.Score.Tally.Perfect > 20, "hits", 30);
        Assert.Equal(50, Health);
        Driver.WaitFor(() => Run.disks[0].hasFood, "something to eat", 60);
        // Switched off before the meal, since the automatic player would eat it by itself and the
        // filling could not be read first.
        Driver.Auto(false);
        int filling = Run.disks[0].food!.health;
        Eat(0);
        Assert.Equal(50 + filling, Health);

        // A dish that was eaten up has another song.
        Assert.True(Run.disks[0].canOpen);
        // A new song must take over the health as it stands and not set it back to 50.
        Sing(0);
        Assert.Equal(50 + filling, Health);
    }

    [Fact]
    public void TheScoreIsThatOfTheWholeRun()
    {
        Begin();
        for (int dish = 0; dish < 2; dish++)
        {
            Sing(dish);
            // 100 points in each of two songs have to add up to 200, so starting the second must
            // not clear the first.
            Game.updateScore(100);
            Win();
        }
        Assert.Equal(200, LevelController.ins!.Score.Total);
    }

    [Fact]
    public void TheGameLiftsCoversAndEatsByItself()
    {
        Begin();
        Driver.Auto(true);
        Driver.WaitFor(() => Eaten == 2, "the second meal", 180);
    }

    [Fact]
    public void TheThirdLossEndsTheRunWhicheverSongsItWasIn()
    {
        Begin();
        Sing(0);
        Lose();
        Revive();
        // Going on gives back 30 health, less than the 50 at the start.
        Assert.Equal(30, Health);
        Driver.WaitFor(() => Game.isPlaying(), "the song to go on", 10);
        Win();
        Sing(1);
        Lose();
        Revive();
        Driver.WaitFor(() => Game.isPlaying(), "the song to go on", 10);
        // Does not use Lose, which waits for an offer to sing on. The losses are counted over the
        // run, one in the first song and two in the second, so this third one leads straight to
        // the results.
        Run.healthBar!.Decrease(999);
        Driver.Scene(SceneController.SCENE_FOOD_GAME_RESULT, 20);
        Assert.True(DataTransaction.Instance.IsWin());
    }

    [Fact]
    public void ARecordStaysWhenALaterRunIsWorse()
    {
        Driver.Frame();
        LocalProgressStore.SetHighScoreIfHigher(GameMode.Food, "disk", 4);
        // Worse than the stored 4. The screen has to show both numbers, and the store must keep
        // the higher one.
        DataTransaction.Instance.totalDisk = 2;
        Driver.Open(SceneController.SCENE_FOOD_GAME_RESULT);
        Driver.See("4", 5);
        Driver.See("2", 5);
        Assert.Equal(4, LocalProgressStore.GetHighScore(GameMode.Food, "disk"));
    }

    private void Begin()
    {
        // The switch and the skipped lesson come before the start, so that neither gets between
        // the player and the table.
        GameConfig.IS_REWARD_ACHIEVEMENT_ENABLED = 0;
        SkipLesson();
        Driver.Play("marrowbeat", GameDifficulty.normal, GameMode.Food);
        WaitAtTable();
    }

    /// <summary>
    /// Both conditions matter: the kitchen has to accept a choice and the show on the stage has to
    /// be over.
    /// </summary>
    private void WaitAtTable() =>
        Driver.WaitFor(() => Run.kitchen.IsWaiting && Run.StageShow.IsOver, "a choice", 10);

    private void Sing(int dish)
    {
        WaitAtTable();
        // The same click lifts the cover of a closed dish and eats the food of a won one, so a
        // dish that still holds food would be eaten here instead of sung.
        Run.disks[dish].OnClick();
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 10);
    }

    private void Win()
    {
        // Ends the song as won at once, however few notes were hit.
        Game.EndSong();
        WaitAtTable();
    }

    private void Eat(int dish)
    {
        int eaten = Eaten;
        Run.disks[dish].OnClick();
        // The meal counts with the click itself, before the waiting that lets the table settle.
        Assert.Equal(eaten + 1, Eaten);
        Driver.Wait(1);
        WaitAtTable();
    }

    private void Lose()
    {
        // Far more than the bar can hold, so the health runs out whatever was eaten before.
        Run.healthBar!.Decrease(999);
        Driver.See("Sing on?", 20);
    }

    /// <summary>
    /// Enters where an advert would have ended, so no advert has to be played.
    /// </summary>
    private static void Revive() => Run.gameUI!.ReviveAfterAd();
}
