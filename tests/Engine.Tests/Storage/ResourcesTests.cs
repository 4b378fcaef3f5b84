/*
 * Tests how Resources turns a path without an ending into an asset, and how long it keeps that
 * asset. Each test writes small files into a temporary folder, points a Resources at it, and
 * registers loaders of its own where plain text is not enough. Loading twice must give the same
 * object while it is kept, and whatever can't be found or read must give null, not an exception.
 */
using System.Runtime.CompilerServices;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Tests.Storage;

public sealed class ResourcesTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void TheSamePathGivesTheSameNamedObject()
    {
        folder.Write("content/Level/tutorial.json", "{}");
        var resources = new Resources(folder["content"]);

        var tutorial = resources.Load<TextAsset>("Level/tutorial");

        Assert.Equal("{}", tutorial!.Text);
        Assert.Equal("tutorial", tutorial.Name);
        Assert.Same(tutorial, resources.Load<TextAsset>("Level/tutorial"));
    }

    [Fact]
    public void AFolderGivesAllOfAKindInOrder()
    {
        // Written in reverse, so the order must come from the names. The picture is of another
        // kind, and Songster.txt only shares the first letters of the folder's name.
        folder.Write("content/Songs/second.json", "2");
        folder.Write("content/Songs/first.txt", "1");
        folder.Write("content/Songs/picture.png", "");
        folder.Write("content/Songster.txt", "none");
        var songs = new Resources(folder["content"]).LoadAll<TextAsset>("Songs");
        Assert.Equal(["1", "2"], songs.Select(song => song.Text));
    }

    [Fact]
    public void KeepsWhatIsInUseAndForgetsTheRestAfterAFewScenes()
    {
        folder.Write("content/used.txt", "used");
        folder.Write("content/left.txt", "left");
        var resources = new Resources(folder["content"]);
        var used = resources.Load<TextAsset>("used");
        var left = LoadAndLeave(resources);

        // The first change of scene still leaves the asset referenced, so a collection can't take
        // it; the second lets go of it. The used one survives because this method holds it until
        // the assertion below, and the forgotten one is simply read again.
        resources.ChangeScene();
        GC.Collect();
        Assert.True(left.IsAlive);
        resources.ChangeScene();
        GC.Collect();

        Assert.False(left.IsAlive);
        Assert.Same(used, resources.Load<TextAsset>("used"));
        Assert.Equal("left", resources.Load<TextAsset>("left")!.Text);
    }

    /// <summary>
    /// Must not be inlined: the asset could then stay referenced from the test's own frame, and the
    /// collector would never free it.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference LoadAndLeave(Resources resources) =>
        new(resources.Load<TextAsset>("left"));

    [Theory]
    [InlineData("level/tutorial")]
    [InlineData("Level/Tutorial")]
    [InlineData("Level/missing")]
    [InlineData("Level")]
    [InlineData("")]
    [InlineData("../secret")]
    [InlineData("Level/../../secret")]
    [InlineData("link/secret")]
    public void WhatIsNotThereIsNone(string path)
    {
        folder.Write("content/Level/tutorial.json", "{}");
        folder.Write("secret.json", "{}");
        // The link leads to the parent of content, where secret.json lies. All three paths to the
        // secret therefore name a file that exists, and null shows that they are refused. The
        // first two paths differ from the real one only in case, which must count even where the
        // file system ignores it.
        Directory.CreateSymbolicLink(folder["content/link"], folder.Path);

        Assert.Null(new Resources(folder["content"]).Load<TextAsset>(path));
    }

    [Fact]
    public void TheKindDecidesWhichFileIsMeant()
    {
        folder.Write("wick.json", "text");
        folder.Write("wick.sheet.json", "sheet");
        var resources = new Resources(folder.Path);
        // The part after # reaches the loader as file.Part and becomes the asset's name. It also
        // belongs to the asset's identity, so two parts of one sheet are two objects.
        resources.Register([".picture", ".sheet.json"], file => new Sprite(file.Part));

        Assert.Equal("text", resources.Load<TextAsset>("wick")!.Text);
        var sprite = resources.Load<Sprite>("wick#idle_03")!;
        Assert.Equal(("idle_03", "idle_03"), (sprite.Part, sprite.Name));
        Assert.NotSame(sprite, resources.Load<Sprite>("wick#idle_04"));
    }

    [Fact]
    public void RemovingAFolderLeavesItsAssetsAlive()
    {
        folder.Write("content/song.txt", "built in");
        folder.Write("bundle/song.txt", "downloaded");
        folder.Write("bundle/stage.txt", "downloaded");
        var resources = new Resources(folder["content"]);
        var bundle = resources.Add(folder["bundle"]);
        var stage = resources.Load<TextAsset>("stage")!;
        Assert.Equal("built in", resources.Load<TextAsset>("song")!.Text);

        // The stage is still referenced here, yet it must no longer be found by its path once its
        // folder is removed. Its text is already in memory, so deleting the file does not harm it.
        resources.Remove(bundle);
        Directory.Delete(folder["bundle"], recursive: true);

        Assert.Equal("downloaded", stage.Text);
        Assert.Null(resources.Load<TextAsset>("stage"));
    }

    [Fact]
    public void ABrokenOrCircularFileIsNone()
    {
        folder.Write("broken.sheet.json", "");
        folder.Write("circle.sheet.json", "");
        var resources = new Resources(folder.Path);
        // The files are empty because this loader never reads them. It throws for one and asks for
        // the very asset being loaded for the other; both must end in null, the second without
        // endless recursion.
        resources.Register<Sprite>(
            [".sheet.json"],
            file =>
                file.Name == "broken"
                    ? throw new FormatException()
                    : resources.Load<Sprite>(file.Path)
        );

        Assert.Null(resources.Load<Sprite>("broken"));
        Assert.Null(resources.Load<Sprite>("circle"));
    }

    [Fact]
    public void ARecordFindsItsAssets()
    {
        // The fields of the records bear the names of these keys. Where a field is an asset, the
        // string is its path, and it gets the same shared object that Load gives.
        folder.Write("frames/all.json", """{ "first": { "id": "gold", "text": "frames/gold" } }""");
        folder.Write("frames/gold.txt", "shiny");
        var resources = new Resources(folder.Path);
        resources.RegisterRecord<Frames>();

        var frames = resources.Load<Frames>("frames/all")!;

        Assert.Equal(("all", "gold"), (frames.Name, frames.first.id));
        Assert.Same(resources.Load<TextAsset>("frames/gold"), frames.first.text);
    }

    [Fact]
    public void ThreadsThatLoadAtOnceShareTheObject()
    {
        folder.Write("song.txt", "text");
        var resources = new Resources(folder.Path);
        var found = new TextAsset?[8];

        Parallel.For(0, found.Length, i => found[i] = resources.Load<TextAsset>("song"));

        Assert.All(found, asset => Assert.Same(found[0], asset));
    }

    private sealed class Sprite(string part) : Asset
    {
        public string Part => part;
    }

    private sealed class Frames : Asset
    {
        public Frame first = new();
    }

    private sealed class Frame
    {
        public string id = "";
        public TextAsset? text = null;
    }
}
