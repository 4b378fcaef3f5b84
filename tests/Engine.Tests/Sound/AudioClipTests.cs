/*
 * Reads sound files from the Files folder beside this source file and checks timing, length and
 * bad input. The clicks files hold the same 0.4 seconds in three formats, with clicks at 0.1, 0.2
 * and 0.3 seconds, so one set of numbers serves them all.
 */
using System.Runtime.CompilerServices;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Tests.Sound;

public class AudioClipTests
{
    [Theory]
    [InlineData("clicks.ogg")]
    [InlineData("clicks.mp3")]
    [InlineData("clicks.wav")]
    public async Task EveryFormatKeepsTheMomentOfEachSound(string name)
    {
        var clip = await AudioClip.LoadAsync(PathOf(name));

        Assert.NotNull(clip);
        Assert.Equal("clicks", clip.Name);
        Assert.Equal((44100, 1, 0.4), (clip.SampleRate, clip.Channels, clip.Length));
        foreach (int click in new[] { 4410, 8820, 13230 })
        {
            // Quiet shortly before and loud within 8 samples: padding left in by a decoder would
            // push the click out of this window.
            Assert.True(Loudest(clip, click - 100, click - 20) < 5000);
            Assert.True(Loudest(clip, click, click + 8) > 10000);
        }
    }

    /// <summary>Its first frame tells the length of the first song alone, or none at all.</summary>
    [Fact]
    public void JoinedSongsAreHeardToTheEnd()
    {
        byte[] one = File.ReadAllBytes(PathOf("clicks.mp3"));

        var joined = ClipReader.Read("joined", [.. one, .. one])!;

        Assert.InRange(joined.Length, 0.8, 1);
    }

    [Theory]
    [InlineData("clicks.ogg")]
    [InlineData("clicks.mp3")]
    [InlineData("clicks.wav")]
    public void ABrokenFileNeverThrows(string name)
    {
        byte[] whole = File.ReadAllBytes(PathOf(name));
        // The fixed seed makes a failure repeatable. Each run cuts off at least the last byte, may
        // leave none at all, and overwrites up to four.
        var random = new Random(7);
        for (int run = 0; run < 40; run++)
        {
            byte[] broken = whole[..random.Next(whole.Length)];
            for (int i = 0; i < 4 && broken.Length > 0; i++)
                broken[random.Next(broken.Length)] = (byte)random.Next(256);

            // Null is a valid answer and counts as 0; the limit of 60 catches damage that makes a
            // clip claim a huge length.
            Assert.InRange(ClipReader.Read("broken", broken)?.Length ?? 0, 0, 60);
        }
    }

    /// <summary>One that is read again does not need its room twice.</summary>
    [Fact]
    public void SoundsOfOneBundleShareItsRoom()
    {
        // Holds the clip once but not twice. The room goes by path: the same path loads again,
        // while the copy is refused with null, and that refusal leaves the first entry usable.
        var room = new BundleRoom(most: 20_000);
        var copy = Path.GetTempFileName();
        File.Copy(PathOf("clicks.ogg"), copy, overwrite: true);

        Assert.Equal(0.4, AudioClip.Load(PathOf("clicks.ogg"), room)!.Length);
        Assert.Equal(0.4, AudioClip.Load(PathOf("clicks.ogg"), room)!.Length);
        Assert.Null(AudioClip.Load(copy, room));
        Assert.Equal(0.4, AudioClip.Load(PathOf("clicks.ogg"), room)!.Length);
        File.Delete(copy);
    }

    [Fact]
    public void AMissingFileGivesNone() => Assert.Null(AudioClip.Load(PathOf("nothing.ogg")));

    private static int Loudest(AudioClip clip, int start, int end)
    {
        int loudest = 0;
        // The cast below matters: Math.Abs on a short throws for -32768.
        foreach (short sample in clip.Samples[start..end])
            loudest = Math.Max(loudest, Math.Abs((int)sample));
        return loudest;
    }

    private static string PathOf(string name, [CallerFilePath] string here = "") =>
        Path.Combine(Path.GetDirectoryName(here)!, "Files", name);
}
