/*
 * Sends sixty notes on their way and compares the thread's allocated bytes before and after each
 * of 120 frames, counting those that allocate nothing.
 */
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class SteadyFrameTests : SongTest
{
    /// <summary>Beats, poses and events may; the frames between them may not.</summary>
    [Fact]
    public void SixtyNotesTravelWithoutAllocating()
    {
        Start();
        // Lengths go 0, 1, 2 and round again, so short and long notes are both measured.
        for (int i = 0; i < 60; i++)
            Spawn(i, length: i % 3);
        Driver.Wait(1);

        int free = 0;
        for (int i = 0; i < 120; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            Driver.Frame();
            free += GC.GetAllocatedBytesForCurrentThread() == before ? 1 : 0;
        }

        // At least 90 frames must be free, so up to 30 may allocate.
        Assert.InRange(free, 90, 120);
    }

    private static void Spawn(int id, float length)
    {
        var note = new BoxBaseData
        {
            note_id = id,
            start_time = Music + 60,
            mustHitSection = true,
        };
        float size = 1.6f + length * Game.Travel.Speed;
        Game.SpawnBox(note, note.start_time, length, size, true, id, false, true, "", 0);
    }
}
