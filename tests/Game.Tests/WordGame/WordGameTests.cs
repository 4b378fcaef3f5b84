/*
 * Plays the word game inside a running song, with word lists made for the test and a record of
 * what the game reports. xUnit builds the class anew for each case, so each starts with its own
 * song, game and empty record. Most tests open one chosen word through Begin, answer by Tap or by
 * reported keys, and compare the record, in which the order counts too. Offer has to come before
 * game.Play, which takes its word from the lists set at that moment.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Tests.Stage;
using Lanternfall.Game.WordGame;

namespace Lanternfall.Game.Tests.WordGame;

public sealed class WordGameTests : StageTest
{
    private readonly GameController song;
    private readonly TextGameController game;
    private readonly List<string> happened = [];

    public WordGameTests()
    {
        song = StartSong();
        song.IsEnabled = false;
        song.Flow.Begin();
        game = Templates.Make("maps/WordGame")!.Get<TextGameController>()!;
        game.onTrueText.Add(() => happened.Add("right"));
        game.onWrongText.Add(() => happened.Add("wrong"));
        game.onOutOfTime.Add(() => happened.Add("late"));
        game.onCompleteText.Add(() => happened.Add("found"));
        game.onClose.Add(() => happened.Add("closed"));
        Offer((5, "MOTH"), (10, "LANTERN"));
        Play();
    }

    [Theory]
    [InlineData(4.9f, "HAHA", 12)]
    [InlineData(7, "MOTH", 5)]
    public void ListsThatNeedMoreTimeOrHaveNoWordDoNotCome(float time, string word, int seconds)
    {
        // This list would fit both times but has no words, so it must not be taken. At 4.9 seconds
        // MOTH (5) and LANTERN (10) need too much, which leaves HAHA with 12 seconds; at 7 only
        // MOTH fits, and its 5 becomes the countdown.
        game.dataConfig.Add(new() { time = 1, percent = 5 });
        for (int i = 0; i < 20; i++)
        {
            game.Play(time);
            Assert.Equal((word, seconds), (game.currentWord, game.countdownSeconds));
        }
    }

    [Theory]
    [InlineData("SEE", "SEE")]
    [InlineData("GO ON", "GOON")]
    [InlineData("CANDLELIGHT", "CANDLEL")]
    public void TheLettersInTheirOrderFindTheWord(string written, string word)
    {
        Begin(written);
        // Both sides are sorted, because the tiles may lie in any order.
        Assert.Equal(word.Order(), Offered().Order());
        foreach (char letter in word)
            Tap(letter);
        // One "right" for each letter, so SEE gives three, and the game closes before it tells
        // that the word was found.
        Assert.Equal([.. word.Select(_ => "right"), "closed", "found"], happened);

        // The time that is left is of no interest any more.
        Play(60 * 50);
        Assert.DoesNotContain("late", happened);
    }

    [Theory]
    [InlineData("de", "FEDER", null)]
    [InlineData("ja", "FEATHER", "羽")]
    public void TheWordIsOneThatThePlayerKnowsOrSees(string language, string word, string? meaning)
    {
        // Has to be set before Begin, since the word and its meaning are chosen there.
        Language.Index = Array.IndexOf(GameConfig.LANGUAGES_CODE, language);
        Begin("FEATHER");
        Assert.Equal((word, meaning), (game.currentWord, game.Meaning));
    }

    [Fact]
    public void LettersCanBeTypedAndPlayNoLane()
    {
        Begin("WAS");
        Play();
        // The lanes are covered while the word is open, so that typed letters don't count as
        // notes.
        Assert.True(song.AreLanesCovered);
        // However quick he is.
        foreach (var key in new[] { Key.X, Key.W, Key.A, Key.S })
            World.Input.Keys.Report(key, isDown: true);
        Play();
        // All four keys came before a single step. X isn't in WAS and is passed over instead of
        // ending the game.
        Assert.Equal(["right", "right", "right", "closed", "found"], happened);
        Play();
        Assert.False(song.AreLanesCovered);

        // The emojis of a battle lie over the lanes of the same song.
        song.AreLanesCovered = true;
        // A word game that is already closed must leave the flag alone when somebody else has set
        // it.
        Play();
        Assert.True(song.AreLanesCovered);
    }

    [Fact]
    public void LettersCanBeTypedAsSoonAsAPauseIsOver()
    {
        Begin("MOTH");
        song.Flow.Pause();
        // H would be a wrong first letter. It must neither count now nor be made up for after the
        // pause.
        World.Input.Keys.Report(Key.H, isDown: true);
        Play();
        Assert.Empty(happened);
        song.Flow.Resume();
        World.Input.Keys.Report(Key.M, isDown: true);
        Play();
        Assert.Equal(["right"], happened);
    }

    [Fact]
    public void ATileAnswersWhereItIsSeen()
    {
        Begin("MOTH");
        foreach (var text in game.textList.Take(4))
        {
            var tile = TextGameController.TileOf(text);
            var (seen, felt) = (
                tile.Transform.Rectangle!.WorldBounds,
                tile.Get<BoxCollider>()!.Bounds
            );
            // The centres may differ by a hundredth of the tile's width, the heights by one unit.
            Assert.True(Vector2.Distance(seen.Center, felt.Center) < seen.Width / 100);
            Assert.Equal(seen.Height, felt.Height, 1f);
        }
    }

    [Fact]
    public void OneWrongLetterEndsIt()
    {
        Begin("MOTH");
        Tap('M');
        // H is in the word, but O is next, so it is wrong.
        Tap('H');
        Assert.Equal(["right", "wrong", "closed"], happened);
        Assert.False(game.IsOpen);
    }

    [Fact]
    public void TimeIsOnlyLostWhileTheSongGoesOn()
    {
        Begin("MOTH");
        Play(4 * 50);
        song.Flow.Pause();
        // Far longer than the 5 seconds of the countdown, so any time lost in the pause would
        // show.
        Play(60 * 50);
        Assert.Empty(happened);
        song.Flow.Resume();
        song.Flow.Begin();
        // With the 200 steps from before the pause this makes 275, or 5.5 seconds at 50 steps a
        // second: just past the 5 that were given.
        Play(75);
        Assert.Equal(["late", "closed"], happened);
    }

    private void Begin(string word)
    {
        // Replaces the lists from the constructor, so no other word can come. A list that needs 5
        // seconds still fits when exactly 5 are left.
        Offer((5, word));
        game.Play(5);
        Play();
    }

    private void Offer(params (float Time, string Word)[] lists) =>
        game.dataConfig = [
            .. lists.Select(list => new TextGameTextList
            {
                time = list.Time,
                percent = 1,
                listText = [list.Word],
            }),
        ];

    private IEnumerable<char> Offered() =>
        game.textList.Where(text => text.GameObject.IsActive).Select(text => text.Text[0]);

    private void Tap(char letter)
    {
        var text = game.textList.First(text => text.GameObject.IsActive && text.Text[0] == letter);
        var tile = TextGameController.TileOf(text);
        // Goes straight to the tile's receiver, past pointer and collider;
        // ATileAnswersWhereItIsSeen looks at the collider.
        tile.messageObject!.Send("OnTapSpriteDown", tile);
    }
}
