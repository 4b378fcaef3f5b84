using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Zooms that charts and stages ask for. Players can switch them off. A new one ends the one that runs for the same thing.
/// </summary>
public partial class GameController
{
    /// <summary>Of the stage.</summary>
    internal float mapZoom;

    /// <summary>What the map camera comes back to.</summary>
    internal float cameraSize = 1;
    internal Vector2 mapCameraStartPosition;

    /// <summary>How much of the lanes' usual height the main camera comes to show.</summary>
    private float lanesShown = 1;

    private CameraNudge Nudge => field ??= new(this);

    /// <inheritdoc cref="CameraNudge.Begin"/>
    public void NudgeMapCamera(int lane) => Nudge.Begin(lane);

    private void ResetCameraNudge() => Nudge.End();

    /// <summary>The map camera rests at this zoom from now on.</summary>
    public void SetCameraZoom(float zoom, float duration, Easing ease = Easing.Linear)
    {
        if (zoom == 0 || mapCamera == null || !SettingController.IsCameraEffectEnable)
            return;
        World.Tweens.Kill(mapCamera);
        cameraSize = baseCameraSize / zoom;
        if (cameraSize > 0)
            mapCamera.SizeTo(cameraSize, duration).Ease(ease);
    }

    /// <summary>The map camera jumps nearer by a part of its size, and comes back.</summary>
    /// <param name="hudZoom">Added to the size of the display, which comes back as well.</param>
    public void AddCameraZoom(float zoom, float hudZoom, float duration)
    {
        if (mapCamera == null || !SettingController.IsCameraEffectEnable)
            return;
        World.Tweens.Kill(mapCamera);
        float size = cameraSize - cameraSize * zoom;
        if (size <= 0)
            return;
        mapCamera.size = size;
        mapCamera.SizeTo(cameraSize, duration);
        if (hudZoom != 0)
            AddCameraHudZoom55(hudZoom, duration, Easing.Linear);
    }

    /// <summary>
    /// The lanes are seen at this size, half of the height in units, until something else is asked for. Parted lanes would
    /// leave the edges of the window.
    /// </summary>
    public void SetMainCamZoom46(float size, float duration)
    {
        if (!SettingController.IsCameraEffectEnable || AreLanesParted)
            return;
        World.Tweens.Kill(mainCamera);
        if (size <= 0)
            return;
        lanesShown = size / mainCameraSize;
        mainCamera.SizeTo(size, duration);
    }

    /// <summary>Makes the stage larger by this part of its size; 0 brings back what the player has chosen.</summary>
    public void SetMapZoom(float zoom, float duration)
    {
        if (mapData == null || !SettingController.IsCameraEffectEnable)
            return;
        World.Tweens.Kill(mapData.Transform);
        mapZoom = zoom + 1;
        float usual = baseMapScale * SettingController.GetMapZoomSetting(songID);
        mapData.Transform.ScaleTo(mapZoom >= 0 ? mapZoom * usual : -usual / mapZoom, duration);
    }
}
