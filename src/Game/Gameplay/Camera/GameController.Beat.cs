using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Gameplay;

/// <summary>The stage moves with the music.</summary>
public partial class GameController
{
    /// <summary>The map camera grows by this part of its size.</summary>
    internal float backgroundZoomDivisor = 30;
    internal float backgroundZoomMinute = 60;
    internal bool isBackgroundZooming;

    /// <summary>One breath of the map camera: half a beat out, a beat back. Whatever else zooms goes first.</summary>
    public virtual IEnumerator StartBackgroundZoom()
    {
        if (!CanPulse || mapCamera is not { } camera || musicController is not { } clock)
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
        if (camera.size == target && !World.Tweens.IsRunning(camera))
        {
            camera.SizeTo(size, 2 * halfBeat);
            yield return Wait.Seconds(2 * halfBeat);
        }
        isBackgroundZooming = false;
    }

    /// <summary>Lets everybody on the stage hear the beats.</summary>
    public virtual void AddTick(MapData stage) => musicController?.AddRange(Dancers(stage));

    public void RemoveTick(MapData stage)
    {
        foreach (var dancer in Dancers(stage))
            musicController?.Remove(dancer);
    }

    private bool CanPulse =>
        !isBackgroundZooming
        && SettingController.IsCameraEffectEnable
        && mapCamera.Exists()
        && !World.Tweens.IsRunning(mapCamera);

    private static bool IsPulsePossible(int bpm, float size)
    {
        if (bpm < 1)
            Log.Info("StartBackgroundZoom: currentBpm <= 0");
        else if (size <= 0)
            Log.Info("StartBackgroundZoom: mapZoom <= 0");
        return bpm >= 1 && size > 0;
    }

    private void PulseOnBeat()
    {
        if (CanPulse)
            StartRoutine(StartBackgroundZoom());
    }

    private static IEnumerable<GameObject?> Dancers(MapData stage)
    {
        yield return stage.myPlayer?.GameObject;
        yield return stage.opPlayer?.GameObject;
        foreach (var one in Others(stage.myPlayers, stage.myPlayer))
            yield return one;
        foreach (var one in Others(stage.opPlayers, stage.opPlayer))
            yield return one;
        yield return stage.GameObject;
        foreach (var one in stage.listTick)
            yield return one;
        foreach (var light in stage.GameObject.AllInChildren<TownLight>())
            yield return light.GameObject;
        if (stage.girlFriendPlayer?.GameObject != stage.opPlayer?.GameObject)
            yield return stage.girlFriendPlayer?.GameObject;
        foreach (var one in Others(stage.girlFriendPlayers, stage.girlFriendPlayer))
            yield return one;
    }

    private static IEnumerable<GameObject> Others(List<Character> side, Character? main) =>
        side.Where(one => one.Exists() && one != main).Select(one => one.GameObject);
}
