/*
 * Checks which hosts of delayed calls survive a change of scene, and that a wait of zero still
 * lasts until the next frame.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Frame;

public sealed class RoutineHostTests : GameTest
{
    private int calls;

    [Fact]
    public void CallsAfterASceneChangeOnlyFromHostsThatOutliveIt()
    {
        var onScene = new GameObject("anything").Add<CoroutinerInstance>();
        // Each host adds a digit of its own, so the sum tells who called: 11 is 10 and 1, without
        // the 100 of the host that went with its scene.
        onScene.StartRoutine(CoroutineUtils.WaitAndCall(0.05f, () => calls += 100));
        CoroutineFunction.Instance.PlayAfterTime(0.05f, () => calls += 10);
        Coroutiner.Run(CoroutineUtils.WaitAndCall(0.05f, () => calls++));
        World.Scenes.Define(new SceneDefinition("next", _ => { }));
        World.Scenes.Load("next");
        Play(5);
        Assert.Equal(11, calls);
        Assert.Null(World.Find("Coroutiner"));
    }

    [Fact]
    public void NeverCallsInTheFrameThatStartsTheWait()
    {
        CoroutineFunction.Instance.PlayAfterTime(0, () => calls++);
        Assert.Equal(0, calls);
        Play();
        Assert.Equal(1, calls);
    }
}
