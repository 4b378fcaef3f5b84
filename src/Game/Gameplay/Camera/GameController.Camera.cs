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

    /// <inheritdoc cref="StageFocus.LeaveSingers"/>
    public virtual IEnumerator LockFocusAtStart() => StageFocus.LeaveSingers();

    /// <summary>The stage moves, so that whoever sings is in the middle.</summary>
    internal virtual bool TurnsToSingers => true;

    /// <summary>A <see cref="Engine.Drawing.SpriteMask"/> covers a part of the lanes.</summary>
    internal virtual bool HidesNotes => isTwoBrawlerMode;

    private protected virtual StageFocus MakeStageFocus() => new(this);
}
