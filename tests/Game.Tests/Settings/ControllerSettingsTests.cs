/*
 * Remaps keyboard keys and pad buttons through the settings panels, then checks the mapping, the
 * status text and the lanes that sound. The constructor builds the screen and shows the controller
 * settings, so a test starts with the panel open. Input is reported to the world and takes effect
 * only when a frame is played, which Press and Push do themselves. Lanes count from 0 as Left,
 * Down, Up, Right.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Tests.Settings;

public sealed class ControllerSettingsTests : GameTest
{
    private readonly ControllerSettingsUI panel;
    private readonly ControllerKeyMappingUI keys;

    public ControllerSettingsTests()
    {
        panel = ControllerScreen.Build();
        keys = World.FindFirst<ControllerKeyMappingUI>(includeInactive: true)!;
        panel.ShowControllerSettings();
        Play();
    }

    private static GameInputManager Manager => GameInputManager.Instance;

    /// <summary>
    /// A key belongs to one lane, so taking another lane's key swaps the two: S for Up leaves Down
    /// with W. F11 is refused, Escape cancels, and lane 4 does not exist, so no remapping starts.
    /// In these three cases the mapping stays as it was.
    /// </summary>
    [Theory]
    [InlineData(2, Key.F, "A S F D", "Mapped F to Up")]
    [InlineData(2, Key.RightArrow, "A S RightArrow D", "Mapped RightArrow to Up")]
    [InlineData(2, Key.S, "A W S D", "Mapped S to Up. Down now has W.")]
    [InlineData(2, Key.F11, "A S W D", "F11 has another job. Press a different key!")]
    [InlineData(0, Key.Escape, "A S W D", "Remapping cancelled")]
    [InlineData(4, Key.F, "A S W D", "Press a button to remap")]
    public void AKeyPlaysOneLane(int lane, Key key, string mapped, string status)
    {
        keys.ShowKeyMappingPanel();
        keys.StartRemappingKey(lane);
        Press(key);
        Assert.Equal(mapped, string.Join(' ', Manager.EditorControllerMappings));
        Assert.Equal(status, keys.statusText.Text);
        Assert.True(keys.GameObject.IsActive);
    }

    /// <summary>The keys that lead through the menus are no less the player's to choose.</summary>
    [Theory]
    [InlineData(Key.Return, "A S W Return")]
    [InlineData(Key.LeftArrow, "A S W LeftArrow")]
    public void ALaneCanBeChosenByKeyToo(Key key, string mapped)
    {
        keys.ShowKeyMappingPanel();
        Play();
        Press(Key.DownArrow);
        Press(Key.RightArrow);
        Press(Key.RightArrow);
        Press(Key.RightArrow);
        Assert.Equal(keys.remapButtons[3], World.Presses.Cursor.Chosen);
        // The first Return picks the button. The second must not be taken as the new key, or the
        // prompt would be gone; after thirty more frames Return counts as a choice like other
        // keys.
        Press(Key.Return);
        // Some press it twice.
        Press(Key.Return);
        Assert.Equal("Press a key for Right", keys.statusText.Text);
        Play(30);
        Press(key);
        Assert.Equal(mapped, string.Join(' ', Manager.EditorControllerMappings));
        Assert.Equal(keys.remapButtons[3], World.Presses.Cursor.Chosen);
        // While a key is awaited, arrows are choices; afterwards they must move the cursor again.
        Press(Key.UpArrow);
        Assert.NotEqual(keys.remapButtons[3], World.Presses.Cursor.Chosen);
    }

    /// <summary>Whoever chooses a key wants to play with it.</summary>
    [Fact]
    public void AChosenKeyPlaysThoughTheSwitchWasOff()
    {
        panel.useKeyboardAsControllerToggle.Value = false;
        keys.ShowKeyMappingPanel();
        keys.StartRemappingKey(1);
        Press(Key.G);
        Assert.True(Manager.Plays(Key.G));
        Assert.True(panel.useKeyboardAsControllerToggle.Value);
    }

    [Fact]
    public void TheKeyThatWasChosenPlaysNothingElse()
    {
        // RightArrow normally plays lane 3. Mapped to Up it plays lane 2 alone, while LeftArrow
        // keeps lane 0. With the keyboard switch off the mapping no longer counts and RightArrow
        // is lane 3 again.
        Manager.SetEditorControllerMapping(2, Key.RightArrow);
        var played = new List<int>();
        Manager.OnLanePressed += played.Add;
        Press(Key.RightArrow);
        Press(Key.LeftArrow);
        Manager.UseKeyboardAsController = false;
        Press(Key.RightArrow);
        Assert.Equal([2, 0, 3], played);
    }

    [Theory]
    [InlineData(2, "joystick button 0", "13 14 0 12", "Mapped button 0 to Up")]
    [InlineData(2, "joystick button 13", "11 14 13 12", "Mapped button 13 to Up. Left now has 11.")]
    [InlineData(0, "Horizontal-", "Horizontal- 14 11 12", "Mapped D-Pad Left to Left")]
    [InlineData(2, "6th axis-", "13 14 11 12", "Press a button to map to Up")]
    public void APadsButtonPlaysOneLane(int lane, string button, string mapped, string status)
    {
        World.Input.Pads.Connect("Pad");
        Play();
        panel.StartRemappingButton(lane);
        Push(button, true);
        Assert.Equal(
            mapped,
            string.Join(' ', Manager.ControllerButtonMappings).Replace("joystick button ", "")
        );
        Assert.Equal(status, panel.controllerStatusText.Text);
        // Let go before listening, so that the next push is a fresh press under the new mapping.
        Push(button, false);
        var played = new HashSet<int>();
        Manager.OnLanePressed += lane => played.Add(lane);
        Push(button, true);
        // Only the refused 6th axis expects silence. The D-Pad case also contains "11 12", which
        // is why the lane is compared too.
        Assert.Equal(mapped.Contains("11 12") && lane == 2 ? [] : [lane], played);
    }

    private void Push(string button, bool isDown)
    {
        // A trailing minus marks the negative end of an axis: "Horizontal-" moves Horizontal to
        // -1, and back to 0 on release.
        if (button[^1] == '-')
            World.Input.Pads.MoveAxis(button[..^1], isDown ? -1 : 0, 0);
        else
            World.Input.Pads.Report(button, isDown);
        Play();
    }

    private void Press(Key key)
    {
        World.Input.Keys.Report(key, true);
        Play();
        World.Input.Keys.Report(key, false);
        Play();
    }
}
