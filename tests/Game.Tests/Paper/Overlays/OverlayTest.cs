/*
 * Lets overlay tests wait in seconds, rounded to whole frames: 0.3 seconds are 15.
 */
namespace Lanternfall.Game.Tests.Paper;

public abstract class OverlayTest : GameTest
{
    private const float FrameTime = 0.02f;

    protected void Wait(float seconds) => Play((int)MathF.Round(seconds / FrameTime));
}
