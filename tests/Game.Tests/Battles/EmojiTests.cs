/*
 * Checks three parts of the emojis in a battle: which ones a foe calls and how often, how a run of
 * handled boxes is counted, and how the player's panel shows the one chosen by name or by key. The
 * picker draws from a Random, so one test samples it widely while another fixes each draw with
 * Dice. The panel tests play frames between steps, because the panel reacts as frames pass.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Tests.Battles;

public sealed class EmojiTests : GameTest
{
    [Theory]
    [InlineData(0.1f, "happy laughing love clown")]
    [InlineData(0.4f, "happy cool eyeglass love clown")]
    [InlineData(0.5f, "")]
    [InlineData(0.6f, "confused surprise depression crying")]
    [InlineData(0.9f, "angry crying dislike confused")]
    public void FeelsAsTheBattleStands(float healthRate, string emojis)
    {
        // Collects what 300 battles of 8 runs each may call, enough for rare emojis to turn up as
        // well. The sets must match exactly, so both a missing and an unexpected emoji fail; at a
        // health rate of 0.5 nothing may be called.
        var felt = new HashSet<string>();
        for (int battle = 0; battle < 300; battle++)
        {
            var picker = new FoeEmojiPicker(World.Random);
            for (int run = 1; run <= 8; run++)
                if (picker.PickEmoji(new(run, healthRate)) is { emojiName: not "" } called)
                    felt.Add(called.emojiName);
        }

        Assert.Equal(
            emojis.Split(' ', StringSplitOptions.RemoveEmptyEntries).Order(),
            felt.Order()
        );
        Assert.All(felt, name => Assert.True(Enum.TryParse<Emoji>(name, ignoreCase: true, out _)));
    }

    [Fact]
    public void IsNotFeltTwiceWithinAFewNotes()
    {
        int[] call = [499, 0, 0];
        // Every run is the right one, and every chance is taken.
        var picker = new FoeEmojiPicker(
            new Dice([5, 5, 5, 5, 5, .. call, 5, .. call, .. call, .. call, .. call, .. call, 5])
        );
        var called = Enumerable
            .Range(0, 6)
            .Select(_ => picker.PickEmoji(new(5, 0.1f)) is not NoEmojiReaction);

        Assert.Equal([true, false, false, false, false, true], called);
    }

    [Fact]
    public void ThinksAboutEachNoteOnce()
    {
        var boxes = new HandledBoxList
        {
            new HandledBox(1, false),
            new HandledBox(2, false),
            new HandledBox(2, false),
        };
        // The second box 2 is not stored, so the run is 2 and not 3. A box flagged true then sets
        // the run back to 0 but still counts, which makes 3 in all.
        Assert.Equal(2, boxes.playerBoxRun);

        boxes.Add(new HandledBox(3, true));
        Assert.Equal(0, boxes.playerBoxRun);
        Assert.Equal(3, boxes.Count());
    }

    [Fact]
    public void ShowsWhatIsCalledAndNothingElse()
    {
        var emojis = Screens.AddCanvas("Theatre").AddPlayerEmojis();
        emojis.GameObject.SetActive(true);
        emojis.TogglePanel();
        Play();

        emojis.ShowEmoji("nonsense");
        Assert.True(emojis.emojiCollection!.IsActive);

        emojis.ShowEmoji("cry");
        Assert.False(emojis.emojiCollection.IsActive);
        Assert.Equal(new EmojiLantern(Emoji.Crying), emojis.selectedEmoji.Artwork);
        Assert.Equal("SelectedEmoji", emojis.selectedEmojiAnimator.StateName);
    }

    [Fact]
    public void KeysCallOneToo()
    {
        var emojis = Screens.AddCanvas("Theatre").AddPlayerEmojis();
        emojis.GameObject.SetActive(true);
        Play(2);
        Press(Key.Tab);
        Press(Key.RightArrow);
        Press(Key.Return);
        Assert.False(emojis.emojiCollection!.IsActive);
        Assert.Equal(new EmojiLantern(Emoji.Laughing), emojis.selectedEmoji.Artwork);

        void Press(Key key)
        {
            // Down and up each get a frame of their own, so that every key is seen as a fresh
            // press.
            World.Input.Keys.Report(key, isDown: true);
            Play();
            World.Input.Keys.Report(key, isDown: false);
            Play();
        }
    }
}
