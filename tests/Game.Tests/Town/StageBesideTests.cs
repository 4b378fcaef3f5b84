/*
 * Checks which stage stands beside the scenes in a wide window, when it comes and goes, and what
 * its characters do. Such a stage lives in the scene Kept, apart from the screens, so Stage looks
 * for a MapData only there and Shown gives its name. No name means that there is no stage, as
 * during a song that has its own. The tests open screens through the Driver and then wait, since a
 * stage needs time to load.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Town;

public sealed class StageBesideTests : IDisposable
{
    private readonly Driver driver = new(new DriverOptions { Width = 1280, Height = 720 });

    public void Dispose() => driver.Dispose();

    [Fact]
    public void FollowsTheScreensFromTheSquareThroughAWeekToTheEndOfASong()
    {
        driver.Wait(2);
        Assert.Equal("square", Shown);

        driver.Open(SceneController.SCENE_MODE_SELECT);
        driver.Wait(2);
        // A week that is only looked at already changes the stage, before any of its songs is
        // played.
        ModeSelectController.ins!.OpenStoryAt(2);
        driver.Wait(3);
        Assert.Equal("moss-on-the-chimney", Shown);

        driver.Play("low-tide-lullaby", GameDifficulty.normal, GameMode.FreePlay);
        driver.Wait(8);
        Assert.Null(Shown); // The song has its own.

        // The song is left before its end, so its result is set by hand before the result screen
        // opens.
        DataTransaction.Instance.gameResult = SongResult.WIN;
        driver.Open(SceneController.SCENE_GAME_RESULT);
        driver.Wait(3);
        Assert.Equal("low-tide-lullaby", Shown);
    }

    /// <summary>Lamps and neighbours move to it.</summary>
    [Fact]
    public void TheMusicIsStillHeardAroundAStage()
    {
        driver.Wait(2);
        Assert.NotNull(Shown);
        int beats = 0;
        Pulse.Beat.Add(_ => beats++);
        driver.Wait(2);
        // From 2 to 5 beats in two seconds is a pulse of 60 to 150 a minute; none at all would
        // mean that the music is no longer followed.
        Assert.InRange(beats, 2, 5);
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(900, 720)]
    public void ComesOnlyWhereAWideSceneHasRoom(int width, int height)
    {
        // A window of 900 by 720 is wider than it is high, but still too narrow for a stage beside
        // the scenes.
        driver.Resize(width, height);
        driver.Wait(3);
        Assert.Null(Shown);
    }

    /// <summary>Otherwise the town would be seen for a moment between a song and its result.</summary>
    [Fact]
    public void IsThereAgainWhileASongMakesRoomForItsResult()
    {
        driver.Play("marrowbeat", GameDifficulty.normal, GameMode.FreePlay);
        driver.Wait(8);
        Assert.Null(Shown);
        SceneLoading.Instance.StartLoading();
        // The song has not been left yet: the cover alone is enough to bring the stage back.
        driver.Wait(1);
        Assert.Equal("marrowbeat", Shown);
    }

    /// <summary>Without a graphics card, it takes longer than the way to the result.</summary>
    [Fact]
    public void IsLoadedWhileAWonSongHasItsApplause()
    {
        driver.Play("marrowbeat", GameDifficulty.normal, GameMode.FreePlay);
        // The song can be ended only once it is playing, and loading it may take a while.
        driver.WaitFor(() => GameStatic.Game is { } song && song.isPlaying(), "the song", 20);
        GameStatic.Game!.EndSong();
        driver.Wait(1.5);
        // The stage has to be there while the screen is still uncovered, so that no loading is
        // left for the way to the result.
        Assert.Equal(("marrowbeat", false), (Shown, SceneLoading.CoversScreen));
    }

    [Fact]
    public void GoesWhenTheWindowBecomesNarrow()
    {
        driver.Wait(2);
        Assert.NotNull(Shown);
        driver.Resize(540, 960);
        // The wait is short, as a stage that only fades away slowly would stand in the way of the
        // scenes.
        driver.Wait(0.1);
        Assert.Null(Shown);
    }

    /// <summary>It has its own one until it is counted in again.</summary>
    [Fact]
    public void ASongThatBeganUprightHasTheTownBesideItInAWideWindow()
    {
        // The window is upright when the song begins and becomes wide only later. The song does
        // not bring a stage beside it then.
        driver.Resize(540, 960);
        driver.Play("marrowbeat", GameDifficulty.normal, GameMode.FreePlay);
        driver.Wait(3);
        driver.Resize(1280, 720);
        driver.Wait(2);
        Assert.Null(Shown);
    }

    [Fact]
    public void IsMadeAnewForAnotherSingerAndForNothingElseThatChanges()
    {
        driver.Wait(2);
        var first = Stage;
        // Coins are a preference too, so this shows that not every change of the preferences
        // builds the stage again.
        driver.World.Preferences.SetInt("coins", 5);
        driver.Wait(2);
        // Compares the object itself, as a stage made anew would have the same name.
        Assert.Same(first, Stage);
        SkinKinds.Singers.Use("bobbin");
        driver.Wait(2);
        Assert.NotSame(first, Stage);
    }

    /// <summary>The processor draws it smaller and less often, but it lives.</summary>
    [Fact]
    public void LooksTheSameWithoutACard()
    {
        driver.Open(SceneController.SCENE_MODE_SELECT);
        driver.Wait(3);
        var before = Draw();
        driver.World.Screen.HasCard = false;
        // Drawn right after the change, with no time in between, so what differs comes from the
        // way of drawing and not from movement.
        Assert.InRange(Difference(before, Draw()), 0, 3);
        driver.Wait(0.3);
        // The lower limit matters here: after 0.3 seconds a picture without any change would mean
        // that the stage stands still.
        Assert.InRange(Difference(before, Draw()), 0.1f, 20);
    }

    /// <summary>Of the stage, in a few large pixels.</summary>
    private SKColor[] Draw()
    {
        var window = driver.World.Screen.Window;
        using var picture = new SKBitmap(window.Width, window.Height);
        using var canvas = new SKCanvas(picture);
        driver.World.Screen.Surroundings!.Draw(canvas);
        // Shrinking evens out fine edges, which the two ways of drawing may set differently.
        using var small = picture.Resize(
            new SKSizeI(32, 18),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
        );
        // Pixels come row by row, so the remainder by 32 is the column. The first 20 columns are
        // the left 800 of 1280 pixels; the rest is left out.
        return [.. small.Pixels.Where((_, place) => place % 32 < 20)];
    }

    /// <summary>
    /// The mean difference of a colour channel, from 0 to 255. If only red differs, by 3 in each
    /// pixel, the result is 1. Both pictures must have the same size, as Zip stops at the shorter
    /// one.
    /// </summary>
    private static float Difference(SKColor[] one, SKColor[] other) =>
        one.Zip(
                other,
                (a, b) =>
                    Math.Abs(a.Red - b.Red)
                    + Math.Abs(a.Green - b.Green)
                    + Math.Abs(a.Blue - b.Blue)
            )
            .Sum()
        / 3f
        / one.Length;

    /// <summary>Whoever turns week after week would fill the memory.</summary>
    [Fact]
    public void OneThatNobodyWaitsForAnyMoreGoes()
    {
        driver.Wait(1);
        driver.Open(SceneController.SCENE_MODE_SELECT);
        driver.Wait(2);
        ModeSelectController.ins!.OpenStoryAt(2);
        // While the next stage is prepared, the old one stays, so there are two. Turning to
        // another week at this moment leaves the second without anyone waiting for it.
        driver.WaitFor(() => Made == 2, "the next stage", 5);
        ModeSelectController.ins.OpenStoryAt(3);
        driver.Wait(3);
        Assert.Equal(1, Made);
    }

    /// <summary>
    /// Counts by the name of the root object and not by MapData, unlike Stage, which allows no more
    /// than one.
    /// </summary>
    private int Made => driver.World.Scenes.Kept.Roots.Count(one => one.Name == "stage beside");

    /// <summary>Its week's place, or else another one that is here.</summary>
    [Fact]
    public void ASongThatIsNotHereYetHasTheStageOfANeighbour()
    {
        driver.Wait(1);
        driver.Open(SceneController.SCENE_MODE_SELECT);
        driver.Wait(1);
        // The song in the list itself is changed: it is no longer part of the build, and its new
        // id belongs to no stage. So only a substitute can be shown.
        var absent = LevelController.ins!.Songs.Find("low-tide-lullaby")!;
        (absent.isIncludeInBuild, absent.id) = (false, "far-away");
        ModeSelectController.ins!.OpenStoryAt(absent.week);
        driver.Wait(1);
        driver.Open(SceneController.SCENE_GAME_RESULT);
        PresentPlay.ins!.Begin(new(GameMode.FreePlay, absent.id));
        driver.Wait(3);
        Assert.Contains(Shown, (string?[])["salt-and-candles", "matchstick-parade"]);
    }

    /// <summary>
    /// After a win the opponent has gone out, after a loss the player's side, and the other one
    /// cheers.
    /// </summary>
    [Theory]
    [InlineData(SongResult.WIN, "nell", "baron")]
    [InlineData(SongResult.LOSE, "baron", "wick")]
    public void AtTheEndWhoeverHasWonCheersAndTheBeatenHasGoneOut(
        SongResult result,
        string winner,
        string beaten
    )
    {
        driver.Play("marrowbeat", GameDifficulty.normal, GameMode.FreePlay);
        driver.Wait(3);
        (DataTransaction.Instance.gameResult, DataTransaction.Instance.coinBonus) = (result, 1);
        driver.Open(SceneController.SCENE_GAME_RESULT);
        driver.Wait(3);
        Assert.NotNull(Find(winner).Get<Cheering>());
        Assert.Equal(0, Find(beaten).Get<Animator>()!.speed);

        // Only characters of the stage beside count, as the result screen may have some with the
        // same names. Without a match, First throws and the test fails.
        GameObject Find(string who) =>
            driver
                .World.FindAll<Character>()
                .First(one => one.GameObject.Scene == driver.World.Scenes.Kept && Is(one, who))
                .GameObject;

        // Compares the beginning only, since copies carry an ending such as "(Clone)".
        static bool Is(Character one, string who) =>
            one.GameObject.Name.StartsWith(who, StringComparison.Ordinal);
    }

    /// <summary>Scenes of another shape would see it otherwise.</summary>
    [Fact]
    public void StandsWhereNoCameraOfAScreenLooks()
    {
        driver.Wait(2);
        // Single also makes sure that no other stage exists which could be taken for this one.
        var stage = Assert.Single(driver.World.FindAll<MapData>());
        Assert.DoesNotContain(
            driver.World.FindAll<Camera>(),
            camera => camera.View.Contains(stage.Transform.Position)
        );
    }

    /// <summary>
    /// A copy made from a template has "(Clone)" after its name, which is taken off to compare it
    /// with the id of a song.
    /// </summary>
    private string? Shown => Stage?.GameObject.Name.Replace("(Clone)", "");

    /// <summary>Scenes can have stages of their own.</summary>
    private MapData? Stage =>
        driver
            .World.FindAll<MapData>()
            .SingleOrDefault(stage => stage.GameObject.Scene == driver.World.Scenes.Kept);
}
