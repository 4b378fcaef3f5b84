/*
 * Checks how reports about fingers become the list of touches in each frame. The system's finger
 * numbers are replaced by small ids of the engine's own, and PlayerInput.Step decides which phase
 * is shown.
 */
using Lanternfall.Engine.Input;

namespace Lanternfall.Engine.Tests.Input;

public class TouchesTests
{
    private const double Now = 2;
    private readonly PlayerInput input = new();

    [Fact]
    public void BeginsAndEndsAQuickTapInTwoFrames()
    {
        input.Touches.Begin(7, new(10, 20), 1);
        input.Touches.Move(7, new(15, 20), 1.001);
        input.Touches.End(7, new(16, 20), 1.002);

        input.Step(Now);
        Assert.Equal([new Touch(0, TouchPhase.Began, new(10, 20), default, 1)], input.Touches);
        // The end had to wait a frame. The move never shows by itself; its 5 are part of the 6
        // from (10, 20) to (16, 20).
        input.Step(Now);
        Assert.Equal(
            [new Touch(0, TouchPhase.Ended, new(16, 20), new(6, 0), 1.002)],
            input.Touches
        );
        input.Step(Now);
        Assert.Empty(input.Touches);
    }

    [Fact]
    public void GivesTheLowestFreeFingerIdAgain()
    {
        foreach (int finger in (int[])[100, 200, 300])
            input.Touches.Begin(finger, default, 0);
        input.Step(Now);
        input.Touches.End(200, default, 0);
        input.Step(Now);
        // Finger 200 had id 1, which is free again. The new touch takes it but stands last in the
        // list, hence 0, 2, 1.
        input.Touches.Begin(400, default, 0);
        input.Step(Now);

        Assert.Equal([0, 2, 1], input.Touches.Select(touch => touch.FingerId));
    }

    [Fact]
    public void SeesTwentyFingersAndNoMore()
    {
        for (int finger = 0; finger < 25; finger++)
            input.Touches.Begin(finger, default, 0);
        input.Step(Now);

        Assert.Equal(Enumerable.Range(0, 20), input.Touches.Select(touch => touch.FingerId));
    }
}
