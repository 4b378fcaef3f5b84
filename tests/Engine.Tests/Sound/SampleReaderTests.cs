using System.Runtime.CompilerServices;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;

namespace Lanternfall.Engine.Tests.Sound;

/// <summary>Music that stays packed sounds from every place on as if it had been unpacked whole.</summary>
public class SampleReaderTests
{
    private const int Part = 700;

    private static readonly byte[] File = System.IO.File.ReadAllBytes(PathOf("steps.ogg"));
    private readonly AudioClip whole = ClipReader.Read("whole", File)!;
    private readonly AudioClip packed = new("packed", PackedMusic.Find(File)!);

    [Fact]
    public void AllOfItIsTheSame()
    {
        Assert.Null(whole.Packed);
        Assert.Equal(whole.Frames, packed.Frames);
        Assert.Equal(whole.Samples, packed.Samples);
    }

    /// <summary>The thread that reads ahead gets its turn at any moment.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void SoIsEachPartWhereverOneJumps(bool readsAhead)
    {
        using var reader = new SampleReader(packed);
        var ahead = new Thread(() =>
        {
            while (Volatile.Read(ref readsAhead))
                reader.ReadAhead();
        });
        ahead.IsBackground = true;
        ahead.Start();
        var random = new Random(11);
        long place = 0;
        for (int run = 0; run < 600; run++)
        {
            // Mostly on, past the end too, but also to the beginning and elsewhere.
            place =
                run % 50 == 0 ? 0
                : run % 3 == 0 ? random.Next(packed.Frames)
                : place + Part;
            AssertSame(reader, place);
        }
        Volatile.Write(ref readsAhead, false);
        ahead.Join();
    }

    [Fact]
    public void TwoWhoListenDoNotDisturbEachOther()
    {
        using var first = new SampleReader(packed);
        using var second = new SampleReader(packed);
        for (int run = 0; run < 40; run++)
        {
            AssertSame(first, run * Part);
            AssertSame(second, packed.Frames - run * Part);
        }
        second.Dispose();
        Assert.False(second.ReadAhead());
    }

    /// <summary>Whoever plays it hears the same too: with jumps, other speeds, pauses and round and round.</summary>
    [Fact]
    public void ASourceMixesTheSame()
    {
        Assert.Equal(Mix(whole), Mix(packed));

        static float[] Mix(AudioClip clip)
        {
            var world = new World();
            var source = new GameObject("music").Add(new AudioSource { clip = clip, loop = true });
            var heard = new List<float>();
            Action[] changes =
            [
                () => source.Play(),
                () => source.Time = 4.9,
                () => source.pitch = 1.25f,
                source.Pause,
                source.UnPause,
                () => source.Time = 1.3,
            ];
            foreach (var change in changes)
            {
                change();
                for (int frame = 0; frame < 80; frame++)
                {
                    world.Sound.Advance(1.0 / 60);
                    heard.AddRange(world.Sound.Mixed);
                }
            }
            world.Close();
            return [.. heard];
        }
    }

    /// <summary>Zeros are what a disk leaves, and a download that broke off and went on elsewhere leaves nothing.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(3000, false)]
    [InlineData(3000, true)]
    public void WhatIsDamagedIsSilentAndAllElseInItsTime(int length, bool isCutOut)
    {
        var damage = new byte[isCutOut ? 0 : length];
        byte[] file = [.. File[..15_000], .. damage, .. File[(15_000 + length)..]];
        var told = new List<string>();
        Log.Written += Listen;
        var damaged = ClipReader.Read("a torn song", file)!;
        var heard = damaged.Samples;
        Log.Written -= Listen;

        Assert.Equal(whole.Frames, damaged.Frames);
        int same = heard.CommonPrefixLength(whole.Samples);
        int last = heard.Length - 1;
        while (heard[last] == whole.Samples[last])
            last--;
        Assert.InRange(same, heard.Length / 4, heard.Length / 2);
        Assert.InRange(last, same, heard.Length * 3 / 4);
        Assert.Equal(-1, heard[same..last].IndexOfAnyExcept((short)0));
        Assert.Single(told);

        void Listen(LogLevel level, string text)
        {
            if (text.Contains("a torn song"))
                told.Add(text);
        }
    }

    /// <summary>As one that was recorded from a broadcast does: places in it would be told wrongly.</summary>
    [Fact]
    public void OneThatCountsOnFromALongerOneIsNotKeptPacked()
    {
        Assert.NotNull(PackedMusic.Find(File));
        Assert.Null(PackedMusic.Find(WithoutPages(2, 5)));
    }

    /// <summary>Some programs let the time in a file jump a little where they have left out nothing that was heard.</summary>
    [Fact]
    public void OnlyWhereAPageIsMissingMusicIsSilent()
    {
        Assert.False(PackedMusic.Find(System.IO.File.ReadAllBytes(PathOf("skips.ogg")))!.IsDamaged);
        Assert.True(PackedMusic.Find(WithoutPages(4, 5))!.IsDamaged);
    }

    /// <summary>A small file could else hold up each frame for seconds.</summary>
    [Fact]
    public void NorIsOneThatConsistsOfGaps()
    {
        int last = File.AsSpan().LastIndexOf("OggS"u8);
        byte[] page = [.. File[last..], 0];
        Assert.NotNull(PackedMusic.Find([.. File, .. Repeat(10)]));
        Assert.Null(PackedMusic.Find([.. File, .. Repeat(1100)]));

        IEnumerable<byte> Repeat(int times) =>
            Enumerable.Repeat(page, times).SelectMany(one => one);
    }

    private static byte[] WithoutPages(int first, int next)
    {
        int[] pages = [.. Enumerable.Range(0, File.Length).Where(IsPage)];
        return [.. File[..pages[first]], .. File[pages[next]..]];

        static bool IsPage(int place) => File.AsSpan(place).StartsWith("OggS"u8);
    }

    private void AssertSame(SampleReader reader, long place)
    {
        var part = new short[Part * packed.Channels];
        reader.Read(place, part);
        var expected = new short[part.Length];
        for (int i = 0; i < part.Length; i++)
        {
            int frame = (int)((place + i / packed.Channels) % packed.Frames);
            expected[i] = whole.Samples[frame * packed.Channels + i % packed.Channels];
        }
        Assert.Equal(expected, part);
    }

    private static string PathOf(string name, [CallerFilePath] string here = "") =>
        Path.Combine(Path.GetDirectoryName(here)!, "Files", name);
}
