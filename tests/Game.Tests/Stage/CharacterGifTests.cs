/*
 * Checks characters whose poses are pictures, from the record to their place on a screen. Pose
 * stores a picture where a download would have left it, Find loads a template from a record of
 * such poses, and Load copies the template and fetches the copy's pictures. Run drives these
 * routines to their end, since loading takes real time as well as game steps.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

/// <summary>A character that a player built, with its pictures on the device already.</summary>
public sealed class CharacterGifTests : StageTest
{
    /// <summary>One frame of 0.2 seconds, 2 by 3 pixels.</summary>
    private const string Picture =
        "R0lGODlhAgADAPAAAP8AAAAAACH5BAAUAAAAIf8LTkVUU0NBUEUyLjADAQAAACwAAAAAAgADAAACAoRfADs=";

    [Fact]
    public void TakesThePosesOfItsRecord()
    {
        var built = Load(["Idle", "Sing0", "Sing4", "Sing5"]);

        built.Sing(0);
        Assert.Equal("Sing0", built.curAnim);
        built.SingLongStart(4);
        // The record names neither of the long poses. Sing4 is enough to provide SingLongStart4,
        // while Sing5 provides no long counterpart.
        Assert.Equal("SingLongStart4", built.curAnim);
        Assert.False(built.HasParameter("SingLongStart5"));
        // A miss without a pose of its own falls back to the singing pose of that direction.
        built.MissNote(0);
        Assert.Equal("Sing0", built.curAnim);
        Play(50);
        Assert.Equal("Idle", built.curAnim);
    }

    [Fact]
    public void HasOneRoomForThePicturesOfAllPoses()
    {
        // Each picture has 2 × 3 = 6 pixels, so a room of 8 holds one but not two. The poses share
        // that room; if each had its own, both players would be filled.
        var built = Load(["Idle", "Sing0"], roomForPictures: 8);

        Assert.Single(built.GameObject.AllInChildren<GifPlayer>(true), player => player.Length > 0);
    }

    [Fact]
    public void StaysInSightWhereAPoseHasNoPicture()
    {
        var built = Load(["Idle", "Sing0"], roomForPictures: 8);

        // Sing0 got no picture for want of room, so the character keeps its idle pose rather than
        // vanish.
        built.Sing(0);
        Assert.Equal("Idle", built.curAnim);
    }

    [Fact]
    public void IsSeenOnAScreenAsSoonAsItHasPictures()
    {
        CharacterGif? template = null;
        Run(Find(["Idle"], found => template = found));
        var guest = Screens.AddCanvas("screen").AddDancerOnStage(template!, 1);
        Run(guest.Complete());
        Play();
        Assert.Contains(guest.pictures, one => one is { IsEnabled: true, Sprite: not null });
    }

    [Fact]
    public void StandsInTheDarkOnceItHasLost()
    {
        CharacterGif? template = null;
        Run(Find(["Idle", "Sing0"], found => template = found));
        var loser = Screens.AddCanvas("screen").AddDancerOnStage(template!, 1);
        // It loses before its pictures are there, so the loss must be remembered and applied once
        // they arrive.
        loser.GoOut();
        Run(loser.Complete());
        Play(50);
        Assert.Equal("MissMaterial", Seen());
        loser.JoinIn();
        Play(2);
        Assert.NotEqual("MissMaterial", Seen());

        string Seen() => loser.pictures.First(one => one.IsEnabled).material.Name;
    }

    [Fact]
    public void ComesToAScreenThatWasHiddenMeanwhile()
    {
        CharacterGif? template = null;
        Run(Find(["Idle"], found => template = found));
        var screen = Screens.AddCanvas("screen");
        var guest = screen.AddGuestOnStage(template!, 1);
        // Hiding the screen straight away interrupts the guest's arrival. Showing it again must be
        // enough for the loading to finish, without another call from outside.
        screen.SetActive(false);
        screen.SetActive(true);
        Run(WaitFor((CharacterGif)guest.singer));
        Play(2);
        Assert.Contains(guest.pictures, one => one is { IsEnabled: true, Sprite: not null });
    }

    private CharacterGif Load(string[] poses, long roomForPictures = 1000)
    {
        CharacterGif? built = null;
        Run(Find(poses, template => built = template.GameObject.Copy().Get<CharacterGif>()));
        // The room has to be set before the pictures are loaded, since it decides which of them
        // are taken.
        built!.roomForPictures = roomForPictures;
        Run(built.LoadCharacterResource());
        return built;
    }

    private static IEnumerator WaitFor(CharacterGif singer)
    {
        yield return Wait.Until(() => singer.isLoaded);
    }

    private static IEnumerator Find(string[] poses, Action<CharacterGif> take)
    {
        var record = new CharacterGifData { id = "built", animations = [.. poses.Select(Pose)] };
        var host = SelectedCharacterResource.Instance;
        // The steps are passed on by hand so that the finished template can be picked out on the
        // way; each one is still yielded, or the loading would not be waited for.
        foreach (var step in CharacterResource.CreateFromGifData(record, false).Load(host).Steps())
        {
            if (step is LoadedObjectResult { Object: CharacterGif template })
                take(template);
            yield return step;
        }
    }

    private void Run(IEnumerator routine)
    {
        var running = SelectedCharacterResource.Instance.StartRoutine(routine);
        // The short sleep gives work outside the game's steps time to finish. The limit of 1000
        // rounds turns a load that hangs into a failed test.
        for (int i = 0; !running.IsDone && i < 1000; i++)
        {
            Thread.Sleep(1);
            Play();
        }
        Assert.True(running.IsDone);
    }

    private static GifAnimation Pose(string name)
    {
        var address = $"https://pictures.example/built/{name}.gif";
        // The file must lie exactly where the game looks for the picture of this address;
        // otherwise it would have to be fetched.
        var file = DataPaths.OfPicture(address);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, Convert.FromBase64String(Picture));
        return new GifAnimation { name = name, url = address };
    }
}
