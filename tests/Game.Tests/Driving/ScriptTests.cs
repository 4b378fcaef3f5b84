/*
 * Checks scripts of driver steps: good ones run to the end, and bad ones fail with the line, the
 * step and what was expected. Play turns lines into a Script and runs it on a new driver, so the
 * cases share no state.
 */
using Lanternfall.Driving;

namespace Lanternfall.Game.Tests.Driving;

public class ScriptTests
{
    /// <summary>
    /// The first three steps cannot be read: an unknown word, a wait that is no number and a key
    /// that does not exist. The others are understood but fail while they play, those with a time
    /// after waiting 1 s.
    /// </summary>
    [Theory]
    [InlineData("jump", "line 2: jump", "expected one of these steps")]
    [InlineData("wait long", "line 2: wait long", "expected one of these steps")]
    [InlineData("press Nose 1", "line 2: press Nose 1", "expected one of these steps")]
    [InlineData("scene Moon 1", "line 2: scene Moon 1", "expected the scene Moon within 1 s")]
    [InlineData("see \"A moon\" 1", "line 2: see", "expected to see \"A moon\" within 1 s")]
    [InlineData("tap \"A moon\"", "line 2: tap", "expected \"A moon\" to be there")]
    [InlineData("type moon", "line 2: type", "expected an open text field")]
    [InlineData("pref Moon 1", "line 2: pref", "expected the preference Moon to be 1, not missing")]
    public void AFailureNamesItsLineAndWhatWasExpected(string step, string line, string expected)
    {
        var failure = Assert.Throws<StepFailedException>(() => Play("scene Home 20", step));

        Assert.StartsWith(line, failure.Message);
        Assert.Contains(expected, failure.Message);
    }

    [Fact]
    public void AFailureTellsWhatIsOnTheScreen()
    {
        var failure = Assert.Throws<StepFailedException>(() => Play("wait 1", "tap Moon"));

        // The message also gives the name of the scene, followed by the texts on it in quotes.
        Assert.Contains("on the screen: Home: \"", failure.Message);
    }

    /// <summary>
    /// Has no assertion: it passes when no step throws, with a comment line and an empty line among
    /// them.
    /// </summary>
    [Fact]
    public void PlaysItsStepsAndSkipsComments() =>
        Play(
            "# The first scene",
            "",
            "scene Home 20",
            "see \"Press to start\" 5",
            "press Left 0.1"
        );

    private static void Play(params string[] lines)
    {
        var script = new Script(lines);
        using var driver = new Driver();
        script.Play(driver);
    }
}
