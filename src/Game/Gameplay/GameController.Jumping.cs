namespace Lanternfall.Game.Gameplay;

/// <summary>Jumps through the song, slow motion, and notes that play themselves.</summary>
public partial class GameController
{
    /// <summary>Of the last slow motion with a set length, in seconds.</summary>
    internal float slowMotionDuration;

    /// <summary>Jumps forward. The notes in between are gone.</summary>
    public virtual void SkipTime(float seconds)
    {
        if (musicController == null)
            return;
        float time = musicController.GetCurrentTimePlay() + seconds;
        musicController.SetTimePlayMusic(time);
        musicController.SkipNoteToTime(time);
    }

    /// <summary>Jumps anywhere in the song. All notes from there on come again.</summary>
    public void SeekToTime(float time)
    {
        musicController?.SetTimePlayMusic(time);
        musicController?.DebugSeekNoteToTime(time);
    }

    public virtual void AutoPlay() { }

    public virtual void StopAutoPlay() { }
}
