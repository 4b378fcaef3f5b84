/*
 * Tests the clock, the events and the decoding limits of VideoPlayer in a World that is advanced
 * by hand. The constructor describes two clips in JSON and notes the player's events in the order
 * they come. Without a film file beside the description the player only keeps time; tests that
 * need moving pictures first copy a real film and are skipped where FFmpeg is missing. IsStill
 * tells whether a player shows no moving picture.
 */
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Storage;
using Lanternfall.Engine.Video;

namespace Lanternfall.Engine.Tests.Video;

public sealed class VideoPlayerTests : IDisposable
{
    private const string Description =
        """{ "width": 36, "height": 64, "frameRate": 30, "length": 0.5 }""";

    private readonly TemporaryFolder content = new();
    private readonly World world;
    private readonly VideoPlayer player;
    private readonly List<string> events = [];

    public VideoPlayerTests()
    {
        content.Write("film.video.json", Description);
        // Each number occurs once in the description, so this changes just the size, to 3840 by
        // 2160.
        content.Write("large.video.json", Description.Replace("36", "3840").Replace("64", "2160"));
        world = new World(new WorldOptions { Content = content.Path });
        player = new GameObject("film").Add<VideoPlayer>();
        player.clip = world.Resources.Load<VideoClip>("film");
        player.Prepared += () => events.Add("prepared");
        player.Started += () => events.Add("started");
        player.SeekCompleted += () => events.Add("moved");
        player.Ended += () => events.Add("ended");
    }

    public void Dispose()
    {
        world.Close();
        content.Dispose();
    }

    [Fact]
    public void AFilmThatCannotBeDecodedKeepsItsTimeAndItsEvents()
    {
        player.Prepare();
        Run(0.1);
        player.Play();
        Run(0.3);
        // Preparing for 0.1 seconds does not move the clock, so only the 0.3 after Play count. The
        // tolerance allows for adding up thirty steps of 0.01.
        Assert.Equal(0.3, player.Time, 0.001);
        Assert.Equal((36, 64), (player.Picture?.Width, player.Picture?.Height));

        player.Time = 0.1;
        Run(0.5);
        Assert.Equal(["prepared", "started", "moved", "ended"], events);
        Assert.False(player.IsPlaying);
        Assert.Equal(0.5, player.Time);
    }

    [Fact]
    public void ALoopTellsEachEndAndStartsOver()
    {
        player.loop = true;
        player.Play();
        // With a length of 0.5 the ends fall at 0.5 and 1.0; the third would come at 1.5.
        Run(1.2);
        Assert.Equal(2, events.Count(name => name == "ended"));
        Assert.True(player.IsPlaying);
    }

    /// <summary>FFmpeg would play whatever a list names, wherever that lies.</summary>
    [Fact]
    public void AListOfFilmsIsNone()
    {
        // A real film lies where the list points, so a still player shows that the list was not
        // followed.
        CopyFilm("secret.webm");
        content.Write("film.webm", "ffconcat version 1.0\nfile secret.webm\n");
        player.Play();
        Run(0.2);
        Assert.True(player.IsStill);
    }

    /// <summary>The first two wait, and let those go first that play.</summary>
    [Fact]
    public void FewFilmsUnpackAtOnce()
    {
        CopyFilm("film.webm");
        player.Prepare();
        var others = Enumerable
            .Range(0, 4)
            .Select(i => new GameObject("other").Add(new VideoPlayer { clip = player.clip }))
            .ToList();
        others.ForEach(other => other.Play());
        Run(0.1);
        // Two of the four playing films unpack and the others stay still. When one of the two
        // pauses, the player gets its place.
        Assert.Equal([false, false, true, true], others.Select(other => other.IsStill));
        others[0].Pause();
        player.Play();
        Run(0.1);
        Assert.Equal((false, true), (player.IsStill, others[0].IsStill));
    }

    [Fact]
    public void ALargeFilmUnpacksAlone()
    {
        CopyFilm("film.webm");
        CopyFilm("large.webm");
        var large = new GameObject("large").Add<VideoPlayer>();
        large.clip = world.Resources.Load<VideoClip>("large");
        player.Play();
        large.Play();
        Run(0.1);
        Assert.Equal((false, true), (player.IsStill, large.IsStill));
        player.Pause();
        large.Pause();
        large.Play();
        Run(0.1);
        Assert.Equal((true, false), (player.IsStill, large.IsStill));
    }

    private void CopyFilm(string name)
    {
        // Ends the test as skipped, so nothing after the call runs.
        Assert.SkipUnless(HasFFmpeg(), "There is no FFmpeg here.");
        File.Copy(
            Path.Combine(ContentFolder.Find(), "maps/places/theatre/film.webm"),
            content[name]
        );
    }

    private static bool HasFFmpeg() =>
        Environment
            .GetEnvironmentVariable("PATH")!
            .Split(Path.PathSeparator)
            .Any(folder => File.Exists(Path.Combine(folder, "ffmpeg")));

    private void Run(double seconds)
    {
        // Run(0.3) makes 30 frames. Rounding keeps a tiny error in the product from adding
        // another.
        for (int i = 0; i < Math.Round(seconds * 100); i++)
            world.RunFrame(0.01);
    }
}
