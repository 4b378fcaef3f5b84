/*
 * Checks the collections that come with the game: that their entries can be shown, that a file can
 * refer to them, and that somebody who has chosen nothing gets the default singers. The kinds are
 * passed to the theory by their English names and looked up again inside the test. Load turns a
 * chosen entry into a character by running its loader on the host and playing frames until it is
 * done.
 */
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Cosmetics;

/// <summary>What players find in the game's own collections.</summary>
public sealed class BuiltInLooksTests : GameTest
{
    /// <summary>All kinds but those in which songs or the player's own singers are chosen.</summary>
    public static readonly TheoryData<string> Kinds =
    [
        .. SkinKinds
            .All.Except([SkinKinds.MyOwn, SkinKinds.Stages, SkinKinds.Songs])
            .Select(kind => kind.English),
    ];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void ShowsEachUnderItsOwnName(string kind)
    {
        // Single also fails when two kinds share an English name, which would make the test data
        // ambiguous.
        var all = SkinKinds.All.Single(one => one.English == kind).All.ToList();

        Assert.True(all.Count > 3, kind);
        Assert.All(all, one => Assert.NotNull(one.Icon));
        Assert.All(all, one => Assert.NotEmpty(one.Name));
        Assert.All(all, one => Assert.True(one.IsCached(), one.Id));
        Assert.Distinct(all.Select(one => one.Id));
    }

    [Fact]
    public void AFileCanNameTheListsOfSeveralKinds()
    {
        File.WriteAllText(
            Path.Combine(World.Data.Path, "set.json"),
            """{ "healthbarsCollection": "healthbars/HealthBarResourceCollection" }"""
        );
        // Adding the data folder as a source of resources lets "set" be found there. The text in
        // its field is itself a resource path, and loading has to turn it into the collection.
        World.Resources.Add(World.Data.Path);
        var set = World.Resources.Load<CustomObjectCollectionManager>("set")!;
        Assert.NotEmpty(set.healthbarsCollection!.Collection);
    }

    /// <summary>
    /// Counts the public fields of SkinKinds, leaving out those that are arrays of kinds. A kind
    /// that is declared but not put into All makes the numbers differ.
    /// </summary>
    [Fact]
    public void EveryKindIsOnTheShelf() =>
        Assert.Equal(
            typeof(SkinKinds).GetFields().Count(field => field.FieldType != typeof(SkinKind[])),
            SkinKinds.All.Length
        );

    [Theory]
    [InlineData(ResourceUnlockType.BY_ADS)]
    [InlineData(ResourceUnlockType.BY_COIN)]
    [InlineData(ResourceUnlockType.BY_GEM)]
    [InlineData(ResourceUnlockType.BY_EVENT)]
    public void EveryWayToWinSomethingOccurs(ResourceUnlockType way) =>
        Assert.Contains(
            SelectedCharacterResource.Instance.resourceManager!.SelectedCharacters,
            one => one.unlockType == way
        );

    [Fact]
    public void WhoChoseNobodyGetsTheUsualSingers()
    {
        var chosen = SelectedCharacterResource.Instance;

        Assert.Equal(
            ["default-bf", "default-gf", "default-op"],
            new[] { chosen.Boyfriend, chosen.Girlfriend, chosen.Opponent }.Select(one =>
                one.Resource.Id
            )
        );
        // The entry's id was checked above. This also loads it, to see that the object behind it
        // exists and bears the same name.
        Assert.Equal("default-bf", Load(chosen.Boyfriend).GameObject.Name);
    }

    private Character Load(SelectedResourceLoader chosen)
    {
        Character? found = null;
        var host = SelectedCharacterResource.Instance;
        var loading = host.StartRoutine(Take());
        while (!loading.IsDone)
        {
            World.Resources.Preloading.Wait();
            Play();
        }
        return found!;

        IEnumerator Take()
        {
            foreach (var step in chosen.Load(host).Steps())
            {
                // Steps that bring no character leave the one found before in place, so waiting
                // steps after the result do not erase it.
                found = (step as LoadedObjectResult)?.Object as Character ?? found;
                yield return step;
            }
        }
    }
}
