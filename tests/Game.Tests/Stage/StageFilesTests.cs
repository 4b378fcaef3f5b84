/*
 * Writes stages as JSON into a temporary folder, loads them as templates and plays copies of them,
 * so that the way from file to working component is tested as a whole. The constructor writes the
 * files before the world is made over that folder, and Dispose removes them after the world is
 * gone. One test raises a tap and follows its listeners through the stage; the other checks that
 * costly components are limited in number.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class StageFilesTests : GameTest
{
    private readonly DirectoryInfo content;

    /// <summary>
    /// The folder must exist before the base constructor gets its path, and the same DirectoryInfo
    /// is needed later for deleting it. Chaining to the private constructor hands one object to
    /// both.
    /// </summary>
    public StageFilesTests()
        : this(Write()) { }

    private StageFilesTests(DirectoryInfo content)
        : base(new WorldOptions { Seed = 1, Content = content.FullName }) => this.content = content;

    /// <summary>A tap counts, shakes the camera, opens what it may and takes the hint away for good.</summary>
    [Fact]
    public void AStageOfAFileCountsShakesAndTurns()
    {
        var template = World.Resources.Load<Template>("stage")!;
        var stage = template.Copy();
        // The frames come to about two seconds: half of the wheel's four-second turn is 180
        // degrees, and the clock has gone from 5 down to 3.
        Play(102);
        Assert.Equal(180, stage.Find("wheel")!.Transform.LocalRotation, 5f);
        Assert.Equal("3", stage.Find("clock")!.Get<Engine.Interface.Label>()!.Text);

        // One tap runs all listeners in the file's "onTap" list. Their "number" and "integer"
        // entries arrive as arguments, so the counter goes from 0 to 2 and the shake lasts 0.5.
        stage.Get<OnTapSprite>()!.onTap.Raise();
        Assert.Equal(2, stage.Find("counter")!.Get<GameCounter>()!.currentCount);
        Assert.Equal(0.5f, CameraShake.Instance!.shakeDuration);
        Assert.Equal(
            (true, false, true, false),
            (
                stage.Find("keys/left")!.IsActive,
                stage.Find("keys/right")!.IsActive,
                stage.Find("gift")!.IsActive,
                stage.Find("sign")!.IsActive
            )
        );
        // The tap called SetEnable on a condition that names this key and the value 999, yet
        // nothing may be stored under it: a stage file cannot write this preference.
        Assert.Equal("", World.Preferences.GetText("PlayerCoin"));
        // The second copy is made after the tap and was never tapped itself. Its hint is hidden
        // all the same, so the click has to be remembered outside the copy.
        var next = template.Copy();
        Play(2);
        Assert.Equal((false, false), (stage.Find("hint")!.IsActive, next.Find("hint")!.IsActive));
    }

    [Theory]
    [InlineData("DataEventHandler")]
    [InlineData("EchoFX")]
    [InlineData("VideoPlayer")]
    public void HasRoomForFewOfWhatCostsMuch(string component)
    {
        // The file asks for a thousand children with one component each. Only those that still
        // carry the component are counted, by type name because the type comes as text, and
        // between 5 and 100 must be left.
        var made = World.Resources.Load<Template>("many-" + component)!.Copy();
        Assert.InRange(
            made.Children.Count(one =>
                one.Components.Any(part => part.GetType().Name == component)
            ),
            5,
            100
        );
    }

    private static DirectoryInfo Write()
    {
        var content = Directory.CreateTempSubdirectory();
        foreach (var component in (string[])["DataEventHandler", "EchoFX", "VideoPlayer"])
        {
            // With two dollar signs only doubled braces are filled in, so the single braces stay
            // part of the JSON.
            var one = $$"""{ "components": [{ "type": "{{component}}" }] }""";
            File.WriteAllText(
                Path.Combine(content.FullName, $"many-{component}.object.json"),
                $$"""{ "children": [{{string.Join(',', Enumerable.Repeat(one, 1000))}}] }"""
            );
        }
        // Each "on" names an object by its path below the stage's root, as in "keys/left".
        // Renaming a child therefore means changing the listeners and the test's Find calls along
        // with it.
        File.WriteAllText(
            Path.Combine(content.FullName, "stage.object.json"),
            """
            {
              "components": [{ "type": "OnTapSprite", "onTap": [
                { "on": "counter", "name": "Count", "number": 2 },
                { "on": "hint", "name": "Click" },
                { "on": "shake", "name": "Shake", "number": 0.5 },
                { "on": "keys", "name": "SetGroupLeftActive", "integer": 1 },
                { "on": "wish", "name": "SetEnable", "integer": 1 },
                { "on": "wish", "name": "UpdateObjectEnable" },
                { "on": "sign", "name": "Hide" }
              ] }],
              "children": [
                { "name": "counter", "components": [{ "type": "GameCounter", "maxCount": 9 }] },
                { "name": "hint", "components": [{ "type": "OneTimeClick" }] },
                { "name": "keys", "components": [
                  { "type": "TapAreaGroupButton", "groupButtonLeft": "keys/left", "groupButtonRight": "keys/right" }
                ], "children": [{ "name": "left" }, { "name": "right" }] },
                { "name": "wish", "components": [
                  { "type": "ObjectEnableByPlayerPref", "key": "PlayerCoin", "value": "999" },
                  { "type": "ObjectEnableManager", "objectEnables": ["wish"], "listObject": ["gift"] }
                ] },
                { "name": "gift" },
                { "name": "sign", "components": [{ "type": "ObjectDisplayController" }] },
                { "name": "shake", "components": [{ "type": "CameraShake" }] },
                { "name": "wheel", "components": [{ "type": "RotationLoop", "timePerLoop": 4 }] },
                { "name": "clock", "components": [{ "type": "Label" }, { "type": "TimeCountDown", "time": 5 }] }
              ]
            }
            """
        );
        return content;
    }

    public override void Dispose()
    {
        // The world is closed first, while its content folder still exists; only then is the
        // folder deleted.
        base.Dispose();
        content.Delete(recursive: true);
    }
}
