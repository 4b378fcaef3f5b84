/*
 * Checks that BinaryDataStorage gives back object graphs, keeps one record per name, and holds on
 * to the old record when a save or the disk fails. The tests share the storage's one Instance,
 * while GameTest gives each a World of its own, whose Data.Path holds the files as name plus
 * ".dat". Several tests reach past the storage to damage, block or cut those files, then ask Load
 * what is left.
 */
using System.Text;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Frame;

public sealed class BinaryDataStorageTests : GameTest
{
    private static readonly BinaryDataStorage Storage = BinaryDataStorage.Instance;

    [Fact]
    public void GivesBackWhatItSaved()
    {
        // The same Note stands in the list twice and is also the next of another, so the record
        // must keep references and not just values.
        var shared = new Note { name = "é\n", at = 1.5f };
        var notes = new List<Note>
        {
            shared,
            new() { lane = -3, isLong = true },
            shared,
        };
        notes[1].times.AddRange([0.25, double.MaxValue]);
        notes[1].next = shared;
        Storage.Save(notes, "song");
        var read = Storage.Load<List<Note>>("song")!;
        Assert.Equivalent(notes, read, strict: true);
        // Equal values would satisfy the line above; this one fails if the storage reads a
        // separate copy for each reference.
        Assert.Same(read[0], read[1].next);
    }

    [Fact]
    public void HoldsOnlyTheLastRecordOfAName()
    {
        // The first record is far longer than the second, so bytes left over from it would show if
        // the file were merely written over.
        Storage.Save(new List<string> { new('x', 5000), "b" });
        Storage.Save(new List<string> { "a" });
        Assert.Equal(["a"], Storage.Load<List<string>>()!);
        Assert.Equal(["a"], Storage.Load<List<string>>("gamedata")!);
    }

    [Fact]
    public async Task WhatIsSavedSoonIsThereAtOnceAndSoonOnTheDisk()
    {
        for (int i = 0; i < 100; i++)
        {
            Storage.SaveSoon(new List<string> { $"{i}" }, "texts");
            Assert.Equal([$"{i}"], Storage.Load<List<string>>("texts")!);
        }
        // A save at once must win over the hundred queued before it: none of them may land on the
        // disk later and bring back "99".
        Storage.Save(new List<string> { "last" }, "texts");
        Storage.SaveSoon(new List<string> { "other" }, "more");
        await World.Resources.Preloading;
        Assert.Equal(["last"], Storage.Load<List<string>>("texts")!);
        Assert.True(File.Exists(Path.Combine(World.Data.Path, "more.dat")));
    }

    [Fact]
    public void KeepsTheOldRecordWhenASaveIsCutShort()
    {
        Storage.Save(new List<string> { "old" }, "texts");
        // A folder in the place of the side file makes the save throw before it can touch
        // texts.dat.
        Directory.CreateDirectory(Path.Combine(World.Data.Path, "texts.dat.new"));
        Assert.ThrowsAny<Exception>(() => Storage.Save(new List<string> { "new" }, "texts"));
        Assert.Equal(["old"], Storage.Load<List<string>>("texts")!);
    }

    /// <summary>Whatever bit a disk turns, and while another program has the file.</summary>
    [Fact]
    public void NeitherADiskNorAnotherProgramTakesWhatWasSaved()
    {
        Storage.Save(new List<string> { "a", "b" }, "texts");
        var path = Path.Combine(World.Data.Path, "texts.dat");
        var whole = File.ReadAllBytes(path);
        // Steps of 3 reach every byte at least twice and, over the bytes, each of the eight bit
        // positions. Bit 9, for one, is bit 1 of byte 1, turned by the mask 2.
        for (int bit = 0; bit < 8 * whole.Length; bit += 3)
        {
            var damaged = whole.ToArray();
            damaged[bit / 8] ^= (byte)(1 << bit % 8);
            File.WriteAllBytes(path, damaged);
            Assert.Equal(["a", "b"], Storage.Load<List<string>>("texts")!);
        }
        // With both the file and its copy held, Load finds nothing. The save made meanwhile must
        // not replace the record, which is there again once the files are let go.
        using (Hold(path))
        using (Hold(SafeFile.CopyOf(path)))
        {
            Assert.Null(Storage.Load<List<string>>("texts"));
            Storage.SaveSoon(new List<string> { "new" }, "texts");
            Storage.Finish();
        }
        Assert.Equal(["a", "b"], Storage.Load<List<string>>("texts")!);

        static FileStream Hold(string path) =>
            new(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
    }

    [Fact]
    public void FindsNoRecordInAnythingElse()
    {
        Storage.Save(new List<string> { "a", "b" }, "texts");
        Assert.Null(Storage.Load<List<Note>>("texts"));
        Assert.Null(Storage.Load<Note>("texts"));
        Assert.Null(Storage.Load<Note>("missing"));
        var path = Path.Combine(World.Data.Path, "texts.dat");
        // Its checksum at the end is written in blanks.
        var whole = File.ReadAllText(path, Encoding.Latin1).TrimEnd(' ', '\t');
        for (int length = 0; length < whole.Length; length++)
        {
            File.WriteAllText(path, whole[..length], Encoding.Latin1);
            // Without this, Load could answer from the whole copy and the cut file would go
            // untested.
            File.Delete(SafeFile.CopyOf(path));
            Assert.Null(Storage.Load<List<string>>("texts"));
        }
    }

    [Theory]
    [InlineData("../outside")]
    [InlineData("/tmp/outside")]
    [InlineData("a/../../outside")]
    public void StaysInsideItsFolder(string name)
    {
        // A name that leads out of the folder throws on saving but reads as a missing record on
        // loading.
        Assert.Throws<ArgumentException>(() => Storage.Save(new Note(), name));
        Assert.Null(Storage.Load<Note>(name));
    }

    public sealed class Note
    {
        public string? name;
        public int lane;
        public float at;
        public bool isLong;
        public List<double> times = [];
        public Note? next;
    }
}
