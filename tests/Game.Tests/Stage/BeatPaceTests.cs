/*
 * Starts an animation 37 steps before the first beat, so that it is out of step, then ticks three
 * beats of 25 steps each and expects its progress to be a whole number.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class BeatPaceTests : StageTest
{
    [Fact]
    public void SceneryThatCameLateIsInStepByTheNextBeat()
    {
        var scenery = new GameObject("scenery").Add<Animator>();
        scenery.Animation = World.Resources.Load<AnimationSet>("poses");
        var pace = scenery.GameObject.Add<BeatPace>();
        Play(37);
        for (int beat = 0; beat < 3; beat++)
        {
            pace.Tick(120);
            Play(25);
        }
        Assert.Equal(MathF.Round(scenery.Progress), scenery.Progress, 0.01f);
    }
}
