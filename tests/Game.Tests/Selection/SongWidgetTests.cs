/*
 * Tests the small controls around a song one by one, each on a bare object without a menu: the two
 * difficulty choices, the best score and the lock on the opponent's part. Some keep their result
 * beyond themselves, in Level.Play or the stored progress, and the tests check it there or through
 * a second Init.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Economy;
using Lanternfall.Game.Tests.Songs;

namespace Lanternfall.Game.Tests.Selection;

public sealed class SongWidgetTests : LevelTest
{
    [Fact]
    public void TheChosenDifficultyIsWhatTheNextSongIsPlayedAt()
    {
        Level.Play.ChooseDifficulty(GameDifficulty.hell);
        var marks = Enumerable.Range(0, 4).Select(i => new GameObject($"{i}")).ToList();
        var choice = new GameObject("choice").Add(new SelectMode { listDifficultMode = marks });
        // The choice goes round: after hell comes easy, and before easy comes hell again.
        choice.NextMode();
        Assert.Equal(GameDifficulty.easy, Level.Play.Difficulty);
        choice.PreviousMode();
        Assert.Equal(GameDifficulty.hell, Level.Play.Difficulty);
        // The marks are named by their index, and hell is the last of the four, so only "3" may be
        // lit.
        Assert.Equal("3", Assert.Single(marks, mark => mark.IsActive).Name);
    }

    [Fact]
    public void ABattleKeepsToItsDifficulties()
    {
        var choice = new GameObject("choice").Add<DifficultyController>();
        choice.SetDifficulty(GameDifficulty.hard);
        // Hell is not among the difficulties a battle begins with, so hard is followed by easy.
        choice.NextDifficulty();
        Assert.Equal(GameDifficulty.easy, choice.GetDifficulty());
        choice.PreviousDifficulty();
        Assert.Equal(GameDifficulty.hard, choice.GetDifficulty());
        // Hard is in the new list too, so the choice stays on it.
        choice.SetAllDifficulties([GameDifficulty.hard, GameDifficulty.hell]);
        Assert.Equal(GameDifficulty.hard, choice.GetDifficulty());
    }

    [Fact]
    public void OnlyASongThatWasSungHasABestScore()
    {
        var label = new GameObject("score").Add<Label>();
        var best = label.GameObject.Add<HighScore>();
        best.RefreshInfo(GameMode.FreePlay, "moth");
        // Without a stored score the label hides itself instead of showing a zero.
        Assert.False(label.GameObject.IsActive);
        LocalProgressStore.SetHighScoreIfHigher(GameMode.FreePlay, "moth", 1234567);
        // The separators between the digits depend on the culture, so it is fixed for the
        // comparison.
        InCulture("en-US", () => best.RefreshInfo(GameMode.FreePlay, "moth"));
        Assert.Equal((true, "High score: 1,234,567"), (label.GameObject.IsActive, label.Text));
    }

    [Fact]
    public void AnAdvertOpensTheOpponentsPartForGood()
    {
        Adverts.Begin(World);
        var choice = new GameObject("choice").Add(
            new SwapCharacterSelect { gLockChar2 = new GameObject("lock") }
        );
        choice.Init(new Song { id = "moth" });
        choice.SwapCharacter();
        Adverts.Skip(World);
        // A skipped advert changes nothing: the part is not swapped and the lock stays.
        Assert.Equal((false, true), (choice.isSwapCharacter, choice.gLockChar2!.IsActive));
        Play();
        choice.SwapCharacter();
        Adverts.Watch(World);
        Assert.Equal((true, false), (choice.isSwapCharacter, choice.gLockChar2!.IsActive));
        // A new object with the same id: the lock stays open because the unlock is kept by id, but
        // the swap itself begins anew with each Init.
        choice.Init(new Song { id = "moth" });
        Assert.Equal((false, false), (choice.isSwapCharacter, choice.gLockChar2!.IsActive));
    }
}
