using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class SongStagesTests : StageTest
{
    [Fact]
    public void EverySongHasAWholeStage()
    {
        // Reading the music itself would take long, and nobody listens.
        World.Resources.Register([".ogg"], file => new AudioClip(file.Path, 48000, 1, [0]));
        foreach (var song in World.Resources.Load<SongData>("SongData")!.listSong)
        {
            var stage = World.Resources.Load<Template>("maps/" + song.id)!.Copy().Get<MapData>()!;
            Assert.True(stage.HasHellDifficulty);
            Assert.NotNull(stage.musicInst);
            Assert.All(
                [stage.myPlayer, stage.opPlayer, stage.girlFriendPlayer],
                singer => Assert.True(singer!.GetCenterPosition().Y > singer.GetFootPosition().Y)
            );
        }
        // Where there is no FFmpeg, it is said that films stand still.
        Assert.All(Logged, line => Assert.StartsWith("Info", line));
    }
}
