/*
 * Follows wearable objects and collections from their sources, which are built-in resources,
 * streaming assets and downloaded bundles, to the caller. Pack puts a zip archive where the loader
 * for Address looks for its local copy, so a test needs no network. Run plays a load as a routine
 * of the host and lists what came out, while Finish plays frames until a condition holds. Loaders
 * report in two ways, by the steps they yield and by callbacks, and the tests look at both.
 */
using System.IO.Compression;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Content;

/// <summary>Things to wear come from the first source that has them.</summary>
public sealed class ObjectLoaderTests : GameTest
{
    /// <summary>
    /// The path after the host name, things/mila, is also the path of the local copy below the
    /// downloads folder. Pack relies on this, so change both together.
    /// </summary>
    private const string Address = "https://content.example/things/mila";

    private static Component host => CoroutineFunction.Instance;

    [Fact]
    public void TakesTheFirstSourceThatHasIt()
    {
        // The order of the Add calls is the order of preference: nell could be loaded too, but
        // must not appear since wick comes first.
        var chain = ResourceCollectionLoader
            .Create(host)
            .Add(new StreamingAssetObjectLoader("wick", "characters"))
            .Add(new ResourcesObjectLoader("characters/wick/wick"))
            .Add(new ResourcesObjectLoader("characters/nell/nell"));

        Assert.Equal(["wick"], Run(chain.Load<Character>()));

        var told = new List<string>();
        chain.LoadCallbacks<Character>(
            one => told.Add(one!.GameObject.Name),
            () => told.Add("none")
        );
        Finish(() => told.Count > 0);
        // The first callback has already ended the wait. Five more frames give a second, unwanted
        // one time to show up.
        Play(5);
        Assert.Equal(["wick"], told);
    }

    [Fact]
    public void TellsOnceThatNoSourceHasIt()
    {
        // The first path tries to climb out of the characters folder and the second names nobody.
        // Both count as a source without the object, and the chain reports one failure, not one
        // for each source.
        var chain = ResourceCollectionLoader
            .Create(host)
            .Add(new ResourcesObjectLoader("characters/../../secret"))
            .Add(new ResourcesObjectLoader("characters/nobody"));

        Assert.Equal(["none"], Run(chain.Load<Character>()));

        int failures = 0;
        chain.LoadCallbacks<Character>(_ => { }, () => failures++);
        Finish(() => failures > 0);
        Play(5);
        Assert.Equal(1, failures);
    }

    /// <summary>
    /// Names are matched without regard to case. The bundle holds only mila, so asking it for wick
    /// fails, although the game has a wick of its own.
    /// </summary>
    [Theory]
    [InlineData("mila", "mila")]
    [InlineData("MILA", "mila")]
    [InlineData("wick", "none")]
    public void BringsWhatADownloadedBundleHolds(string wanted, string found)
    {
        Pack("chars/mila.object.json", """{ "components": [{ "type": "Character" }] }""");

        Assert.Equal(
            [found],
            Run(new RemoteBundleLoader(Address, wanted, true, false).Load<Character>())
        );
    }

    /// <summary>
    /// Nothing is packed in this test. The cases are an address without a copy, no address and no
    /// name.
    /// </summary>
    [Theory]
    [InlineData("https://content.example/nothing/here", "mila")]
    [InlineData("", "mila")]
    [InlineData(Address, "")]
    public void FailsWithoutACopyOrAName(string address, string name)
    {
        int failures = 0;
        var loader = new RemoteBundleLoader(address, name, true, false);

        // A failure is told twice over, as a yielded step and through the callback, and the
        // callback must come just once.
        Assert.Equal(["none"], Run(loader.Load<Character>(null, () => failures++)));
        Assert.Equal(1, failures);
    }

