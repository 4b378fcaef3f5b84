using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>What charts and stages ask of the cameras.</summary>
public partial class GameController
{
    internal StageCamera StageCamera => field ??= new(this);
    internal CameraNudge CameraNudge => field ??= new(this);
    internal StagePulse StagePulse => field ??= new(this);
    internal StageFocus StageFocus => field ??= MakeStageFocus();
    internal StageSize StageSize => field ??= new(this);
    internal LaneCamera LaneCamera => field ??= new(this);
    internal DisplayZoom DisplayZoom => field ??= new(this);

    /// <inheritdoc cref="StageCamera.SetZoom"/>
    public void SetCameraZoom(float zoom, float duration, Easing ease = Easing.Linear) =>
        StageCamera.SetZoom(zoom, duration, ease);

    /// <inheritdoc cref="StageCamera.Bump"/>
    public void AddCameraZoom(float zoom, float hudZoom, float duration) =>
        StageCamera.Bump(zoom, hudZoom, duration);

    /// <inheritdoc cref="CameraNudge.Begin"/>
    [Promised]
    public void NudgeMapCamera(int lane) => CameraNudge.Begin(lane);

    /// <inheritdoc cref="StagePulse.Run"/>
    public IEnumerator StartBackgroundZoom() => StagePulse.Run();

    /// <inheritdoc cref="StageSize.Grow"/>
    public void SetMapZoom(float zoom, float duration) => StageSize.Grow(zoom, duration);

    /// <inheritdoc cref="StageSize.Update"/>
    [Promised]
    public void UpdateMapSize() => StageSize.Update();

    /// <inheritdoc cref="LaneCamera.SetSize"/>
    public void SetMainCamZoom46(float size, float duration) => LaneCamera.SetSize(size, duration);

    /// <inheritdoc cref="DisplayZoom.Bump"/>
    public void AddCameraHudZoom55(float zoom, float duration, Easing ease) =>
        DisplayZoom.Bump(zoom, duration, ease);

    /// <inheritdoc cref="DisplayZoom.Swell"/>
    [Promised]
    public void AddCameraHudZoom54(float zoom, float duration, float returnDuration, Easing ease) =>
        DisplayZoom.Swell(zoom, duration, returnDuration, ease);

    /// <inheritdoc cref="DisplayZoom.Set"/>
    public void SetCameraHudZoom54(float scale, float duration, Easing ease) =>
        DisplayZoom.Set(scale, duration, ease);

    /// <inheritdoc cref="ScreenShakes.Run"/>
    public void ScreenShake(
        string stage,
        string camera,
        bool position,
        bool rotation,
        bool scale
    ) => ScreenShakes.Run(this, stage, camera, position, rotation, scale);

    /// <inheritdoc cref="ScreenShakes.Run"/>
    public void ScreenShakePosition(string stage, string camera) =>
        ScreenShake(stage, camera, position: true, rotation: false, scale: false);

    /// <inheritdoc cref="ScreenShakes.Run"/>
    public void ScreenShakeRotation(string stage, string camera) =>
        ScreenShake(stage, camera, position: false, rotation: true, scale: false);

    /// <inheritdoc cref="ScreenShakes.Run"/>
    public void ScreenShakeScale(string stage, string camera) =>
        ScreenShake(stage, camera, position: false, rotation: false, scale: true);

    /// <summary>Lets everybody on the stage hear the beats.</summary>
    public virtual void AddTick(MapData stage) => musicController?.AddRange(stage.Dancers());

    public void RemoveTick(MapData stage)
    {
        foreach (var dancer in stage.Dancers())
            musicController?.Remove(dancer);
    }

    /// <inheritdoc cref="StageFocus.TurnTo"/>
    public void FocusCharacter(Character? character) => StageFocus.TurnTo(character);

    /// <inheritdoc cref="StageFocus.Follow"/>
    public void FocusObject(GameObject one) => StageFocus.Follow(one);

    /// <inheritdoc cref="StageFocus.FollowFor"/>
    public void SetTimeCameraFocusObject(float seconds) => StageFocus.FollowFor(seconds);

    /// <inheritdoc cref="StageFocus.Notice"/>
    [Promised]
    public void CheckFocusCharacterChange(BoxBase box) => StageFocus.Notice(box);

    /// <inheritdoc cref="StageFocus.Lock"/>
    public void LockFocusCharacter() => StageFocus.Lock();

    public void UnlockFocusCharacter() => StageFocus.Unlock();

    public void SetCameraSpeed55(float seconds) => StageFocus.MoveTime = seconds;

    public void AddCameraSpeed55(float seconds) => StageFocus.MoveTime += seconds;

    /// <inheritdoc cref="StageFocus.LeaveSingers"/>
    public virtual IEnumerator LockFocusAtStart() => StageFocus.LeaveSingers();

    /// <summary>The stage moves, so that whoever sings is in the middle.</summary>
    internal virtual bool TurnsToSingers => true;

    private protected virtual StageFocus MakeStageFocus() => new(this);
}
