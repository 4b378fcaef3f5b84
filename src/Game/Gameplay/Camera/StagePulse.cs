using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Gameplay;

/// <summary>Lets the stage breathe with the beat.</summary>
internal sealed class StagePulse(GameController game)
{
    /// <summary>The map camera grows by this part of its size.</summary>
    private const float backgroundZoomDivisor = 30;
    private const float backgroundZoomMinute = 60;
    private bool isBackgroundZooming;

    /// <summary>To be called in every frame: it breathes again as soon as it can.</summary>
    public void GoOn()
    {
        if (CanBegin)
            game.StartRoutine(game.StagePulse.Run());
    }

    /// <summary>One breath of the map camera: half a beat out, a beat back. Whatever else zooms goes first.</summary>
    public IEnumerator Run()
    {
        if (!CanBegin || game.mapCamera is not { } camera || game.musicController is not { } clock)
            yield break;
        float size = camera.size;
        float target = size + size / backgroundZoomDivisor;
        if (!IsPulsePossible(clock.bpm, target))
            yield break;
        float halfBeat = backgroundZoomMinute / clock.bpm * 0.5f;
        isBackgroundZooming = true;
        camera.SizeTo(target, halfBeat);
        yield return Wait.Seconds(halfBeat);
        // Another zoom has taken the camera over: its way back is not ours.
        if (camera.size == target && !game.World.Tweens.IsRunning(camera))
        {
            camera.SizeTo(size, 2 * halfBeat);
            yield return Wait.Seconds(2 * halfBeat);
        }
        isBackgroundZooming = false;
    }

    private bool CanBegin =>
        !isBackgroundZooming
        && SettingController.IsCameraEffectEnable
        && game.mapCamera.Exists()
        && !game.World.Tweens.IsRunning(game.mapCamera);

    private static bool IsPulsePossible(int bpm, float size)
    {
        if (bpm < 1)
            Log.Info("StartBackgroundZoom: currentBpm <= 0");
        else if (size <= 0)
            Log.Info("StartBackgroundZoom: mapZoom <= 0");
        return bpm >= 1 && size > 0;
    }
}
