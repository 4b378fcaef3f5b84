/*
 * Checks the register of open bundles in AssetBundleCenter: one bundle per path and per content,
 * closing along with scenes unless isManualRelease is set, and emptying it as a whole. Synchronous
 * loads return the bundle. Asynchronous ones are routines that report through a callback, which
 * Load drives frame by frame. The bundle files are written to the test world's data folder first.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Tests.Content;

public sealed class AssetBundleCenterTests : GameTest
{
    private static AssetBundleCenter Center => AssetBundleCenter.Instance;

    private string Song => World.Data.Path + "/bundles/song";

    [Fact]
    public void OpensAFileOnceHoweverOftenItIsAskedFor()
    {
        BundleFile.Write(Song, "maps/song");
        ResourceBundle? later = null;

        var first = Center.LoadLocalAssetBundle(Song, isManualRelease: true);
        var again = Center.LoadLocalAssetBundleAsync(Song, true, "", bundle => later = bundle);

        // The path is already open, so the routine ends at its first step, and the callback has
        // run by then.
        Assert.False(again.MoveNext());
        Assert.NotNull(first);
        Assert.Same(first, later);
    }

    [Fact]
    public void AFileWithTheSameContentTakesThePlaceOfTheFirst()
    {
        BundleFile.Write(Song, "maps/song");
        File.Copy(Song, Song + "-copy");

        var first = Center.LoadLocalAssetBundle(Song, isManualRelease: true)!;
        var stage = first.Load<Template>("maps/song")!;
        var copy = Load(Song + "-copy");

        // Loading the copy closes the first bundle and drops its path from the register, yet a
        // template taken from it earlier can still be copied.
        Assert.Equal((false, true), (first.IsOpen, copy!.IsOpen));
        Assert.Equal([Song + "-copy"], Center.GetLoadedAssetBundlePaths());
        Assert.NotNull(stage.Copy());
    }

    [Theory]
    [InlineData("")]
    [InlineData("no bundle at all")]
    public void WhatIsNoBundleGivesNone(string content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Song)!);
        File.WriteAllText(Song, content);

        Assert.Null(Load(Song));
        Assert.Null(Center.LoadLocalAssetBundle(Song, isManualRelease: false));
        Assert.Null(Load(Song + "-missing"));
        Assert.Empty(Center.GetLoadedAssetBundlePaths());
    }

    [Fact]
    public void ABundleGoesWithItsSceneUnlessSomebodyKeepsIt()
    {
        World.Scenes.Define(new("Menu", _ => { }));
        World.Scenes.Define(new("Game", _ => { }));
        Go("Menu");
        var passing = Center.LoadLocalAssetBundle(BundleFile.Write(Song, "a"), false)!;
        var kept = Center.LoadLocalAssetBundle(BundleFile.Write(Song + "2", "b"), true)!;

        // The scene that asked for it leaves it for the next one of its name.
        Go("Game");
        Assert.True(passing.IsOpen);
        // The bundle outlived the first move away from Menu; it has to be gone once Menu has come
        // up again and been left a second time.
        Go("Menu");
        Go("Game");

        Assert.Equal((false, true), (passing.IsOpen, kept.IsOpen));
    }

    [Fact]
    public void TheWholeRegisterCanBeEmptied()
    {
        Center.LoadLocalAssetBundle(BundleFile.Write(Song, "a"), true);
        var closed = Center.LoadLocalAssetBundle(BundleFile.Write(Song + "2", "b"), true)!;
        closed.Close();

        // Only the bundle still open is counted, but the closed one leaves the register too, so
        // nothing is left to clean up.
        Assert.Equal(1, Center.UnloadAllAssetBundles());
        Assert.Equal(0, Center.CleanupInvalidReferences());
        Assert.False(Center.UnloadAssetBundle(Song));
    }

    /// <summary>
    /// Runs the asynchronous load to its end. A separate isDone is needed because null is a valid
    /// answer, for a file that is no bundle.
    /// </summary>
    private ResourceBundle? Load(string path)
    {
        ResourceBundle? loaded = null;
        bool isDone = false;
        Center.StartRoutine(
            Center.LoadLocalAssetBundleAsync(
                path,
                true,
                "",
                bundle => (loaded, isDone) = (bundle, true)
            )
        );
        for (int i = 0; i < 1000 && !isDone; i++)
        {
            World.Resources.Preloading.Wait(TestContext.Current.CancellationToken);
            Play();
        }
        Assert.True(isDone);
        return loaded;
    }

    private void Go(string scene)
    {
        World.Scenes.Load(scene);
        // The scene change is asked for first and carried out by the frame played here.
        Play();
    }
}
