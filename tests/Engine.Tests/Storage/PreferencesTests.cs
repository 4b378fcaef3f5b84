/*
 * Checks that preferences outlast restarts, killed programs and damaged disks. A Preferences
 * object holds the values in memory and saves them to a text file that has a copy beside it: a
 * first line that names the format, then JSON objects on lines of their own and lines that start
 * with # for the checksums. A new Preferences on the same path stands for the next run of the
 * game. Many tests save a few times, then damage, exchange or remove the files and look at what
 * the next run finds.
 */
using System.Globalization;
using System.Text;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Tests.Storage;

public sealed class PreferencesTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each one starts with no saved file.
    /// </summary>
    private readonly TemporaryFolder folder = new();

    private string Saved => folder["preferences"];

    public void Dispose() => folder.Dispose();

    [Fact]
    public void KeepsEveryTypeAndValueAcrossRuns()
    {
        // The file is made of lines, so a line break inside a value must not end one. The empty
        // text has to differ from a missing key, which the default "missing" below would reveal.
        var texts = new[] { "", "two\nlines\r\0", "\"quoted\\\" {\"a\":1}", "Đêm đèn lồng 灯 🏮" };
        var numbers = new[]
        {
            1f,
            -0.1f,
            1e-20f,
            3.4e38f,
            float.PositiveInfinity,
            float.NegativeInfinity,
        };
        // German writes -0.1 as -0,1, which would break the JSON. Only the writing happens in that
        // culture; the reading below uses the usual one.
        InCulture(
            "de-DE",
            () =>
            {
                var preferences = new Preferences(Saved);
                preferences.SetInt("least", int.MinValue);
                Each(texts, (key, text) => preferences.SetText(key, text));
                // The n keeps the numbers from taking the keys of the texts, which are also "key
                // 0", "key 1" and so on.
                Each(numbers, (key, number) => preferences.SetFloat("n" + key, number));
                preferences.Save();
            }
        );

        var next = new Preferences(Saved);

        Assert.Equal(int.MinValue, next.GetInt("least"));
        Each(texts, (key, text) => Assert.Equal(text, next.GetText(key, "missing")));
        Each(numbers, (key, number) => Assert.Equal(number, next.GetFloat("n" + key)));
    }

    [Fact]
    public void ReadsOfAnotherTypeGiveTheDefault()
    {
        var preferences = new Preferences(Saved);
        preferences.SetInt("coins", 5);
        // A float with a whole value: stored as a plain 1, it could pass for an int in the next
        // run, and GetInt below would give 1 instead of 7.
        preferences.SetFloat("volume", 1);
        preferences.Save();

        foreach (var now in new[] { preferences, new Preferences(Saved) })
        {
            Assert.Equal(0.5f, now.GetFloat("coins", 0.5f));
            Assert.Equal("none", now.GetText("coins", "none"));
            Assert.Equal(7, now.GetInt("volume", 7));
        }
    }

    [Fact]
    public void DeletedKeysStayDeleted()
    {
        var preferences = new Preferences(Saved);
        preferences.SetInt("one", 1);
        preferences.SetInt("two", 2);
        preferences.SetInt("three", 3);
        preferences.Save();
        preferences.Delete("one");
        preferences.Save();
        Assert.False(new Preferences(Saved).Has("one"));
        Assert.True(new Preferences(Saved).Has("two"));

        // Clearing and setting fall into one save, which has to record both that "two" is gone and
        // that "three" has a new value.
        preferences.DeleteAll();
        preferences.SetInt("three", 4);
        preferences.Save();

        var next = new Preferences(Saved);
        Assert.False(next.Has("two"));
        Assert.Equal(4, next.GetInt("three"));
    }

    [Fact]
    public void AnUnsavedChangeIsNotKept()
    {
        var preferences = new Preferences(Saved);
        preferences.SetInt("coins", 1);
        preferences.Save();
        preferences.SetInt("coins", 2);

        Assert.Equal(1, new Preferences(Saved).GetInt("coins"));
    }

    [Fact]
    public void WhatBelongsTogetherIsSavedInOnePiece()
    {
        var preferences = new Preferences(Saved);
        SaveCoins(preferences, 50);
        preferences.SaveTogether(() =>
        {
            // SaveCoins calls Save, but in here that has to wait: the file says 50 until the
            // outermost action ends, even after the nested one has.
            SaveCoins(preferences, 20);
            preferences.SaveTogether(() => preferences.SetInt("hats", 1));
            Assert.Equal(50, new Preferences(Saved).GetInt("coins"));
            Assert.False(new Preferences(Saved).Has("hats"));
        });

        Assert.Equal(20, new Preferences(Saved).GetInt("coins"));
        Assert.Equal(1, new Preferences(Saved).GetInt("hats"));
    }

    [Fact]
    public void AnActionThatFailsChangesNothing()
    {
        var preferences = new Preferences(Saved);
        SaveCoins(preferences, 50);

        preferences.SaveTogether(() =>
        {
            preferences.SetInt("hats", 1);
            // Only the changes of the failed action are undone: coins go from 1 back to 50 and
            // shoes vanish, while hats, set by the surrounding action before it, stay and are
            // saved with it.
            Assert.Throws<FormatException>(() => preferences.SaveTogether(Fail));
            Assert.Equal(50, preferences.GetInt("coins"));
            Assert.False(preferences.Has("shoes"));
        });
        // Now there is no action around it, and memory and file both have to be as before; hats,
        // which Fail deletes, come back.
        Assert.Throws<FormatException>(() => preferences.SaveTogether(Fail));

        foreach (var now in new[] { preferences, new Preferences(Saved) })
        {
            Assert.Equal(50, now.GetInt("coins"));
            Assert.Equal(["coins", "hats"], now.Keys.Order());
        }

        void Fail()
        {
            // This inner action succeeds, yet its save must not reach the disk, because the action
            // around it fails.
            preferences.SaveTogether(() => SaveCoins(preferences, 1));
            preferences.SetInt("shoes", 2);
            preferences.Delete("hats");
            throw new FormatException();
        }
    }

    /// <summary>A program killed while it saves leaves a part of the last line.</summary>
    [Fact]
    public void AKillWhileSavingLosesOnlyThatSave()
    {
        var preferences = new Preferences(Saved);
        SaveCoins(preferences, 1);
        SaveCoins(preferences, 2);
        var before = File.ReadAllBytes(Saved).Length;
        SaveCoins(preferences, 3);
        var after = File.ReadAllBytes(Saved);

        // Cuts the third save at each of its bytes, from nothing written to all but the last; even
        // then it does not count. The test takes it that this save only appended, so that the
        // first `before` bytes are the file with 2 coins.
        for (var length = before; length < after.Length; length++)
        {
            File.WriteAllBytes(Saved, after[..length]);
            File.WriteAllBytes(SafeFile.CopyOf(Saved), after[..before]);
            var next = new Preferences(Saved);
            Assert.Equal(2, next.GetInt("coins"));
            // The next save has to work after a torn line as well, and must not be read as the
            // rest of it.
            SaveCoins(next, 9);
            Assert.Equal(9, new Preferences(Saved).GetInt("coins"));
        }
    }

    [Fact]
    public void APowerCutLeavesTheLastWholeSave()
    {
        var preferences = new Preferences(Saved);
        SaveCoins(preferences, 1);
        var old = File.ReadAllBytes(Saved);
        SaveCoins(preferences, 2);
        var last = File.ReadAllBytes(Saved);

        // A file can end in zeros when its new length reached the disk but its content did not.
        byte[] withZeros = [.. last, .. new byte[500]];
        // In the last two pairs one file is a save behind; the newer one has to win in either
        // place.
        foreach (var (main, copy) in new[] { (withZeros, withZeros), (old, last), (last, old) })
        {
            File.WriteAllBytes(Saved, main);
            File.WriteAllBytes(SafeFile.CopyOf(Saved), copy);
            Assert.Equal(2, new Preferences(Saved).GetInt("coins"));
        }
    }

    [Fact]
    public void TheLastSaveCountsHoweverShortItsFileIs()
    {
        var preferences = new Preferences(Saved);
        for (var coins = 1; coins <= 5; coins++)
            SaveCoins(preferences, coins);
        var old = File.ReadAllBytes(Saved);
        // A new Preferences writes the file anew with the current state instead of adding to the
        // five saves, which makes it shorter.
        SaveCoins(new Preferences(Saved), 6);
        var last = File.ReadAllBytes(Saved);
        // Holds the premise of the test: the newer file is the shorter one, so a choice by length
        // would give 5.
        Assert.True(last.Length < old.Length);

        foreach (var (main, copy) in new[] { (old, last), (last, old) })
        {
            File.WriteAllBytes(Saved, main);
            File.WriteAllBytes(SafeFile.CopyOf(Saved), copy);
            Assert.Equal(6, new Preferences(Saved).GetInt("coins"));
        }
    }

    /// <summary>Nobody waits for the disk, so a power cut can harm a file that was just written.</summary>
    [Fact]
    public void OnlyOneFileIsWrittenAnewAtATime()
    {
        SaveCoins(new Preferences(Saved), 1);
        var old = File.ReadAllText(Saved);

        SaveCoins(new Preferences(Saved), 2);

        // The first save of a run replaces the main file, while the copy still begins with the
        // text of the run before. If the new file is lost, that text is left.
        Assert.DoesNotContain(old, File.ReadAllText(Saved));
        Assert.StartsWith(old, File.ReadAllText(SafeFile.CopyOf(Saved)));
    }

    [Fact]
    public void FilesThatVanishWhileTheGameRunsComeBackWhole()
    {
        var preferences = new Preferences(Saved);
        preferences.SetInt("hats", 1);
        SaveCoins(preferences, 1);
        File.Delete(Saved);
        File.Delete(SafeFile.CopyOf(Saved));
        // Only coins have changed since the last save, but adding just that to an empty place
        // would lose hats, so the files have to be written in full.
        SaveCoins(preferences, 2);

        Assert.Equal(1, new Preferences(Saved).GetInt("hats"));
        Assert.Equal(2, new Preferences(Saved).GetInt("coins"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("not ours")]
    [InlineData("{\"coins\": 77}")]
    [InlineData("preferences 1")]
    [InlineData("preferences 1\n{\"coins\": 1")]
    [InlineData("preferences 1\n{\"coins\": {}}")]
    [InlineData("preferences 1\n[1]")]
    [InlineData("preferences 1\n{\"coins\": 99999999999}")]
    [InlineData("preferences 1\n{\"#save\": 1.5, \"coins\": 7}")]
    [InlineData("preferences 1\n{\"coins\": \"\\ud800\"}")]
    public void ADamagedFileGivesTheLastGoodState(string damage)
    {
        var preferences = new Preferences(Saved);
        SaveCoins(preferences, 1);
        SaveCoins(preferences, 2);
        File.WriteAllText(Saved, damage);

        var next = new Preferences(Saved);
        // Some of the damaged texts hold JSON that parses, with 77 or 7 coins, and still may not
        // win over the 2 in the copy.
        Assert.Equal(2, next.GetInt("coins"));

        SaveCoins(next, 3);
        Assert.Equal(3, new Preferences(Saved).GetInt("coins"));
    }

    /// <summary>Whatever bit a disk turns, in whichever of the two files.</summary>
    [Fact]
    public void AFlippedBitChangesNothing()
    {
        var preferences = new Preferences(Saved);
        preferences.SetText("name", "Linh Đặng {7}");
        preferences.SetFloat("zoom", 1.25f);
        for (var coins = 1; coins <= 3; coins++)
            SaveCoins(preferences, coins);
        foreach (var path in new[] { Saved, SafeFile.CopyOf(Saved) })
        {
            var whole = File.ReadAllBytes(path);
            // Steps of three touch each byte at least twice and, over three bytes, each position
            // within a byte once. Bit 9, for example, lies in byte 1 and has the mask 2.
            for (var bit = 0; bit < 8 * whole.Length; bit += 3)
            {
                var damaged = whole.ToArray();
                damaged[bit / 8] ^= (byte)(1 << bit % 8);
                File.WriteAllBytes(path, damaged);
                var next = new Preferences(Saved);
                // The whole set of keys is compared, so a flipped letter in a name may not add a
                // key either.
                Assert.Equal(["coins", "name", "zoom"], next.Keys.Order());
                Assert.Equal(
                    ("Linh Đặng {7}", 1.25f, 3),
                    (next.GetText("name"), next.GetFloat("zoom"), next.GetInt("coins"))
                );
            }
            // Made whole again before the other file has its turn, so that one good file is left
            // at any time.
            File.WriteAllBytes(path, whole);
        }
    }

    [Fact]
    public void EachFileFillsTheGapsOfTheOther()
    {
        var preferences = new Preferences(Saved);
        preferences.SetInt("hats", 7);
        SaveCoins(preferences, 1);
        preferences.SetInt("hats", 8);
        preferences.Save();
        SaveCoins(preferences, 5);
        // After these two lines hats 8 is whole only in the copy and coins 5 only in the main
        // file, so the right answer needs both.
        Damage(Saved, "\"hats\":8");
        Damage(SafeFile.CopyOf(Saved), "\"coins\":5");

        var next = new Preferences(Saved);
        Assert.Equal((8, 5), (next.GetInt("hats"), next.GetInt("coins")));

        static void Damage(string path, string part)
        {
            var text = File.ReadAllText(path);
            Assert.Contains(part, text);
            // Turns the last digit into a 9. The line stays good JSON, so nothing in its form
            // gives the damage away.
            File.WriteAllText(path, text.Replace(part, part[..^1] + "9"));
        }
    }

    /// <summary>Also the line that names the format, and the one that has nearly everything.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhereBothFilesAreDamagedNearlyEverythingIsLeft(bool hasSums)
    {
        var preferences = new Preferences(Saved);
        for (int i = 0; i < 100; i++)
            preferences.SetText($"hat {i}", $"worn, \"{i}\" times");
        for (int coins = 1; coins <= 3; coins++)
            SaveCoins(preferences, coins);
        string[] paths = [Saved, SafeFile.CopyOf(Saved)];
        var files = paths.Select(ReadFile).ToArray();
        var chance = new Random(1);
        for (int round = 0; round < 100; round++)
        {
            foreach (var (path, file) in paths.Zip(files))
            {
                // Starts from the undamaged bytes in each round, so the damage does not add up:
                // one bit is wrong in each file. The fixed seed repeats the same places in each
                // run.
                var damaged = file.ToArray();
                damaged[chance.Next(file.Length)] ^= (byte)(1 << chance.Next(8));
                File.WriteAllBytes(path, damaged);
            }
            var next = new Preferences(Saved);
            int left = preferences.Keys.Count(key => Equals(preferences.Find(key), next.Find(key)));
            // There are 101 keys, the 100 hats and coins; at most four of them may be lost or
            // changed.
            Assert.InRange(left, preferences.Keys.Count - 4, preferences.Keys.Count);
        }

        byte[] ReadFile(string path) =>
            Encoding.UTF8.GetBytes(
                string.Join('\n', File.ReadLines(path).Where(line => hasSums || line[0] != '#'))
            );
    }

    [Fact]
    public void SavesThatRanIntoEachOtherLeaveNothingButTheirValues()
    {
        var preferences = new Preferences(Saved);
        for (int coins = 1; coins <= 4; coins++)
            SaveCoins(preferences, coins);
        // Puts each object on the line before it, as if the line breaks between the saves were
        // lost. Both files get this text, so no good copy can help.
        var merged = File.ReadAllText(Saved).Replace("\n{", " {");
        File.WriteAllText(Saved, merged);
        File.WriteAllText(SafeFile.CopyOf(Saved), merged);
        Assert.Equal(["coins"], new Preferences(Saved).Keys);
    }

    /// <summary>The game would else stand still for minutes before its first picture.</summary>
    [Fact]
    public void ALongListThatIsDamagedHoldsNobodyUp()
    {
        var preferences = new Preferences(Saved);
        preferences.SetText(
            "scores",
            string.Concat(Enumerable.Repeat("{\"song\":\"moth\"},", 20_000))
        );
        SaveCoins(preferences, 5);
        foreach (var path in (string[])[Saved, SafeFile.CopyOf(Saved)])
        {
            var file = File.ReadAllText(path);
            // The quote ends the long text early, and what follows holds 20,000 pieces that look
            // like objects. Reading to the end from each of them would take time that grows with
            // the square of the length.
            File.WriteAllText(path, file.Insert(file.IndexOf("moth"), "\""));
        }
        Assert.Equal(5, new Preferences(Saved).GetInt("coins"));
    }

    [Fact]
    public void AFileThatAnotherProgramHoldsIsNotMissing()
    {
        foreach (var name in (string[])["preferences", "preferences.copy"])
            folder.Write(name, "preferences 1\n{\"coins\":5}");
        using (Hold(Saved))
        {
            Assert.Equal(5, new Preferences(Saved).GetInt("coins"));
            // With neither file readable it has to throw: an empty start would look like a first
            // run, and its next save could replace what is there.
            using (Hold(SafeFile.CopyOf(Saved)))
                Assert.Throws<IOException>(() => new Preferences(Saved));
        }

        static FileStream Hold(string path) =>
            new(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
    }

    [Fact]
    public void FilesFromBeforeThereWereChecksumsAreReadAsTheyAre()
    {
        // A later line overrides an earlier one, and null stands for a deleted key, so hats are
        // missing in the end and read as 0.
        folder.Write("preferences", "preferences 1\n{\"coins\":4,\"hats\":1}\n{\"hats\":null}");
        var preferences = new Preferences(Saved);
        Assert.Equal((4, 0), (preferences.GetInt("coins"), preferences.GetInt("hats")));

        SaveCoins(preferences, 5);
        Assert.Equal(5, new Preferences(Saved).GetInt("coins"));
    }

    [Fact]
    public void WithoutAnyGoodCopyStartsEmptyAndKeepsThemAside()
    {
        folder.Write("preferences", "\0\0\0\0");
        folder.Write("preferences.copy", "\0\0\0\0");

        var preferences = new Preferences(Saved);

        Assert.False(preferences.Has("coins"));
        SaveCoins(preferences, 1);
        Assert.Equal(1, new Preferences(Saved).GetInt("coins"));
        // Both unreadable files are still there under other names, one for each, although a save
        // has taken their place.
        Assert.Equal(2, Directory.GetFiles(folder.Path, "*.damaged").Length);
    }

    [Fact]
    public void ChangesWaitUntilTheDiskTakesThem()
    {
        var preferences = new Preferences(folder["data/preferences"]);
        // Opening the preferences must not have made the folder yet, so a file can take its name.
        // The save that it blocks may not throw.
        folder.Write("data", "a file in the folder's place");
        SaveCoins(preferences, 5);
        File.Delete(folder["data"]);

        // Nothing was changed since the failed save, so Save has to know by itself that the disk
        // still lacks something.
        preferences.Save();

        Assert.Equal(5, new Preferences(folder["data/preferences"]).GetInt("coins"));
    }

    [Fact]
    public void ManySavesDoNotLetTheFileGrowForever()
    {
        var preferences = new Preferences(Saved);
        for (var coins = 0; coins < 10_000; coins++)
            SaveCoins(preferences, coins);

        // One line such as {"coins":9999} for each save would come to about 149,000 bytes in all,
        // so the file has to be condensed along the way.
        Assert.InRange(new FileInfo(Saved).Length, 1, 140_000);
        Assert.Equal(9_999, new Preferences(Saved).GetInt("coins"));
    }

    private static void SaveCoins(Preferences preferences, int coins)
    {
        preferences.SetInt("coins", coins);
        preferences.Save();
    }

    /// <summary>
    /// Keys come from the index, so going through the same array again finds each value under the
    /// key it was stored with.
    /// </summary>
    private static void Each<T>(T[] values, Action<string, T> action)
    {
        for (var index = 0; index < values.Length; index++)
            action("key " + index, values[index]);
    }

    private static void InCulture(string name, Action action)
    {
        var usual = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = new CultureInfo(name);
        try
        {
            action();
        }
        finally
        {
            // The thread may run other tests afterwards, so the culture is set back even if the
            // action throws.
            CultureInfo.CurrentCulture = usual;
        }
    }
}
