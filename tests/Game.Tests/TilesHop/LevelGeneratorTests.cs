using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.TilesHop;

namespace Lanternfall.Game.Tests.TilesHop;

public sealed class LevelGeneratorTests : GameTest
{
    private readonly LevelGenerator level;

    public LevelGeneratorTests()
    {
        level = new GameObject("level").Add<LevelGenerator>();
        Play();
    }

    /// <summary>Notes lead to the side of their lanes, further away when there is more time, and never off the canal.</summary>
    [Theory]
    [InlineData(2, 1, 2, 1f, 2, 2)]
    [InlineData(2, 3, 3, 1f, 2, 2)]
    [InlineData(2, 0, 3, 0.2f, 4, 4)]
    [InlineData(2, 3, 0, 0.2f, 0, 0)]
    [InlineData(0, 0, 3, 0.7f, 2, 3)]
    [InlineData(0, 0, 3, 0.8f, 3, 4)]
    [InlineData(4, 0, 3, 0.8f, 4, 4)]
    public void LanesFollowTheNotes(int lane, int note, int next, float gap, int least, int most)
    {
        var from = Make(note, 0);
        from.currentLane = lane;
        for (int i = 0; i < 10; i++)
            Assert.InRange(level.ChooseLane(from, Make(next, gap)).Lane, least, most);
    }

    /// <summary>The longer all platforms lay still, the likelier the next one moves. Where time is short, none does.</summary>
    [Fact]
    public void SomePlatformsMoveWhereThereIsTime()
    {
        Assert.DoesNotContain(true, Ask(0.4f, 1));
        Assert.DoesNotContain(true, Ask(1, 0.4f));
        Assert.InRange(Ask(1, 1).Count(static moves => moves), 30, 60);
        GameConfig.AUTO_PLAY = true;
        Assert.DoesNotContain(true, Ask(1, 1));

        IEnumerable<bool> Ask(float after, float before) =>
            Enumerable.Range(0, 100).Select(_ => level.IsPlatformMoving(after, before)).ToList();
    }

    private static Platform Make(int note, float time)
    {
        var platform = new GameObject("platform").Add<Platform>();
        platform.noteData = new NoteData { noteID = note };
        platform.timePlay = time;
        return platform;
    }
}
