/*
 * Checks that collections from the test server add a new thing at the end of the game's own, and
 * that this thing can be loaded and built. A case first points the game at Content, then lets
 * Finish run the download, and Load turns the last entry into a game object. The components and
 * pictures on that object show whether it was built.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Tests.Backend;

namespace Lanternfall.Game.Tests.Cosmetics;

/// <summary>A list from the network brings things that the game does not have. They come when they are worn.</summary>
public sealed class DownloadedLooksTests : OnlineTest
{
    private string Content => Server.Address + "/content/";

    [Fact]
    public void ANewSingerJoinsThoseOfTheGame()
    {
        GameConfig.CHARACTER_CLOUD_URL = Content + "resourceManager";
        var singers = SelectedCharacterResource.Instance;
        // The count is taken before the download because the same list grows by one, with the
        // newcomer last.
        int before = singers.boyfriends!.characterResources.Count;
        Finish(singers.DownloadResourceManagerCor());

        var newcomer = singers.boyfriends.characterResources[^1];

        Assert.Equal(
            (before + 1, "starling"),
            (singers.boyfriends.characterResources.Count, newcomer.Id)
        );
        Assert.NotNull(newcomer.Icon);
        // The order matters: the singer is not on the device after the list has come, and is there
        // only once Load has fetched it.
        Assert.False(newcomer.IsCached());
        Assert.NotNull(Load(newcomer).Get<SkeletalCharacter>());
        Assert.True(newcomer.IsCached());
    }

    [Fact]
    public void ANewLookOfEachKindIsBuiltFromItsPictures()
    {
        // Must come before the calls of Last, since each of them downloads its kind's collection
        // from the addresses set here.
        ServedLooks.TakeFrom(Content);

        Assert.NotNull(Last(SkinKinds.Notes).Get<NoteThemeData>()?.longNote);
        Assert.NotNull(Last(SkinKinds.HealthBars).Get<HealthBar>()?.cloth);
        Assert.NotNull(Last(SkinKinds.TouchEffects).Get<TouchEffect>());
        Assert.NotNull(Last(SkinKinds.ComboTexts).Get<TextScoreBonusEffect>()?.missWord);
        Assert.All(
            Last(SkinKinds.TurnTexts).Get<ComboTextEffect>()!.numSpritesSource,
            Assert.NotNull
        );
        Assert.NotNull(Last(SkinKinds.Countdowns).Get<IntroData>()?.goSprite);
    }

    /// <summary>What the newest list has at its end.</summary>
    private GameObject Last(SkinKind kind)
    {
        // Kept as a number, because kind.All is read again after the download and must then hold
        // exactly one more.
        int before = kind.All.Count();
        Finish(kind.Skins!.DownloadCollectionCor());
        Assert.Equal(before + 1, kind.All.Count());
        return Load(kind.All.Last());
    }

    /// <summary>
    /// Runs the loader of a thing to its end and returns the object it brought. The result may be a
    /// GameObject or a component, whose object is then taken; if nothing came, the last line
    /// throws.
    /// </summary>
    private GameObject Load(CharacterResource one)
    {
        object? found = null;
        Finish(Follow());
        return found as GameObject ?? ((Component)found!).GameObject;

        IEnumerator Follow()
        {
            foreach (var step in one.Load(CoroutineFunction.Instance).Steps())
            {
                // Other steps, and results without an object, leave the last object found as it
                // is.
                found = (step as LoadedObjectResult)?.Object ?? found;
                yield return step;
            }
        }
    }

    /// <summary>
    /// Starts the coroutine on the game's own runner and plays until it is done, so callers may
    /// read its results right after this returns.
    /// </summary>
    private void Finish(IEnumerator loading)
    {
        var routine = CoroutineFunction.Instance.StartRoutine(loading);
        PlayUntil(() => routine.IsDone);
    }
}