    [Fact]
    public void ANewerCollectionTakesThePlaceOfTheBuiltInOne()
    {
        Pack(
            "HealthBarResourceCollection.json",
            """
            { "collection": [
                { "id": "default-health-bar", "canUnlockByAds": false },
                { "id": "moss", "Name": "Moss", "canUnlockByAds": false }
            ] }
            """
        );
        // The variable is still null when Load is called on it, which works only because Load is
        // an extension method. The collection arrives through the callback.
        HealthBarCollection? newer = null;
        Run(
            newer.Load<HealthBarCollection>(
                "healthbarresourcecollection",
                Address,
                one => newer = one,
                null
            )
        );
        SelectedHealthBarResource.Instance.OnCollectionLoaded(newer);

        Assert.Equal(
            ["default-health-bar", "moss"],
            SelectedHealthBarResource.Instance.All.Select(one => one.Id)
        );
        // Neither entry can be unlocked by ads, yet the first is free and the second is not, so
        // that flag alone does not decide it.
        Assert.True(UnlockRules.IsFree(newer!.Collection[0]));
        Assert.False(UnlockRules.IsFree(newer.Collection[1]));
    }

    [Fact]
    public void AnOldListIsGoodWhenNoneCanBeHad()
    {
        // No server is expected to answer here, but the path is still things/mila, so the address
        // leads to the packed copy.
        GameConfig.HEALTHBAR_CLOUD_URL = "http://127.0.0.1:9/things/mila";
        Pack("HealthBarResourceCollection.json", """{ "collection": [{ "id": "moss" }] }""");
        // The copy has to look old, or it could be used without a try at the download. This must
        // come after Pack, which writes the file.
        File.SetLastWriteTimeUtc(
            Path.Combine(World.Data.Path, "downloads/things/mila"),
            new(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc)
        );

        var bars = SelectedHealthBarResource.Instance;
        var loading = bars.StartRoutine(bars.DownloadCollectionCor());
        Finish(() => loading.IsDone);

        Assert.Equal(["moss"], bars.All.Select(one => one.Id));
    }

    /// <summary>It could write any preference: coins, for one.</summary>
    [Fact]
    public void NoFileCanMakeASwitchOfTheSettings()
    {
        Pack(
            "chars/mila.object.json",
            """{ "components": [{ "type": "Character" }, { "type": "Setting" }] }"""
        );
        Character? mila = null;
        Run(
            new RemoteBundleLoader(Address, "mila", true, false).Load<Character>(one => mila = one)
        );

        // The character itself loads, so the file was read and only the component of type Setting
        // was left out.
        Assert.Null(mila!.Get<Setting>());
    }

    /// <summary>Puts a bundle where a download would have left it.</summary>
    private void Pack(string name, string text)
    {
        var path = Path.Combine(World.Data.Path, "downloads/things/mila");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // Create mode throws when the file exists, so a test can pack only once. On return the
        // writer is closed before the archive, as the entry must be complete when the archive is
        // finished.
        using var bundle = ZipFile.Open(path, ZipArchiveMode.Create);
        using var file = new StreamWriter(bundle.CreateEntry(name).Open());
        file.Write(text);
    }

    /// <summary>The names of what a load yields, "none" for a failure.</summary>
    private List<string> Run(IEnumerator loading)
    {
        var results = new List<string>();
        var routine = host.StartRoutine(Follow());
        Finish(() => routine.IsDone);
        return results;

        // Passes each step on to the host, which can then wait for it as usual, and notes the
        // results on the way. An object that is no component is listed as "asset".
        IEnumerator Follow()
        {
            foreach (var step in loading.Steps())
            {
                if (step is LoadedObjectResult result)
                    results.Add((result.Object as Component)?.GameObject.Name ?? "asset");
                else if (step is LoadFailedResult)
                    results.Add("none");
                yield return step;
            }
        }
    }

    private void Finish(Func<bool> isDone)
    {
        // There is no limit on the frames, so the condition must come true in the end, also when a
        // load fails.
        while (!isDone())
        {
            World.Resources.Preloading.Wait();
            Play();
        }
    }
}
