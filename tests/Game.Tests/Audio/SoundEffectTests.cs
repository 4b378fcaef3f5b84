/*
 * Covers sound that follows from something else: clips started by a screen, bars and beats drawn
 * from playing music, and the click of a button. The music tests build their waves by hand, so
 * that the pitch and the moment to be found are known beforehand. Frames run by Play move both the
 * sound and the components that listen to it.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Tests.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Tests.Audio;

public sealed class SoundEffectTests : GameTest
{
    /// <summary>
    /// Exactly 10 seconds still counts as an effect; only a longer clip becomes the background
    /// music. The empty entry in the list must be passed over.
    /// </summary>
    [Theory]
    [InlineData(10, false)]
    [InlineData(10.1, true)]
    public void OnlyLongClipsAreMusic(double length, bool isMusic)
    {
        var clip = TestClips.Silence(length);
        new GameObject("screen").Add(new PlaySoundOnEnable { listAudioClip = [null, clip] });
        Play(30);
        Assert.Equal(isMusic ? clip : null, AudioManager2.Instance.GetBgmClip());
    }

    /// <summary>
    /// A low tone belongs to the first bar and a high one to the last.
    /// </summary>
    [Theory]
    [InlineData(60, 0)]
    [InlineData(12000, AudioProcessor.Bands - 1)]
    public void BarsRiseWithTheirPartOfTheSound(double frequency, int band)
    {
        var samples = new short[48000];
        // One second of a pure tone close to full strength, which outlasts the 30 frames played
        // below.
        for (int i = 0; i < samples.Length; i++)
            samples[i] = (short)(30000 * Math.Sin(2 * Math.PI * frequency * i / 48000));
        var source = new GameObject("music").Add<AudioSource>();
        source.clip = new AudioClip("tone", 48000, 1, samples);
        source.Play();
        source.GameObject.Add<AudioProcessor>();
        var bars = Enumerable
            .Range(0, AudioProcessor.Bands)
            .Select(i => new GameObject($"bar {i}"))
            .ToList();
        new GameObject("bars").Add(
            new SpectrumEffects
            {
                cubeList = bars,
                height = 5,
                width = 1,
            }
        );

        Play(30);

        Assert.Same(bars[band], bars.MaxBy(bar => bar.Transform.LocalScale.Y));
        Assert.InRange(bars[band].Transform.LocalScale.Y, 3, 5);
        // The bar at the opposite end must stay low, so a rise of all the bars together does not
        // pass.
        Assert.InRange(bars[AudioProcessor.Bands - 1 - band].Transform.LocalScale.Y, 0, 0.5f);
    }

    [Fact]
    public void ABeatIsToldWhenItIsHeard()
    {
        const int rate = 48000;
        var samples = new short[rate * 2];
        // Silence but for a fifth of a second of a 70 Hz tone, starting at sample 24000, which is
        // 0.5 seconds in.
        for (int i = 0; i < rate / 5; i++)
            samples[rate / 2 + i] = (short)(30000 * Math.Sin(2 * Math.PI * 70 * i / rate));
        var source = new GameObject("music").Add<AudioSource>();
        source.clip = new AudioClip("drum", rate, 1, samples);
        var beats = new List<double>();
        source.GameObject.Add<AudioProcessor>().onBeat.Add(() => beats.Add(source.Time));
        source.Play();

        Play(60);

        // One beat for the whole tone, told at most 0.03 seconds after it begins; neither its
        // length nor its end may count as another.
        Assert.InRange(Assert.Single(beats), 0.5, 0.53);
    }

    /// <summary>The button's own sound gives way to that of what it does.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APressIsHeardOnce(bool hasOwnSound)
    {
        var screen = Screens.AddCanvas("screen");
        var button = screen.AddButton("Play", new(200, 60), Skin.Amber);
        if (hasOwnSound)
            button.Clicked.Bind(() => AudioManager2.Instance.PlaySFX("confirmMenu"));
        Play();
        int before = Sounds();
        button.Press();
        // Counted right after the press with no frame between, so no sound can run out in the
        // meantime and hide a second one.
        Assert.Equal(before + 1, Sounds());
    }

    /// <summary>
    /// Counts every playing source of the manager, music included, so only the difference between
    /// two counts has a meaning.
    /// </summary>
    private static int Sounds() =>
        AudioManager2
            .Instance.GameObject.Components.OfType<AudioSource>()
            .Count(one => one.IsPlaying);
}
