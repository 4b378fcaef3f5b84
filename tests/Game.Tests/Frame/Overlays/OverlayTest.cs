using Lanternfall.Game.Frame.Overlays.Looks;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Tests.Frame.Overlays;

/// <summary>A game that knows its overlays but has no scene.</summary>
public abstract class OverlayTest : GameTest
{
    private const float FrameTime = 0.02f;

    protected OverlayTest()
    {
        Fonts.Content = World.ContentFolder;
        InterfaceFonts.Use(World);
        OverlayTemplates.Define(World);
    }

    protected void Wait(float seconds) => Play((int)MathF.Round(seconds / FrameTime));
}
