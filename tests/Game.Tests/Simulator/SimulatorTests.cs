/*
 * Checks the mode in which a singer performs a song note by note, and the screen where singers and
 * their songs are unlocked. For the song, Begin starts it with a chosen singer and waits for a
 * first note; a touch then sings the next note and brings the music to it, while a late player
 * makes the song wait in PAUSE_TUTORIAL. The tests of the unlocking open the selection screen
 * instead and read the outcome from LocalProgressStore.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Simulator;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Tests.Economy;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Simulator;

public sealed class SimulatorTests : SongTest
{
    /// <summary>
    /// Null while there is no untouched note, in spite of the mark; Begin waits until there is one.
    /// </summary>
    private static BoxBase Next =>
        Notes().FindAll(note => !note.isTouched).MinBy(note => note.noteStartTime)!;

    /// <summary>The first singer is heard from samples, the second one from a syllable for each lane.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AFingerAnywhereSingsTheNextNoteAndTheSongGoesOnToIt(int singer)
    {
        Begin(singer);
        var next = Next;
        // Makes sure that the note is still far off, or the jump of the music checked below would
        // prove nothing.
        Assert.True(Music < next.noteStartTime - 0.5f);
        // Two lanes away from the note, for example lane 1 for a note in lane 3, to show that the
        // lane does not matter.
        Touch(1, Game.defaulBoxPos[(next.lane + 2) % 4].Position.X, 3);
        Driver.Frame();
        Assert.True(next.isTouched);
        Assert.Contains(
            Driver.World.FindAll<SampledVoice>(),
            voice => voice.Get<AudioSource>() is { IsPlaying: true, clip: not null }
        );
        Assert.Equal(next.noteStartTime, Music, 0.05f);
        // So do the lamps that tell how much is sung.
        Assert.InRange(Music / Game.musicController!.PlayedLength, 0.001f, 0.999f);
        // The note has to arrive at the line together with the music, not just be counted as sung.
        float line = Game.GetPerfectAreaPosition(false).Y;
        Assert.Equal(line, next.boxPosition.Y, 0.3f);
    }

    [Fact]
    public void EachPadHasItsOwnPitch()
    {
        Begin(1);
        Write((0, 0), (0, 0), (0, 0), (0, 0));
        // With the same midi for all notes, a difference in pitch can come from the pad alone.
        foreach (var note in Game.musicController!.levelData!.boxes)
            note.midi = 60;
        // Collects distinct pitches, so a voice that still sounds from an earlier pad adds
        // nothing, and two pads with one pitch would leave fewer than four.
        var pitches = new HashSet<float>();
        for (int pad = 0; pad < 4; pad++)
        {
            Driver.WaitFor(() => Next != null, "a note", 10);
            Touch(pad, Game.defaulBoxPos[pad].Position.X, -4);
            Driver.Frame();
            pitches.UnionWith(
                Driver
                    .World.FindAll<SampledVoice>()
                    .Select(voice => voice.Get<AudioSource>()!)
                    .Where(source => source.IsPlaying)
                    .Select(source => source.pitch)
            );
        }
        Assert.Equal(4, pitches.Count);
    }

    [Fact]
    public void TheSongWaitsForWhoeverIsLateAndTakesNoHealth()
    {
        Begin();
        WaitForTheLine();
        // Remembered while the song waits: the time must stand still for three seconds, and the
        // health must be the same at the end.
        var (next, time, health) = (Next, Music, Game.healthBar!.currentHealth);
        Driver.Wait(3);
        Assert.Equal(time, Music);

        // A pause does not let it go on either.
        Game.PauseGame();
        Assert.Equal(GameState.PAUSE, Game.gameState);
        Game.ResumeGame();
        Driver.WaitFor(() => Game.isPlaying(), "the song to go on", 5);
        // After the pause the song runs for a moment and has to stop again for the same note,
        // which is still unsung.
        WaitForTheLine();
        Assert.False(next.isTouched);

        Driver.Press(Key.LeftArrow, 0.05);
        Assert.True(next.isTouched);
        Driver.Wait(0.05);
        Assert.True(Music > time);
        Assert.Equal(health, Game.healthBar.currentHealth);
    }

    [Fact]
    public void SingsItselfToItsResultAndKeepsTheScoreOfTheSinger()
    {
        Driver.Auto(true);
        Begin();
        // Read before the song ends, since the reward of 20 is measured against it.
        int coins = LocalProgressStore.GetPlayerCoin();
        Driver.Scene(SceneController.SCENE_GAME_RESULT, 200);
        Assert.Equal(coins + 20, LocalProgressStore.GetPlayerCoin());
        Assert.True(LocalProgressStore.GetHighScore(GameMode.CharacterTest, "bf_sparrow-hop") > 0);
    }

    [Fact]
    public void CoinsOpenASongForTheSingerWhoIsShown()
    {
        Driver.Frame();
        GameConfig.NUMBER_ADS_TO_UNLOCK_SONG = 3;
        LocalProgressStore.SetPlayerCoin(10_000);
        Driver.Open(SceneController.SCENE_SELECT_CHARACTER);
        Driver.See("nell", 5);
        Driver
            .World.FindAll<CharacterItemUI>()
            .Single(one => one.GameObject.Name == "nell")
            .OnClick();
        var entry = Driver.World.FindAll<CharacterTestSongUI>().First(one => !one.isUnlocked);

        // The price is set here, so the balance to expect is 10,000 - 120 = 9,880.
        entry.song!.NumCoinUnlockRuntime = 120;
        Seller.Ask(entry.OnClickUnlockByCoin);
        entry.OnClickUnlockByCoin();

        // A song is bought for one singer: the same song stays locked for the twins.
        Assert.True(LocalProgressStore.IsCharacterTestSongUnlocked(entry.songID, "nell"));
        Assert.False(LocalProgressStore.IsCharacterTestSongUnlocked(entry.songID, "twins"));
        Assert.Equal(10_000 - 120, LocalProgressStore.GetPlayerCoin());
    }

    [Fact]
    public void AnAdvertOpensASingerWithHisFirstSongAlone()
    {
        Driver.Frame();
        GameConfig.NUMBER_ADS_TO_UNLOCK_SONG = 3;
        Driver.Open(SceneController.SCENE_SELECT_CHARACTER);
        Driver.See("twins", 5);
        // One singer is open from the start and the other is not, so the advert has something to
        // change.
        Assert.True(LocalProgressStore.IsCharacterUnlockedById("nell"));
        Assert.False(LocalProgressStore.IsCharacterUnlockedById("twins"));

        Driver
            .World.FindAll<CharacterItemUI>()
            .Single(one => one.GameObject.Name == "twins")
            .OnClick();
        Adverts.Watch(Driver.World);
        // The advert opens the singer along with a single song; the next check shows that another
        // song still has to be unlocked.
        Assert.True(LocalProgressStore.IsCharacterUnlockedById("twins"));
        Assert.True(LocalProgressStore.IsCharacterTestSongUnlocked("paper-hearts", "twins"));
        Assert.False(LocalProgressStore.IsCharacterTestSongUnlocked("sparrow-hop", "twins"));
    }

    private void Begin(int singer = 0)
    {
        SkipLesson();
        Start(new SongStart(GameMode.CharacterTest, "sparrow-hop") { Singer = singer });
        Driver.WaitFor(() => Next != null, "a note", 10);
    }

    private void WaitForTheLine() =>
        Driver.WaitFor(() => Game.gameState == GameState.PAUSE_TUTORIAL, "a note at its pad", 10);
}
