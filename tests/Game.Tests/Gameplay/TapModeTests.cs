/*
 * Checks that fingers and keys reach the right lanes in the tap area's control modes, and that a
 * hit line placed by the player stays there. The mode is written to the preferences before Start,
 * so the song is laid out with it. Touches go in as shares of the window, and the lane found is
 * read back from Game.Presses.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class TapModeTests : SongTest
{
    private const int Finger = 1;
    /// <summary>
    /// The order matters: a note's lane is the index of its key.
    /// </summary>
    private static readonly Key[] Keys =
    [
        Key.LeftArrow,
        Key.DownArrow,
        Key.UpArrow,
        Key.RightArrow,
    ];

    /// <param name="lanes">Where a finger finds each lane, as shares of the window's width.</param>
    /// <param name="nothing">Where it finds none.</param>
    [Theory]
    [InlineData(1, new[] { 0.72f, 0.8f, 0.88f, 0.96f }, 0.5f)]
    [InlineData(2, new[] { 0.04f, 0.12f, 0.88f, 0.96f }, 0.5f)]
    [InlineData(3, new[] { 0.01f, 0.49f, 0.51f, 0.99f }, null)]
    [InlineData(4, new[] { 0.04f, 0.12f, 0.88f, 0.96f }, 0.5f)]
    public void AFingerFindsEveryLane(int mode, float[] lanes, float? nothing)
    {
        Driver.World.Preferences.SetInt("tap_area_control_mode", mode);
        Start(GameMode.FreePlayLandscape);

        // Mode 3 gives no such place, so the check is left out there.
        if (nothing is { } beside)
            Assert.Equal(-1, Touch(beside));
        Assert.Equal([0, 1, 2, 3], lanes.Select(Touch));
    }

    [Theory]
    [InlineData(2, GameMode.FreePlayNoteUpLandscape)]
    [InlineData(3, GameMode.FreePlayLandscape)]
    [InlineData(4, GameMode.FreePlayLandscape)]
    public void KeysPlayTheLanesWhereverTheseAre(int mode, GameMode way)
    {
        Driver.World.Preferences.SetInt("tap_area_control_mode", mode);
        Start(way);
        // One frame per round; a press is held for 0.05 seconds when a note of the player is at
        // its line.
        for (int i = 0; i < 900; i++, Driver.Frame())
            if (Notes().Find(IsAtLine) is { } note)
                Driver.Press(Keys[note.lane], 0.05);

        Assert.True(Game.Score.Tally.Perfect > 5);
        var targets = Game.GetPerfectArea(Game.isNoteDownToUp)!.GameObject;
        Assert.Equal(
            Game.defaulBoxPos.Select(lane => lane.Position.X),
            targets.Get<TapAreaController>()!.sNotesLayer1.Select(one => one.Transform.Position.X)
        );
    }

    /// <summary>It is kept for a screen that is 1280 pixels high.</summary>
    [Theory]
    [InlineData(1, GameMode.FreePlayLandscape)]
    [InlineData(2, GameMode.FreePlayLandscape)]
    [InlineData(3, GameMode.FreePlayLandscape)]
    [InlineData(4, GameMode.FreePlayLandscape)]
    [InlineData(2, GameMode.FreePlay)]
    public void AHitLineOfThePlayersOwnIsWhereHePutIt(int mode, GameMode way)
    {
        Driver.Resize(1280, 720);
        Driver.World.Preferences.SetInt("tap_area_control_mode", mode);
        SettingController.TapAreaPositionSetting = 3;
        // 384 of 1280 is 0.3, so in a window 720 high the line must be at 216 pixels.
        Driver.World.Preferences.SetFloat("custom_tap_area_position2", 384);
        Start(way);
        Driver.Wait(1);

        var line = Game.mainCamera.WorldToScreen(Game.TapAreas.Falling.Row!.Position);
        Assert.Equal(0.3f, line.Y / Driver.World.Screen.Size.Y, 0.005f);
    }

    private static bool IsAtLine(BoxBase note)
    {
        float line = Game.GetPerfectAreaPosition(Game.isNoteDownToUp).Y;
        // Notes already touched are left out, so that none is pressed for twice.
        return !note.isOpponent && !note.isTouched && MathF.Abs(note.boxPosition.Y - line) < 0.2f;
    }

    /// <summary>The lane that was pressed.</summary>
    private int Touch(float x)
    {
        var touches = Driver.World.Input.Touches;
        var place = new Vector2(x, 0.12f) * Driver.World.Screen.Size;
        touches.Begin(Finger, place);
        // The lane is known only after a frame has handled the touch; it is -1 where there is
        // none. The finger is lifted and another frame run, so the next touch starts afresh.
        Driver.Frame();
        int lane = Game.Presses.fingerLanes[0];
        touches.End(Finger, place);
        Driver.Frame();
        return lane;
    }
}
