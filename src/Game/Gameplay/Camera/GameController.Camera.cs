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

    /// <inheritdoc cref="StageCamera.SetCameraZoom"/>
    public void SetCameraZoom(float zoom, float duration, Easing ease = Easing.Linear) =>
        StageCamera.SetCameraZoom(zoom, duration, ease);

    /// <inheritdoc cref="StageCamera.AddCameraZoom"/>
    public void AddCameraZoom(float zoom, float hudZoom, float duration) =>
        StageCamera.AddCameraZoom(zoom, hudZoom, duration);

    /// <inheritdoc cref="CameraNudge.Begin"/>
    public void NudgeMapCamera(int lane) => CameraNudge.Begin(lane);

    /// <inheritdoc cref="StagePulse.Run"/>
    public IEnumerator StartBackgroundZoom() => StagePulse.Run();

    /// <inheritdoc cref="StageSize.SetMapZoom"/>
    public void SetMapZoom(float zoom, float duration) => StageSize.SetMapZoom(zoom, duration);

    /// <inheritdoc cref="StageSize.UpdateMapSize"/>
    public void UpdateMapSize() => StageSize.UpdateMapSize();

    /// <inheritdoc cref="LaneCamera.SetMainCamZoom46"/>
    public void SetMainCamZoom46(float size, float duration) =>
        LaneCamera.SetMainCamZoom46(size, duration);

    /// <inheritdoc cref="DisplayZoom.AddCameraHudZoom55"/>
    public void AddCameraHudZoom55(float zoom, float duration, Easing ease) =>
        DisplayZoom.AddCameraHudZoom55(zoom, duration, ease);

    /// <inheritdoc cref="DisplayZoom.AddCameraHudZoom54"/>
    public void AddCameraHudZoom54(float zoom, float duration, float returnDuration, Easing ease) =>
        DisplayZoom.AddCameraHudZoom54(zoom, duration, returnDuration, ease);

    /// <inheritdoc cref="DisplayZoom.SetCameraHudZoom54"/>
    public void SetCameraHudZoom54(float scale, float duration, Easing ease) =>
        DisplayZoom.SetCameraHudZoom54(scale, duration, ease);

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

    internal WindowFit WindowFit => field ??= new(this);

    /// <summary>Half of the height that is seen of the lanes at least, however wide the window is.</summary>
    internal virtual float SmallestCamera => 3.5f;

    /// <summary>How much of the lanes is seen, by what fits.</summary>
    internal virtual float LaneZoom => 1;

    /// <summary>For a new song. A running one keeps its place when only the window changes.</summary>
    public virtual void FitMapToScreen()
    {
        FitLayout();
        ResetGame();
        SetupMapLayers();
    }

    /// <inheritdoc cref="WindowFit.Run"/>
    internal virtual void FitLayout() => WindowFit.Run();

    /// <inheritdoc cref="WindowFit.Grow"/>
    public virtual void OnSizeChange(float oldSize, float newSize) =>
        WindowFit.Grow(oldSize, newSize);

    public virtual void SetupMapLayers()
    {
        StageSize.UpdateMapSize();
        if (IsWide)
            SecondRow.Add(mapData!);
        PutOnMapLayer(mapData!.GameObject);
        foreach (var part in mapData.GameObject.AllInChildren<WorldObjectPositionController>())
            part.OnUpdatePosition();
    }

    /// <inheritdoc cref="StageLayers.ShowOnStage"/>
    internal void PutOnMapLayer(GameObject stage) => StageLayers.ShowOnStage(stage, mapData!);

    /// <inheritdoc cref="StageLayers.SetLayerRecursively"/>
    public void SetLayerRecursively(
        GameObject root,
        string layer,
        HashSet<GameObject>? exclusions = null
    ) => StageLayers.SetLayerRecursively(root, layer, exclusions);

    /// <summary>Lets everybody on the stage hear the beats.</summary>
    public virtual void AddTick(MapData stage) => musicController?.AddRange(stage.Dancers());

    public void RemoveTick(MapData stage)
    {
        foreach (var dancer in stage.Dancers())
            musicController?.Remove(dancer);
    }

    /// <inheritdoc cref="StageFocus.FocusCharacter"/>
    public void FocusCharacter(Character? character) => StageFocus.FocusCharacter(character);

    /// <inheritdoc cref="StageFocus.FocusObject"/>
    public void FocusObject(GameObject one) => StageFocus.FocusObject(one);

    /// <inheritdoc cref="StageFocus.SetTimeCameraFocusObject"/>
    public void SetTimeCameraFocusObject(float seconds) =>
        StageFocus.SetTimeCameraFocusObject(seconds);

    /// <inheritdoc cref="StageFocus.CheckFocusCharacterChange"/>
    public void CheckFocusCharacterChange(BoxBase box) => StageFocus.CheckFocusCharacterChange(box);

    /// <inheritdoc cref="StageFocus.LockFocusCharacter"/>
    public void LockFocusCharacter() => StageFocus.LockFocusCharacter();

    public void UnlockFocusCharacter() => StageFocus.UnlockFocusCharacter();

    public void SetCameraSpeed55(float seconds) => StageFocus.cameraMoveTime = seconds;

    public void AddCameraSpeed55(float seconds) => StageFocus.cameraMoveTime += seconds;

    /// <inheritdoc cref="StageFocus.LockFocusAtStart"/>
    public virtual IEnumerator LockFocusAtStart() => StageFocus.LockFocusAtStart();

    /// <summary>The stage moves, so that whoever sings is in the middle.</summary>
    internal virtual bool TurnsToSingers => true;

    private protected virtual StageFocus MakeStageFocus() => new(this);
}
