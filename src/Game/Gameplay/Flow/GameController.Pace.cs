using Lanternfall.Engine.Animation;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What skills, stages and popups ask of the time in a song, and of notes that play themselves.</summary>
public partial class GameController
{
    private const float SlowMotion = 0.5f;

    /// <summary>Of everything, the music too.</summary>
    private float gameSpeed = 1;

    /// <summary>The player's notes play themselves: he wants it so for this song, or a skill does it for a moment.</summary>
    internal static bool IsSelfPlaying =>
        LevelController.ins?.isBotPlay == true || AutoPlaySkill.TRIGGERED_AUTO_PLAY;

    /// <inheritdoc cref="SongJumps.Skip"/>
    public virtual void SkipTime(float seconds) => Jumps.Skip(seconds);

    /// <inheritdoc cref="SongJumps.Seek"/>
    public void SeekToTime(float time) => Jumps.Seek(time);

    /// <inheritdoc cref="SongJumps.Restart"/>
    [Promised]
    public void replay() => Jumps.Restart();

    /// <inheritdoc cref="Interruptions.ChangeSpeakers"/>
    /// <param name="deviceWasChanged">Whatever the reason is, the song has to be found again.</param>
    [Promised]
    public void OnAudioOutputChanged(bool deviceWasChanged) => Interruptions.ChangeSpeakers();

    /// <inheritdoc cref="Interruptions.GoOnWithReward"/>
    public void ResumeGameAndGetReward() => Interruptions.GoOnWithReward();

    public void AutoPlay()
    {
        DebugLog.Log("AUTO PLAY");
        GameConfig.AUTO_PLAY = AutoPlaySkill.TRIGGERED_AUTO_PLAY = true;
        gameUI?.UpdateScoreInfo();
    }

    public void StopAutoPlay()
    {
        GameConfig.AUTO_PLAY = AutoPlaySkill.TRIGGERED_AUTO_PLAY = false;
        gameUI?.UpdateScoreInfo();
    }

    public void StartSlowMotion() => ChangePace(SlowMotion);

    public void FinishSlowMotion() => ChangePace(1);

    /// <param name="seconds">Of game time: it lasts twice as long.</param>
    public void SetSlowMotionInTime(int seconds)
    {
        StartSlowMotion();
        World.Tweens.Call(seconds, FinishSlowMotion).Tagged(this);
    }

    /// <summary>Game and music together.</summary>
    /// <returns>Whether that changes anything.</returns>
    [Promised]
    public bool changeGameSpeed(float speed)
    {
        if (!(speed > 0) || speed == gameSpeed)
            return false;
        Clock.TimeScale = gameSpeed = speed;
        musicController?.musicPlayer?.ChangePlaybackSpeed(speed);
        return true;
    }

    /// <summary>While the pause screen is open, time stands still whatever happens.</summary>
    private void ChangePace(float pace)
    {
        if (Clock.TimeScale > 0)
            Clock.TimeScale = pace;
    }
}
