/*
 * Checks that notes meet the hit line at their time while speed, scroll, line height, screen size,
 * pauses and jumps change around them. Watch runs frames and compares the distance of each note
 * with the time it has left, for notes from above and from below. The tests of held notes look for
 * a note in a certain state, change something halfway and check that its length and end still
 * agree with the music.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class NoteTimingTests : SongTest
{
    private const float Frame = 1 / 60f;

    [Theory]
    [InlineData(GameMode.FreePlay, 1)]
    [InlineData(GameMode.FreePlayNoteUp, -1)]
    public void EveryNoteKeepsItsTimeWhateverChanges(GameMode mode, int up)
    {
        Start(mode);
        Watch(7, up);
        Game.ChangeSpeed(Game.Travel.Speed * 1.7f);
        Watch(1, up);
        Game.ChangeScrollSpeed(0.6f, 1);
        Watch(2, up);
        foreach (var area in Game.TapAreas.Both)
            area.Height -= 1;
        // The line moves while notes are under way, and the Watch that follows checks them during
        // the move as well as after it.
        Game.UpdateTapAreaPosition(0.5f);
        Watch(2, up);
        Driver.World.Renderer.ScreenSize = new(500, 1000);
        Watch(2, up);
        Game.PauseGame();
        Game.ResumeGame();
        Watch(4, up);
        Game.SeekToTime(5);
        Watch(4, up);
    }

    [Theory]
    [InlineData(GameMode.FreePlay, 2)]
    [InlineData(GameMode.FreePlayNoteUp, 0.5f)]
    public void AHeldNoteEndsAtItsTimeWhateverTheSpeed(GameMode mode, float faster)
    {
        Start(mode);
        // A note in lane 0 that lasts 2 seconds; the left arrow pressed below belongs to that
        // lane.
        Write((0, 2));
        Driver.WaitFor(() => Notes().Exists(IsAtLine), "the note", 5);
        var note = Notes().Find(IsAtLine)!;
        Driver.World.Input.Keys.Report(Key.LeftArrow, isDown: true);
        Driver.WaitFor(() => Music > note.noteStartTime + Delay + 1, "its middle", 3);

        Game.ChangeSpeed(Game.Travel.Speed * faster);
        // One of two seconds is held, so half of the note must count as held at the new speed too.
        // At speed 4 that is 4 of 8, and at double speed 8 of 16; keeping the old 4 would make the
        // note end late.
        Assert.Equal(0.5f, note.heldDistance / note.sizeY, 0.02f);
        Driver.WaitFor(() => note.IsTouchEnd, "its end", 3);

        Assert.Equal(note.noteStartTime + Delay + 2, Music, 2 * Frame);
        // The whole length, 2 seconds at the speed that holds now, not a sum of parts at both
        // speeds.
        Assert.Equal(2 * Game.Travel.Speed, note.heldDistance, 0.01f);

        static bool IsAtLine(BoxBase note) =>
            MathF.Abs(note.boxPosition.Y - Game.GetPerfectAreaPosition(note.isNoteDownToUp).Y)
            < 0.2f;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void WhatTheOpponentHoldsFollowsTheHitLineThroughAPause(float up)
    {
        Start(GameMode.FreePlay);
        Driver.WaitFor(() => Notes().Exists(IsHalfSung), "the note", 60);
        var note = Notes().Find(IsHalfSung)!;
        Game.PauseGame();
        Game.TapAreas.Falling.Height += up;
        // Given 0, the line has to be at its new height by the next frame, and the held note with
        // it, although the game is paused.
        Game.UpdateTapAreaPosition(0);
        Driver.Frame();
        AssertAtLine();

        Game.ResumeGame();
        float before = note.heldDistance;
        // The note must go on being sung after the pause; otherwise the second check would only
        // see the state of the first one again.
        Driver.WaitFor(() => note.heldDistance > before + 0.3f, "more of it", 8);
        AssertAtLine();

        static bool IsHalfSung(BoxBase note) => note is { isOpponent: true, heldDistance: > 1 };

        void AssertAtLine()
        {
            float line = Game.GetPerfectArea(false)!.Position.Y;
            Assert.Equal(line, note.icon.Transform.Position.Y, 0.01f);
            Assert.Equal(line, note.lineObj!.Transform.Position.Y, 0.01f);
            // The line of the note starts at the hit line and its scale is what is left to sing,
            // so the two together must reach the top of the note.
            Assert.Equal(note.getTopAnchor, line + note.lineObj.Transform.LocalScale.Y, 0.1f);
        }
    }

    /// <summary>Otherwise some pictures show a row of the lane between them.</summary>
    [Theory]
    [InlineData(GameMode.FreePlay)]
    [InlineData(GameMode.FreePlayNoteUp)]
    public void TheRoundEndOfALongNoteOverlapsItsLine(GameMode mode)
    {
        Start(mode);
        Write((0, 2));
        Driver.WaitFor(() => Notes().Exists(one => one.IsLongNote()), "the note", 5);
        var note = Notes().Find(one => one.IsLongNote())!;
        // One short and one long length, as the overlap must not grow or vanish with the scale of
        // the line.
        foreach (float length in new[] { 0.5f, 7 })
        {
            note.SetScaleBoxForLongNote(length);
            var (line, end) = (note.line!.Bounds, note.lineEnd!.Bounds);
            // The lower of the two tops minus the higher of the two bottoms: positive where the
            // pictures overlap, negative where a gap lies between them. This holds whichever of
            // them is above.
            float overlap = MathF.Min(line.Max.Y, end.Max.Y) - MathF.Max(line.Min.Y, end.Min.Y);
            Assert.InRange(overlap, 0.01f, 0.1f);
        }
    }

    /// <param name="up">1 where notes come from above.</param>
    private void Watch(double seconds, int up)
    {
        int seen = 0;
        for (double end = Now + seconds; Now < end; )
        {
            Driver.Frame();
            // Read anew in each frame, because tests move the line while this loop runs.
            float line = Game.GetPerfectArea(Game.isNoteDownToUp)!.Position.Y;
            foreach (var note in Notes())
            {
                // Seconds until the note is due. With a start at 10, no delay and the music at 8
                // it is 2, so the note must be 2 * speed away from the line. Before the music
                // starts, the wait for it is added.
                float due =
                    note.noteStartTime + Delay - Music + Math.Max(0, Game.NoteClock.UntilMusic);
                Assert.Equal(
                    due,
                    up * (note.Transform.Position.Y - line) / Game.Travel.Speed,
                    Frame
                );
                // Counted so that a stretch without any notes fails and does not pass unchecked.
                seen++;
            }
        }
        Assert.NotEqual(0, seen);
    }

    private double Now => Driver.World.Clock.RealTime;

    /// <summary>
    /// The player's own delay is in milliseconds and the others are in seconds, hence the division.
    /// </summary>
    private static float Delay =>
        GameConfig.DELAY_TIME_PLAY_MUSIC
        + GameConfig.DELAY_TIME_CUSTOM_DEFAULT
        + Game.NoteClock.PlayersDelay / 1000;
}
