/*
 * Tests which zip archives ResourceBundle accepts and how their assets mix with the built-in
 * content. Each test packs an archive named bundle into its temporary folder, opens it with a
 * Resources over the content folder, and then loads through both or expects an exception. A bundle
 * counts as open until Close, so the tests about sharing keep it open, while the Open helper
 * closes it at once.
 */
using System.IO.Compression;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Tests.Storage;

public sealed class ResourceBundleTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void ItsResourcesComeAndGo()
    {
        folder.Write("content/song.txt", "built in");
        var resources = new Resources(folder["content"]);
        Pack("song.txt", "maps/market.txt");

        var bundle = ResourceBundle.Open(resources, folder["bundle"]);

        Assert.Equal(["maps/market.txt", "song.txt"], bundle.Names.Order());
        // Both have a song. The bundle gives its own, while Resources asks the built-in content
        // first and reaches the bundle only for names missing there, such as maps/market.
        Assert.Equal("packed", bundle.Load<TextAsset>("song")!.Text);
        Assert.Equal("built in", resources.Load<TextAsset>("song")!.Text);
        Assert.Equal("packed", resources.Load<TextAsset>("maps/market")!.Text);
        bundle.Close();
        Assert.Null(resources.Load<TextAsset>("maps/market"));
    }

    /// <summary>Both have a file of that name. A file of the game never gets one of the bundle.</summary>
    [Fact]
    public void WhatItsFilesNameIsItsOwn()
    {
        folder.Write("content/words.txt", "built in");
        folder.Write("content/old.list", "words");
        folder.Write("bundle", "");
        using (var archive = ZipFile.Open(folder["bundle"], ZipArchiveMode.Update))
            foreach (var (name, text) in new[] { ("words.txt", "packed"), ("new.list", "words") })
            {
                using var file = new StreamWriter(archive.CreateEntry(name).Open());
                file.Write(text);
            }
        var resources = new Resources(folder["content"]);
        // The loader takes the text of a .list file as the path of another asset. Text is looked
        // up during loading but Later only when called, so Remember must carry along whose file
        // was being loaded. Once the bundle is closed, Later finds the built-in words.
        resources.Register(
            [".list"],
            file => new List(
                resources.Load<TextAsset>(File.ReadAllText(file.FullPath))!.Text,
                ResourceFolder.Remember(() => resources.Load<TextAsset>("words")!.Text)
            )
        );
        var bundle = ResourceBundle.Open(resources, folder["bundle"]);

        var own = resources.Load<List>("new")!;

        Assert.Equal(("packed", "packed"), (own.Text, own.Later()));
        Assert.Equal("built in", resources.Load<List>("old")!.Text);
        bundle.Close();
        Assert.Equal("built in", own.Later());
    }

    [Theory]
    [InlineData("../outside.txt")]
    [InlineData("/outside.txt")]
    [InlineData("a/../../outside.txt")]
    public void NoFileLeadsOutOfIt(string name)
    {
        Pack(name);
        Assert.Throws<InvalidDataException>(() => Open());
    }

    /// <summary>A thousand short names can stand for a hundred thousand folders.</summary>
    [Theory]
    [InlineData(1, 16, true)]
    [InlineData(1, 17, false)]
    [InlineData(130, 15, true)]
    [InlineData(140, 15, false)]
    public void ItHasFewFolders(int count, int depth, bool isFine)
    {
        // No two names share a folder, so 130 times 15 makes 1950 folders, which pass, and 140
        // times 15 makes 2100, which do not. At 6 bytes a file even 140 files have 840 bytes,
        // below the 1000 of Open, so the folders alone decide.
        var names = Enumerable
            .Range(0, count)
            .Select(i => $"{i}/" + string.Concat(Enumerable.Repeat("a/", depth - 1)) + "one.txt");
        Pack([.. names]);
        if (isFine)
            Open();
        else
            Assert.Throws<InvalidDataException>(() => Open());
    }

    [Fact]
    public void ItsFilesAreNotTooLargeTogether()
    {
        // Each has 6 bytes.
        Pack("one.txt", "two.txt");
        Open(mostBytes: 12);
        Assert.Throws<InvalidDataException>(() => Open(mostBytes: 11));
    }

    /// <summary>Nothing packs as well as nothing, and whoever reads it has it in memory several times.</summary>
    [Theory]
    [InlineData("big.txt", 33, false)]
    [InlineData("big.wav", 33, true)]
    [InlineData("big.wav", 129, false)]
    [InlineData("big.webm", 129, true)]
    public void WhatIsReadWholeIsNotTooLarge(string name, int megabytes, bool isFine)
    {
        // The ending of the name decides the limit: 33 megabytes are too many for .txt but fine
        // for .wav, and 129 are too many for .wav but fine for .webm. All stay below the total of
        // 1 << 30.
        const int megabyte = 1 << 20;
        folder.Write("bundle", "");
        using (var archive = ZipFile.Open(folder["bundle"], ZipArchiveMode.Update))
        using (var file = archive.CreateEntry(name, CompressionLevel.Fastest).Open())
            for (int i = 0; i < megabytes; i++)
                file.Write(new byte[megabyte]);
        if (isFine)
            Open(mostBytes: 1 << 30);
        else
            Assert.Throws<InvalidDataException>(() => Open(mostBytes: 1 << 30));
    }

    /// <summary>A few bytes can ask for a gigabyte of memory.</summary>
    [Fact]
    public void ItsPicturesAreNotTooLargeTogether()
    {
        PackPictures(3);
        // The three files have 162 bytes in all, so what is refused here is the 192 million pixels
        // they announce.
        Assert.Throws<InvalidDataException>(() => Open(mostBytes: 1 << 20));

        PackPictures(1);
        var resources = new Resources(folder["content"]);
        // Open bundles count together: two with 64 million pixels each fit, a third gets an
        // IOException, and closing one makes room for it again.
        var open = ResourceBundle.Open(resources, folder["bundle"]);
        ResourceBundle.Open(resources, folder["bundle"]);
        Assert.Throws<IOException>(() => ResourceBundle.Open(resources, folder["bundle"]));
        open.Close();
        ResourceBundle.Open(resources, folder["bundle"]);
    }

    [Fact]
    public void WhatAKilledProgramLeftIsCleared()
    {
        // Stands in the folder's name for a process that is not running, unlike the one whose
        // bundle is open below.
        const int nobody = int.MaxValue;
        var left = Path.Combine(Path.GetTempPath(), $"Lanternfall-bundle-{nobody}-abc");
        Directory.CreateDirectory(Path.Combine(left, "maps"));
        Pack("song.txt");
        var open = ResourceBundle.Open(new Resources(folder["content"]), folder["bundle"]);
        ResourceBundle.ClearLeftBehind();
        Assert.False(Directory.Exists(left));
        Assert.Equal("packed", open.Load<TextAsset>("song")!.Text);
        open.Close();
    }

    [Fact]
    public void AnythingElseIsNoBundle()
    {
        folder.Write("bundle", "no archive");
        Assert.Throws<InvalidDataException>(() => Open());
    }

    private sealed record List(string Text, Func<string> Later);

    private void Pack(params string[] names)
    {
        // Update mode takes an empty file for an empty archive, and writing it anew drops what an
        // earlier call packed.
        folder.Write("bundle", "");
        using var archive = ZipFile.Open(folder["bundle"], ZipArchiveMode.Update);
        foreach (var name in names)
        {
            using var text = new StreamWriter(archive.CreateEntry(name).Open());
            text.Write("packed");
        }
    }

    /// <summary>Of 64 million pixels each.</summary>
    private void PackPictures(int count)
    {
        folder.Write("bundle", "");
        using var archive = ZipFile.Open(folder["bundle"], ZipArchiveMode.Update);
        for (int i = 0; i < count; i++)
        {
            using var picture = new BinaryWriter(archive.CreateEntry(i + ".png").Open());
            picture.Write("BM"u8);
            // A bitmap header without any pixels, 2 + 13 * 4 = 54 bytes long. Width and height are
            // 8000, and 1 | 24 << 16 fills two 16-bit fields at once: one plane and 24 bits per
            // pixel.
            foreach (
                int number in (int[])[54, 0, 54, 40, 8000, 8000, 1 | 24 << 16, 0, 0, 0, 0, 0, 0]
            )
                picture.Write(number);
        }
    }

    private void Open(long mostBytes = 1000) =>
        ResourceBundle
            .Open(new Resources(folder["content"]), folder["bundle"], mostBytes: mostBytes)
            .Close();
}
