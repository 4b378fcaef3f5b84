using Lanternfall.Game.Chart;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

/// <summary>A chart can have as many notes as it likes at one moment, and let each last for the whole song.</summary>
public sealed class NoteFloodTests : SongTest
{
    [Fact]
    public void AFloodOfNotesLeavesRoomForTheSong()
    {
        Start(GameMode.FreePlay);
        float first = Music + 3;
        var notes = Enumerable
            .Range(0, 5000)
            .Select(i => new BoxBaseData
            {
                note_id = i % 4,
                start_time = first + i * 1e-5f,
                length = i % 2 * 100,
            });
        Game.musicController!.levelData!.boxes = [.. notes];
        Game.musicController.DebugSeekNoteToTime(Music);
        Driver.Wait(3.5);
        Assert.InRange(Game.NotePools.OnTheirWay().Count(), 100, 1000);
        Assert.True(Game.isPlaying());
    }
}
