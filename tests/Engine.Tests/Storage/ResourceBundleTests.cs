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
        Assert.Equal("packed", bundle.Load<TextAsset>("song")!.Text);
        Assert.Equal("built in", resources.Load<TextAsset>("song")!.Text);
        Assert.Equal("packed", resources.Load<TextAsset>("maps/market")!.Text);
        bundle.Close();
        Assert.Null(resources.Load<TextAsset>("maps/market"));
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

    [Fact]
    public void ItsFilesAreNotTooLargeTogether()
    {
        // Each has 6 bytes.
        Pack("one.txt", "two.txt");
        Open(mostBytes: 12);
        Assert.Throws<InvalidDataException>(() => Open(mostBytes: 11));
    }

    /// <summary>A few bytes can ask for a gigabyte of memory.</summary>
    [Fact]
    public void ItsPicturesAreNotTooLargeTogether()
    {
        folder.Write("bundle", "");
        using (var archive = ZipFile.Open(folder["bundle"], ZipArchiveMode.Update))
            for (int i = 0; i < 3; i++)
            {
                using var picture = new BinaryWriter(archive.CreateEntry(i + ".png").Open());
                picture.Write("BM"u8);
                foreach (
                    int number in (int[])[54, 0, 54, 40, 8000, 8000, 1 | 24 << 16, 0, 0, 0, 0, 0, 0]
                )
                    picture.Write(number);
            }
        Assert.Throws<InvalidDataException>(() => Open(mostBytes: 1 << 20));
    }

    [Fact]
    public void WhatAKilledProgramLeftIsCleared()
    {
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

    private void Pack(params string[] names)
    {
        folder.Write("bundle", "");
        using var archive = ZipFile.Open(folder["bundle"], ZipArchiveMode.Update);
        foreach (var name in names)
        {
            using var text = new StreamWriter(archive.CreateEntry(name).Open());
            text.Write("packed");
        }
    }

    private void Open(long mostBytes = 1000) =>
        ResourceBundle
            .Open(new Resources(folder["content"]), folder["bundle"], mostBytes: mostBytes)
            .Close();
}
