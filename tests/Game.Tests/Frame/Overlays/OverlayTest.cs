/*
 * Lets overlay tests wait in seconds by playing frames of 0.02 seconds, so 1.6 seconds are 80
 * frames.
 */
namespace Lanternfall.Game.Tests.Frame.Overlays;

public abstract class OverlayTest : GameTest
{
    private const float FrameTime = 0.02f;

    protected void Wait(float seconds) => Play((int)MathF.Round(seconds / FrameTime));
}
