/*
 * Checks the debug console by running lines of text and reading what they changed in the
 * preferences, the game or the log. Wrong input must neither throw nor change a value.
 */
using Lanternfall.Game.DeveloperTools;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.DeveloperTools;

public sealed class DebugConsoleTests : GameTest
{
    /// <summary>
    /// Reading Instance makes the command list exist before the first line is run.
    /// </summary>
    public DebugConsoleTests() => _ = DebugList.Instance;

    [Theory]
    [InlineData("dsp key 3", 3)]
    [InlineData("dsp key 3.5", 3.5f)]
    [InlineData("dsp key a word or two", "a word or two")]
    [InlineData("dsp key", null)]
    public void StoresAValueAsWhatItLooksLike(string line, object? stored)
    {
        // 3 is stored as a whole number, 3.5 as a fraction and other text as it stands, spaces
        // included. Without a value nothing is found under the key.
        DebugConsole.Run(line);
        Assert.Equal(stored, World.Preferences.Find("key"));
    }

    [Fact]
    public void RunsCommandsAndSurvivesWrongOnes()
    {
        DebugConsole.Run("kc 0");
        Assert.True(GameController.notDie);
        DebugConsole.Run("kc -1");
        Assert.False(GameController.notDie);
        DebugConsole.Run("dsc 70");
        // Text that is no number leaves the 70 coins from the line before.
        DebugConsole.Run("dsc seventy");
        DebugConsole.Run("duac 11");
        DebugConsole.Run("dct tomorrow");
        Assert.Equal(70, LocalProgressStore.GetPlayerCoin());
        // An unknown command writes the known ones with their help to the log.
        DebugConsole.Run("nothing");
        Assert.Contains("Info: kc: Nobody dies; a number below 0 ends that", Logged);
    }
}
