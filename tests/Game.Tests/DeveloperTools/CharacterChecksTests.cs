/*
 * Checks the tool that looks for missing parts on characters: it must find nothing on those of the
 * game and name each gap on purposely bare ones. A case fills listCharacters and calls Run, then
 * reads the lines in Logged that begin with "Error".
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.DeveloperTools;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.DeveloperTools;

public sealed class CharacterChecksTests : GameTest
{
    private readonly CharacterDataUnitTest checks = new();

    public CharacterChecksTests() => LocalProgressStore.isDebugMode = true;

    [Fact]
    public void NobodyOfOursLacksAnything()
    {
        checks.listCharacters = [.. TestScenes.FindCharacters(World)];
        // An empty list would pass the check below without testing anything.
        Assert.NotEmpty(checks.listCharacters);
        Run();
        Assert.DoesNotContain(Logged, line => line.StartsWith("Error"));
    }

    [Fact]
    public void EverythingThatIsMissingIsTold()
    {
        var bare = new GameObject("bare");
        // Switched off before Character is added, so the component joins an object that is not
        // active.
        bare.SetActive(false);
        bare.Add<Character>();
        // "my default-bf" has no Character either but is passed over without a line. "nobody" is
        // told to lack the class, and "bare" has it but lacks four parts.
        checks.listCharacters = [new("my default-bf"), new("nobody"), bare];
        Run();
        Assert.Equal(
            [
                "nobody :: thieu class Character",
                "bare :: Character thieu idleClip",
                "bare :: Character thieu iconDie",
                "bare :: Character thieu icon",
                "bare :: Character thieu animator",
            ],
            Logged
                .Where(line => line.StartsWith("Error"))
                .Select(line => line["Error: [DEBUG] ".Length..])
        );
    }

    /// <summary>
    /// The list must be filled before this, because the checks start when their object is played.
    /// </summary>
    private void Run()
    {
        new GameObject("checks").Add(checks);
        Play();
    }
}
