namespace Lanternfall.Game.Gameplay;

/// <summary>The place in the music, and where it ends.</summary>
public partial class MusicController
{
    /// <summary>In seconds. One that takes longer is a stall and says nothing about the next ones.</summary>
    private const float LongestFrame = 0.05f;

    /// <summary>In seconds; the same all through a frame.</summary>
    public virtual float GetCurrentTimePlay() => musicPlayer?.GetTime() ?? 0;

    [Promised]
    public virtual float GetTotalTimePlay() => totalTimePlay;

    /// <summary>Of the part that is played, in seconds.</summary>
    public float PlayedLength => End - currentSong.startTime;

    /// <summary>How many of the song's notes lie in it, from 0 to 1.</summary>
    public float PlayedShare => levelData?.GetShare(currentSong.startTime, End) ?? 0;

    /// <summary>Of the whole song, in seconds; 0 as long as it is not known.</summary>
    protected virtual float Length => musicPlayer?.GetLength() ?? 0;

    private float End => currentSong.endTime > 0 ? currentSong.endTime : Length;

    public virtual void SetTimePlayMusic(float time)
    {
        musicPlayer?.ChangeTime(time);
        // Else the beats would stand still after a jump back.
        beatIndex = 0;
    }

    public virtual void PlayMusic() => musicPlayer?.Play();

    public virtual void PauseMusic() => musicPlayer?.Pause();

    [Promised]
    public virtual bool IsOnlineSong() => false;

    /// <summary>Pauses the music at its end. Notes stop coming a second earlier.</summary>
    public virtual bool CheckEndSong()
    {
        if (musicPlayer == null)
            return false;
        float last = End - 2 * Math.Min(Clock.FrameTime, LongestFrame) - 0.1f;
        float time = musicPlayer.GetTime();
        if (time > last - 1)
            canGenerateNextNote = false;
        if (time < last)
            return false;
        PauseMusic();
        return true;
    }

    /// <summary>From 0 to 3, by how much of the music is played.</summary>
    public virtual int GetGameStarByNotePass(int notes)
    {
        float played = (GetCurrentTimePlay() + 1) / totalTimePlay;
        return played switch
        {
            > 0.99f => 3,
            > 0.6f => 2,
            > 0.3f => 1,
            _ => 0,
        };
    }
}
