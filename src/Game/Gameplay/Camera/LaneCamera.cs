using Lanternfall.Engine.Animation;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>The camera that sees the lanes.</summary>
internal sealed class LaneCamera(GameController game)
{
    /// <summary>How much of their usual height it comes to show.</summary>
    private float lanesShown = 1;

    /// <summary>Half of the height that is seen when nobody zooms.</summary>
    public float Size { get; private set; }

    public void Rest(float size) => game.mainCamera.size = Size = size;

    /// <summary>Goes back to the zoom that was asked for last, at once.</summary>
    public void ComeBack() => game.mainCamera.size = Size * lanesShown;

    /// <summary>
    /// The lanes are seen at this size, half of the height in units, until something else is asked for. Parted lanes would
    /// leave the edges of the window.
    /// </summary>
    public void SetSize(float size, float duration)
    {
        if (!SettingController.IsCameraEffectEnable || game.AreLanesParted)
            return;
        game.World.Tweens.Kill(game.mainCamera);
        if (size <= 0)
            return;
        lanesShown = size / Size;
        game.mainCamera.SizeTo(size, duration);
    }
}
