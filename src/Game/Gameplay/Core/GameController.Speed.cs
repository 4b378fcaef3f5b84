using Lanternfall.Engine.Animation;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>How fast the notes travel. In units a second.</summary>
public partial class GameController
{
    /// <summary>Slower notes would all set out at once.</summary>
    private const float SlowestShare = 0.1f;

    /// <summary>The player's own, in milliseconds: notes come later by so much.</summary>
    internal float noteTimeDelay;
    internal float boxSpeed;
    internal float defaultBoxSpeed;

    /// <summary>From where notes set out to the hit line.</summary>
    private float distanceMoving;

    /// <summary>Seconds that a note needs for it.</summary>
    internal float timeMoving = 1;

    /// <summary>Of everything, the music too.</summary>
    private float gameSpeed = 1;

    private SpeedChange? speedChange;
    private bool isScrollSpeedChanging => speedChange != null;

    public virtual float GetStartSpeed()
    {
        float speed =
            (defaultBoxSpeed + (musicController?.levelData?.offsetSpeed ?? 0))
            * SongSpeedMultiple
            * ActiveBoosts.GetSpeedRate();
        float slowest = mapData?.mapDataConfigV2.GetConfigForDifficulty().minSpeed ?? 0;
        return slowest > 0 ? Math.Max(speed, slowest * defaultBoxSpeed) : speed;
    }

    public virtual void resetSpeed()
    {
        ChangeSpeed(GetStartSpeed());
        DebugLog.Log(
            $"resetSpeed :: {boxSpeed} - timeMoving :: {timeMoving} - distanceMoving :: {distanceMoving}"
                + $"--- speed multiple : {SongSpeedMultiple}"
        );
    }

    /// <param name="multiplier">Of the speed at which the song began.</param>
    public void ChangeScrollSpeed(float multiplier, float duration)
    {
        float target = GetStartSpeed() * multiplier;
        if (!float.IsFinite(target))
            return;
        float shortest = Math.Abs(target - boxSpeed) / GameConfig.MIN_TIME_CHANGE_SPEED_RATIO;
        DebugLog.Log(
            $"Change scroll speed from {boxSpeed} to {target}in {duration} - minTime {shortest}"
        );
        speedChange = new(boxSpeed, target, Clock.GameTime, Math.Max(duration, shortest));
    }

    public void AddScrollSpeed(float delta, float duration)
    {
        float target = boxSpeed + delta;
        DebugLog.Log($"Change scroll speed from {boxSpeed} to {target}in {duration}");
        if (duration <= 0)
            ChangeSpeed(target);
        else
            World
                .Tweens.Number(boxSpeed, target, duration, ChangeSpeed)
                .Ease(Easing.Linear)
                .Tagged(this);
    }

    /// <summary>At once. Notes on their way keep their time. What is no number changes nothing.</summary>
    public void ChangeSpeed(float speed)
    {
        if (!float.IsFinite(speed))
            return;
        boxSpeed = Math.Max(speed, defaultBoxSpeed * SlowestShare);
        FollowSpeed();
    }

    /// <summary>Puts every note where the speed and the notes' clock want it.</summary>
    public virtual void PlaceBoxesContainer()
    {
        MoveBoxesContainer();
        foreach (var pool in boxPools)
        foreach (var one in pool.usedObjects)
            Place(one.Get<BoxBase>()!);
    }

    public virtual void LoadNoteTimeDelayConfig()
    {
        bool isBluetooth = false;
        if (GameConfig.ADJUST_LATENCY_ENABLE >= 1)
        {
            isBluetooth = BluetoothAudioDetector.IsBluetoothOutputConnected();
            DebugLog.Log("isConnectedBluetooth : " + isBluetooth);
        }
        noteTimeDelay = SettingController.GetTimeNoteDelay(isBluetooth ? "bluetooth" : "");
    }

    /// <summary>By the usual speed, cut to one decimal.</summary>
    public float GetSpeedRate() => (int)(boxSpeed / defaultBoxSpeed * 10) / 10f;

    /// <summary>Fast notes can be touched from further away.</summary>
    public float GetTouchAreaSpeedFactor() =>
        Math.Min(GameConfig.MAX_MULTI_TOUCH_AREA, boxSpeed / defaultBoxSpeed);

    /// <summary>Game and music together.</summary>
    /// <returns>Whether that changes anything.</returns>
    public bool changeGameSpeed(float speed)
    {
        if (!(speed > 0) || speed == gameSpeed)
            return false;
        Clock.TimeScale = gameSpeed = speed;
        musicController?.musicPlayer?.ChangePlaybackSpeed(speed);
        return true;
    }

    protected static float SongSpeedMultiple =>
        LevelController.ins is { } level && level.GetCurrentSong() is { } song
            ? song.GetSpeedMultiple(level.gameDifficultMode)
            : 1;

    /// <summary>A new speed or distance changes how early notes set out, and so their clock and their places.</summary>
    private void FollowSpeed()
    {
        timeMoving = distanceMoving / boxSpeed;
        NoteClock.Read();
        PlaceBoxesContainer();
    }

    private void GoOnChangingSpeed()
    {
        var change = speedChange!;
        if (change.IsOver(Clock.GameTime))
            speedChange = null;
        ChangeSpeed(change.SpeedAt(Clock.GameTime));
    }
}
