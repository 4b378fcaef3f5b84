/*
 * Checks playback by advancing the mixer by hand and reading both source.Time and the mixed
 * samples. After Advance, Mixed holds the stretch just mixed, at 48,000 frames a second with the
 * samples of two channels in turn. Play and Make set up a source in the test's world, and Clicks
 * turns the mix into frame numbers, so timing can be checked to the sample.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;

namespace Lanternfall.Engine.Tests.Sound;

public sealed class AudioSourceTests : IDisposable
{
    private readonly World world = new();
    private readonly SoundSystem sound;

    public AudioSourceTests() => sound = world.Sound;

    public void Dispose() => world.Close();

    [Theory]
    [InlineData(48000, 60, 1)]
    [InlineData(44100, 60, 1)]
    [InlineData(44100, 144, 1)]
    [InlineData(22050, 30, 1)]
    [InlineData(44100, 60, 1.5f)]
    [InlineData(48000, 144, 0.75f)]
    public void FramesAndSoundAgree(int sampleRate, int framesASecond, float pitch)
    {
        var source = Play(TestClips.Silence(60, sampleRate));
        source.pitch = pitch;

        // At 144 frames a second a step is 333.33 mixed frames. Dropping the third each time would
        // lose 1,440 of them in 30 seconds, which is 0.03 seconds and far beyond the tolerance.
        for (int frame = 1; frame <= 30 * framesASecond; frame++)
        {
            sound.Advance(1.0 / framesASecond);
            Assert.Equal((double)frame / framesASecond * pitch, source.Time, 0.0001);
        }
    }

    [Fact]
    public void AClipThatEndedReadsItsLengthAndStartsOver()
    {
        var source = Play(TestClips.Silence(1));

        sound.Advance(0.9);
        Assert.True(source.IsPlaying);
        // Runs 0.4 seconds past the end, yet Time must read exactly the length.
        sound.Advance(0.5);
        Assert.False(source.IsPlaying);
        Assert.Equal(1, source.Time);

        source.Play();
        sound.Advance(0.25);
        Assert.Equal(0.25, source.Time, 0.0001);
    }

    [Fact]
    public void ALoopGoesRoundWithoutAGap()
    {
        var source = Play(TestClips.Clicks(0.3, 44100, 0));
        source.loop = true;

        // One round of 0.3 seconds is 14,400 mixed frames, so the clicks at 14400, 28800 and 43200
        // lie on the seam and must keep the distance of 4,800. Time ends at 1.05 - 3 * 0.3 = 0.15.
        sound.Advance(1.05);

        Assert.Equal(
            [0, 4800, 9600, 14400, 19200, 24000, 28800, 33600, 38400, 43200, 48000],
            Clicks(0)
        );
        Assert.Equal(0.15, source.Time, 0.0001);
    }

    [Fact]
    public void APauseKeepsThePlace()
    {
        var source = Play(TestClips.Silence(10));
        sound.Advance(1);

        source.Pause();
        sound.Advance(3);
        Assert.False(source.IsPlaying);
        Assert.Equal(1, source.Time, 0.0001);

        source.UnPause();
        sound.Advance(1);
        Assert.Equal(2, source.Time, 0.0001);
    }

    [Fact]
    public void ANewTimeShowsAtOnceBackwardsToo()
    {
        var source = Play(TestClips.Silence(10));
        sound.Advance(5);

        source.Time = 2;
        // Read before the next Advance, so the new place must not wait for the mixer.
        Assert.Equal(2, source.Time);
        sound.Advance(0.5);
        Assert.Equal(2.5, source.Time, 0.0001);
    }

    [Fact]
    public void StartAndEndAreExact()
    {
        var source = Make(TestClips.Clicks(1, 48000, 0));
        source.EndTime = 0.25;

        // The delay is 0.01 * 48000 = 480 frames. Clicks come 4,800 apart, and the one at 0.3
        // seconds lies past EndTime.
        source.Play(delay: 0.01);
        sound.Advance(1);

        Assert.Equal([480, 5280, 10080], Clicks(0));
        Assert.Equal(0.25, source.Time);
    }

    [Fact]
    public void ShortSoundsCountAsPlayingAndCanBeCutOff()
    {
        var source = Make(null);
        source.volume = 0.5f;
        source.PlayOneShot(TestClips.Clicks(0.5, 48000, 0), 0.5f);
        source.PlayOneShot(TestClips.Silence(0.05));

        sound.Advance(0.1);
        // The silence ended after 0.05 seconds, but the other sound lasts 0.5. Volume and the
        // sound's own level multiply to a quarter.
        Assert.True(source.IsPlaying);
        Assert.Equal(20000 / 32768f / 4, sound.Mixed[0], 0.001f);

        source.Stop();
        Assert.False(source.IsPlaying);
        sound.Advance(0.5);
        Assert.Empty(Clicks(0));
    }

    [Fact]
    public void AShortSoundIsHeardOnceOnALoopingSource()
    {
        var source = Make(null);
        // Holds for the source's own clip. A short sound that looped would click again at 12000.
        source.loop = true;
        source.PlayOneShot(TestClips.Clicks(0.25, 48000, 0));

        sound.Advance(1);

        Assert.Equal([0, 4800, 9600], Clicks(0));
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void LevelsMultiply()
    {
        var source = Play(TestClips.Clicks(1, 48000, 0));
        source.group = sound.Music;
        source.volume = 0.5f;
        sound.Music.Level = 0.5f;
        sound.Master.Level = 0.5f;

        sound.Advance(0.1);

        Assert.Equal(20000 / 32768f / 8, sound.Mixed[0], 0.001f);
    }

    [Fact]
    public void TwoTracksStayOnTheSameSample()
    {
        var music = Make(TestClips.Clicks(30, 44100, 0));
        // Another sample rate and the other channel, so the two tracks can be told apart and
        // compared click by click.
        var voices = Make(TestClips.Clicks(30, 48000, 1));
        Action<AudioSource>[] changes =
        [
            track => track.Play(),
            track => track.pitch = 1.3f,
            track => track.Pause(),
            track => track.Play(),
            track => track.Time = 12.3,
            track => track.pitch = 0.7f,
            track => track.Time = 1.7,
        ];

        foreach (var change in changes)
        {
            // Binds both changes together, so that they take effect at the same point of the mix.
            using (sound.Together())
            {
                change(music);
                change(voices);
            }
            // At the slowest pitch, 0.7, about seven clicks still fit into this stretch, which the
            // check for more than 5 relies on; a paused pair has none.
            sound.Advance(1.0337);
            var clicks = Clicks(0);
            Assert.Equal(music.IsPlaying, clicks.Count > 5);
            Assert.Equal(clicks.Count, Clicks(1).Count);
            // One frame of difference is allowed, because clicks from different rates can round to
            // different places.
            Assert.All(clicks.Zip(Clicks(1)), pair => Assert.Equal(pair.First, pair.Second, 1.0));
        }
    }

    [Fact]
    public void NothingMovesWhileTheApplicationIsAway()
    {
        var source = Play(TestClips.Silence(10));
        sound.Advance(1);

        sound.IsPaused = true;
        sound.Advance(1);
        Assert.Equal(1, source.Time, 0.0001);

        sound.IsPaused = false;
        sound.Advance(1);
        Assert.Equal(2, source.Time, 0.0001);
    }

    [Fact]
    public void CuttingASoundOffNeverClicks()
    {
        // A constant level, so a jump between neighbours can only come from a cut. Its 2 seconds
        // outlast all the steps below.
        var loud = new AudioClip(
            "loud",
            48000,
            1,
            Enumerable.Repeat((short)20000, 96000).ToArray()
        );
        var source = Play(loud);
        Action[] cuts =
        [
            source.Pause,
            source.UnPause,
            () => source.Time = 0.5,
            () => source.mute = true,
            () => source.mute = false,
            source.Stop,
        ];
        sound.Advance(0.1);
        foreach (var cut in cuts)
        {
            // Carried over from the last mix, so the seam is checked as well. From 0.61 down to
            // silence, at most 0.02 at a time, takes at least 31 steps.
            float before = sound.Mixed[^1];
            cut();
            sound.Advance(0.1);
            foreach (float sample in sound.Mixed)
            {
                Assert.Equal(before, sample, 0.02f);
                before = sample;
            }
        }
    }

    [Fact]
    public void AnotherClipStartsFromItsBeginning()
    {
        var source = Play(TestClips.Silence(10));
        sound.Advance(1);

        source.clip = TestClips.Silence(5);
        Assert.False(source.IsPlaying);
        Assert.Equal(0, source.Time);

        source.Play();
        sound.Advance(0.5);
        Assert.Equal(0.5, source.Time, 0.0001);
    }

    [Fact]
    public void ASourceThatIsSwitchedOffFallsSilent()
    {
        var source = Play(TestClips.Clicks(10, 48000, 0));
        sound.Advance(1);

        source.GameObject.SetActive(false);
        // Must have no effect while the object is switched off.
        source.Play();
        sound.Advance(1);

        Assert.False(source.IsPlaying);
        Assert.Empty(Clicks(0));
    }

    [Fact]
    public void ASteadyFrameAllocatesNothing()
    {
        var source = Play(TestClips.Silence(60, 44100));
        // The runtime itself may allocate once in a while, on a busy machine in any single frame.
        long allocated = long.MaxValue;
        for (int frame = 0; frame < 100; frame++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            sound.Advance(1.0 / 60);
            allocated = Math.Min(allocated, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, allocated);
        // Shows that a playing source was measured and not an idle one.
        Assert.True(source.IsPlaying);
    }

    private AudioSource Play(AudioClip clip)
    {
        var source = Make(clip);
        source.Play();
        return source;
    }

    private static AudioSource Make(AudioClip? clip)
    {
        var source = new GameObject("source").Add<AudioSource>();
        source.clip = clip;
        return source;
    }

    /// <summary>The frames of the mix in which a click is loudest.</summary>
    private List<int> Clicks(int side)
    {
        // The channels alternate, so starting at side and stepping by 2 stays on one of them, and
        // i / 2 is the frame.
        var clicks = new List<int>();
        var mix = sound.Mixed;
        for (int i = side; i < mix.Length; i += 2)
        {
            // Strictly above the next frame but at least level with the one before, so two equal
            // peaks count once, as the later one. A missing neighbour at either end counts as
            // lower.
            bool isPeak =
                (i < 2 || mix[i] >= mix[i - 2]) && (i + 2 >= mix.Length || mix[i] > mix[i + 2]);
            if (mix[i] > 0.2f && isPeak)
                clicks.Add(i / 2);
        }
        return clicks;
    }
}
