/*
 * Adds a slider 420 wide to the screen, 400 from the edge it is anchored to, and hands it with two
 * time labels to a DebugMusicTimebar, which does the work from then on.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>In debug mode, a slider at the far end of the lanes jumps anywhere in the song.</summary>
public static class DebugTimeBar
{
    private const float FromEdge = 400;
    private const float Width = 420;

    private static readonly TextStyle Time = new(20, Palette.Paper);

    public static void Add(GameObject screen, bool isStageBelow)
    {
        var edge = isStageBelow ? Anchor.Bottom : Anchor.Top;
        var slider = screen.AddSlider(Width).At(edge, 0, FromEdge);
        // The labels are children of the slider, so they move and hide with it.
        slider.GameObject.Add(
            new DebugMusicTimebar
            {
                sliderTime = slider,
                txtTime = slider.GameObject.AddLabel("0", Time, 70).At(Anchor.Left, -80),
                txtTimeLeft = slider.GameObject.AddLabel("", Time, 70).At(Anchor.Right, -80),
            }
        );
    }
}
