/*
 * Checks the state of the chart editor: its undo list with a cursor, its interval timer and its
 * playback rate. The cases call the component directly, without playing frames in between.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.DeveloperTools;

namespace Lanternfall.Game.Tests.DeveloperTools;

public sealed class ChartEditorStateTests : GameTest
{
    private readonly ChartEditorState editor;

    public ChartEditorStateTests() => editor = new GameObject("editor").Add<ChartEditorState>();

    [Fact]
    public void ANewActionTakesThePlaceOfWhatWasUndone()
    {
        // Undo with an empty list does nothing.
        editor.Undo();
        foreach (int note in new[] { 1, 2, 3 })
            editor.AddUndoAction(UndoAction.ADD_NOTE, note);
        editor.Undo();
        editor.Undo();
        // After 1, 2, 3 and two undos the cursor stands at 1. Adding 4 drops 2 and 3, so Redo
        // finds nothing and the cursor stays at 2.
        editor.AddUndoAction(UndoAction.MOVE_NOTE, 4);
        editor.Redo();
        Assert.Equal([1, 4], editor.UndoActions.Select(one => one.Data));
        Assert.Equal(2, editor.undoCursor);
    }

    [Fact]
    public void AnIntervalEndsWithoutRemainder()
    {
        editor.UpdateChartEditorState(119);
        Assert.Equal(119, editor.intervalTimer);
        // 119 + 5 passes the end of the interval. The timer goes back to 0 and does not carry the
        // rest over.
        editor.UpdateChartEditorState(5);
        Assert.Equal(0, editor.intervalTimer);
    }

    [Fact]
    public void ThePitchIsTheSpeedOfTheGame()
    {
        editor.SetPitch(0.5f);
        // Without an argument the rate stays 0.5 and is applied to the game's clock again.
        editor.SetPitch();
        Assert.Equal((0.5f, 0.5f), (editor.playbackRate, World.Clock.TimeScale));
    }
}
