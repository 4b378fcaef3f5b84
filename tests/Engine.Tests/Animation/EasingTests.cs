/*
 * Checks that each easing starts at exactly 0, ends at exactly 1 and makes no jump between, and
 * pins some of them at half time.
 */
using Lanternfall.Engine.Animation;

namespace Lanternfall.Engine.Tests.Animation;

public class EasingTests
{
    [Fact]
    public void EveryEasingLeadsSmoothlyFromStartToEnd()
    {
        foreach (var easing in Enum.GetValues<Easing>())
        {
            Assert.Equal((0, 1), (easing.At(0), easing.At(1)));
            float before = 0;
            // Steps of 0.001 with changes below 0.05 allow steep curves, up to a slope of 50, but
            // no breaks.
            for (float time = 0.001f; time <= 1; time += 0.001f)
            {
                float now = easing.At(time);
                Assert.True(MathF.Abs(now - before) < 0.05f, $"{easing} jumps at {time}");
                before = now;
            }
        }
    }

    [Theory]
    [InlineData(Easing.InQuad, 0.25f)]
    [InlineData(Easing.OutQuad, 0.75f)]
    [InlineData(Easing.InOutCubic, 0.5f)]
    [InlineData(Easing.OutBack, 1.0876975f)]
    [InlineData(Easing.InBounce, 0.234375f)]
    public void HasTheUsualShape(Easing easing, float half) =>
        Assert.Equal(half, easing.At(0.5f), 0.0001);
}
