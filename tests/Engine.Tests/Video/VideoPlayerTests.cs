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
        Run(1.2);
        Assert.Equal(2, events.Count(name => name == "ended"));
        Assert.True(player.IsPlaying);
    }

    private void Run(double seconds)
    {
        for (int i = 0; i < Math.Round(seconds * 100); i++)
            world.RunFrame(0.01);
    }
}
