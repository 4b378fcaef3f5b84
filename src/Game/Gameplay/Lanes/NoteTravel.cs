using Lanternfall.Engine.Animation;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Carries the notes along their lanes. Whatever changes on the way, be it their speed, the hit line or the window, they keep
/// their time.
/// </summary>
internal sealed class NoteTravel(GameController game)
{
    /// <summary>Slower notes would all set out at once.</summary>
    private const float SlowestShare = 0.1f;

    /// <summary>Where lanes end whose notes play themselves.</summary>
    private const float BottomInAutoPlay = -2.85f;
    private const float EndOfRisingInAutoPlay = 3.75f;

    /// <summary>From where notes set out to the hit line.</summary>
    private float distance;
    private SpeedChange? change;

    /// <summary>In units a second.</summary>
    public float Speed { get; private set; }

    /// <summary>Seconds from where a note sets out to the hit line.</summary>
    public float Time { get; private set; } = 1;

    /// <summary>By the usual speed.</summary>
    public float SpeedRate => Speed / GameConfig.DEFAULT_BOX_SPEED;

    /// <summary>Before the difficulty makes it faster.</summary>
    public float SpeedOfChart =>
        GameConfig.DEFAULT_BOX_SPEED + (game.musicController?.levelData?.offsetSpeed ?? 0);

    /// <summary>Without what the player does to it.</summary>
    public float SpeedOfSong => SpeedOfChart * RateOfSong;

    private static float RateOfSong =>
        PresentPlay.ins is { } play && play.Song is { } song
            ? song.GetSpeedMultiple(play.Difficulty)
            : 1;

    /// <summary>With the player's boost, but never slower than the stage wants it.</summary>
    public float FindStartSpeed()
    {
        float speed = SpeedOfSong * ActiveBoosts.GetSpeedRate();
        float slowest = game.mapData?.mapDataConfigV2.GetConfigForDifficulty().minSpeed ?? 0;
        return slowest > 0 ? Math.Max(speed, slowest * GameConfig.DEFAULT_BOX_SPEED) : speed;
    }

    public void Reset()
    {
        ChangeSpeed(game.GetStartSpeed());
        DebugLog.Log(
            $"resetSpeed :: {Speed} - timeMoving :: {Time} - distanceMoving :: {distance}"
                + $"--- speed multiple : {RateOfSong}"
        );
    }

    /// <param name="multiplier">Of the speed at which the song began.</param>
    public void ChangeScrollSpeed(float multiplier, float duration)
    {
        float target = game.GetStartSpeed() * multiplier;
        if (!float.IsFinite(target))
            return;
        float shortest = Math.Abs(target - Speed) / GameConfig.MIN_TIME_CHANGE_SPEED_RATIO;
        DebugLog.Log(
            $"Change scroll speed from {Speed} to {target}in {duration} - minTime {shortest}"
        );
        change = new(Speed, target, game.Clock.GameTime, Math.Max(duration, shortest));
    }

    public void AddScrollSpeed(float delta, float duration)
    {
        float target = Speed + delta;
        DebugLog.Log($"Change scroll speed from {Speed} to {target}in {duration}");
        if (duration <= 0)
            ChangeSpeed(target);
        else
            game.World.Tweens.Number(Speed, target, duration, ChangeSpeed)
                .Ease(Easing.Linear)
                .Tagged(game);
    }

    /// <summary>At once. What is no number changes nothing.</summary>
    public void ChangeSpeed(float speed)
    {
        if (!float.IsFinite(speed))
            return;
        Speed = Math.Max(speed, GameConfig.DEFAULT_BOX_SPEED * SlowestShare);
        Follow();
    }

    /// <summary>Goes on with a change that takes its time.</summary>
    public void GoOnChanging()
    {
        if (change is not { } running)
            return;
        if (running.IsOver(game.Clock.GameTime))
            change = null;
        ChangeSpeed(running.SpeedAt(game.Clock.GameTime));
    }

    /// <summary>To be called when the hit line has moved. What was held of a note stays held.</summary>
    public void FollowLine()
    {
        float falling = game.TapAreas.Falling.ReadPosition();
        float rising = game.TapAreas.Rising.ReadPosition();
        foreach (var box in game.NotePools.OnTheirWay())
            box.startTouchPositionY += box.isNoteDownToUp ? rising : falling;
        Measure();
        Follow();
    }

    public void Measure()
    {
        float line = game.GetPerfectArea(game.isNoteDownToUp)!.Position.Y;
        distance = Math.Abs(game.defaulBoxPos[0].LocalPosition.Y - line);
        DebugLog.Log("distanceMoving :: " + distance);
    }

    /// <summary>Notes that play themselves are gone as soon as they have passed the hit line.</summary>
    public void ShortenLanes()
    {
        float end = game.isNoteDownToUp ? EndOfRisingInAutoPlay : BottomInAutoPlay;
        var line = game.bottom1Transform;
        line.LocalPosition = line.LocalPosition with { Y = end };
    }

    /// <summary>Carries the notes to where their clock wants them.</summary>
    public void Carry()
    {
        foreach (var lanes in game.AllLanes)
            lanes.Notes.Transform.LocalPosition = new(
                0,
                Path(lanes.IsRising).ContainerAt(game.NoteClock.Time)
            );
    }

    /// <summary>Puts every note where the speed and the notes' clock want it.</summary>
    public void PlaceAll()
    {
        Carry();
        foreach (var box in game.NotePools.OnTheirWay())
            Place(box);
    }

    /// <summary>The height in its container of a note of that time.</summary>
    public float HeightOf(float noteTime, Lanes lanes) =>
        Path(lanes.IsRising)
            .HeightOf(lanes.Starts[0].LocalPosition.Y, noteTime + game.NoteClock.Delay);

    /// <param name="seconds">Of a held note.</param>
    public float LengthOf(float seconds) => Math.Max(GameConfig.DEFAULT_BOX_SIZE, seconds * Speed);

    private NotePath Path(bool isRising) => new(Speed, isRising);

    /// <summary>A new speed or distance changes how early notes set out, and so their clock and their places.</summary>
    private void Follow()
    {
        Time = distance / Speed;
        game.NoteClock.Read();
        PlaceAll();
    }

    private void Place(BoxBase box)
    {
        float height = HeightOf(box.noteStartTime, game.LanesFor(box.isNoteDownToUp));
        box.Transform.LocalPosition = box.Transform.LocalPosition with { Y = height };
        if (box.IsLongNote() && !box.isTouchEnded)
            box.Resize(
                (box.cutLength is { } cut ? cut * Speed : LengthOf(box.lengthNote))
                    * GameConfig.NOTE_SCALE_RATIO
            );
    }
}
