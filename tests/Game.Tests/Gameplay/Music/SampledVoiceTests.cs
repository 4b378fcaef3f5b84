/*
 * Checks how notes become sampled voices: which region of a font a key takes, how far it is
 * pitched, how long it sounds, and which built-in instrument plays without a font. Fonts are made
 * of silent samples at 1000 per second, so sample numbers read as milliseconds. Sing plays one
 * note and returns its audio source, or null if no voice came of it.
 */
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class SampledVoiceTests : GameTest
{
    private const int Rate = 1000;
    private readonly PianoSoundController piano;

    public SampledVoiceTests() => piano = PianoSoundController.Instance;

    [Theory]
    [InlineData(40, 48)]
    [InlineData(48, 48)]
    [InlineData(55, 60)]
    [InlineData(70, 60)]
    public void ANoteTakesTheNextRegion(int key, int expected)
    {
        var font = Font(
            "{ 'a': { 'key': 60 }, 'b': { 'key': 48 }, 'c': { 'pitch_keycenter': 50 } }"
        );
        // 55 goes up to 60, and 70, above every region, takes the last one. The entry without a
        // key is no region, hence the average (60 + 48) / 2 = 54.
        Assert.Equal(expected, font.FindRegion(key)!.key);
        Assert.Equal((54, 48, 60), (font.averageKey, font.minKey, font.maxKey));
    }

    [Theory]
    [InlineData(60, 1)]
    [InlineData(72, 2)]
    [InlineData(73, 1.0595)]
    [InlineData(48, 0.5)]
    [InlineData(40, 0.6300)]
    [InlineData(int.MaxValue, 1.4983)]
    public void APitchStaysWithinAnOctaveOfItsSample(int midi, double expected)
    {
        var voice = Sing(Font("{ 'a': { 'key': 60, 'end': 500 } }"), midi, 0.1f);
        // Whole octaves beyond the first are dropped: 73 is 13 semitones up and sounds as 1,
        // 2^(1/12) = 1.0595, while 40 is 20 down and sounds as 8, 2^(-8/12) = 0.63.
        Assert.Equal(expected, voice!.pitch, 0.0001);
    }

    /// <summary>The length of each note with its fade, which lasts as long as the shortest note.</summary>
    [Theory]
    [InlineData("'offset': 100, 'end': 900", 0.3, 0.5)]
    [InlineData("'offset': 100, 'end': 900", 0, 0.4)]
    [InlineData("'offset': 100, 'end': 400, 'loop_start': 200, 'loop_end': 300", 2, 2.2)]
    [InlineData("'offset': 100, 'end': 400, 'loop_start': 400, 'loop_end': 400", 2, 0.3)]
    public void ANoteSoundsForItsLengthOrItsSamples(string region, float length, double expected)
    {
        // The fade adds 0.2 seconds: 0.3 becomes 0.5, and a length of 0 counts as 0.2 and becomes
        // 0.4. A loop carries a note past its samples, but an empty loop does not, so 100 to 400
        // ends after 0.3.
        var voice = Sing(Font($"{{ 'a': {{ 'key': 60, {region} }} }}"), 60, length);
        int frames = 0;
        while (voice is { IsPlaying: true, volume: > 0 } && frames < 500)
        {
            Play();
            frames++;
            // The furthest end is at 0.9 seconds, and one frame of 0.02 may run past it.
            Assert.InRange(voice.Time, 0, 0.92);
        }
        Assert.Equal(expected, frames * 0.02, 0.05);
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("{ 'a': { 'lokey': 3 } }")]
    [InlineData("{ 'a': ")]
    public void AFontWithoutRegionsIsSilent(string text)
    {
        Assert.Null(Sing(Font(text), 60, 1));
    }

    [Fact]
    public void EveryNoteAndLaneHasItsInstrument()
    {
        // These are 90 notes but only 88 clips; the notes at the two ends, 20 and 109, bring none
        // of their own.
        for (int note = 20; note <= 109; note++)
            piano.playSound(note, 1, 1);
        for (int lane = 0; lane < 4; lane++)
            piano.PlaySound(new BoxBaseData { midi = 50, length = 1 }, null, lane);
        var clips = World.FindAll<SampledVoice>().Select(voice => voice.Get<AudioSource>()!.clip);
        Assert.Equal(88 + 4, clips.OfType<AudioClip>().Distinct().Count());
    }

    private AudioSource? Sing(SoundFontData font, int midi, float length)
    {
        piano.PlaySoundFont(new BoxBaseData { midi = midi, length = length }, font);
        return World.FindFirst<SampledVoice>()?.Get<AudioSource>();
    }

    private static SoundFontData Font(string text) =>
        new(
            new AudioClip("samples", Rate, 1, new short[Rate]),
            new TextAsset(text.Replace('\'', '"'))
        )
        {
            soundSampleRate = Rate,
        };
}
