using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Audio;

/// <summary>Whether menu music starts over, as a whole or a stretch of it.</summary>
public partial class AudioManager2
{
    private Routine? loopRoutine;

    [Promised]
    public virtual void SetBGMLoop(bool isLoop)
    {
        bgmISLOOP = isLoop;
        bgmSource.loop = bgmISLOOP;
    }

    /// <summary>Jumps to the start of a stretch of the music that plays, and back to it at its end. In seconds.</summary>
    [Promised]
    public void SetBGMLoop(bool isLoop, float loopStart, float loopEnd)
    {
        if (loopEnd <= loopStart)
        {
            Log.Error("Loop end time must be bigger than loop start time");
            return;
        }
        if (loopStart < 0)
        {
            Log.Error("Loop time must be bigger than 0");
            return;
        }
        if (bgmSource.IsPlaying && bgmSource.clip?.Length < loopEnd)
            Log.Error("Loop time must be bigger than audio clip length");
        loopRoutine?.Stop();
        loopRoutine = StartRoutine(SetRangeBGMMusic(isLoop, loopStart, loopEnd));
    }

    /// <summary>The routine behind it. From 0 to 0 it starts the whole clip over.</summary>
    public IEnumerator SetRangeBGMMusic(bool isLoop, float loopStart, float loopEnd)
    {
        if (!bgmSource.IsPlaying)
            yield break;
        if (loopStart != 0 || loopEnd != 0)
        {
            bgmISLOOP = isLoop;
            bgmSource.Time = loopStart;
            yield return Wait.Seconds(loopEnd - loopStart);
            bgmSource.EndTime = loopEnd;
            if (bgmISLOOP)
                loopRoutine = StartRoutine(SetRangeBGMMusic(isLoop, loopStart, loopEnd));
            else
                StopBGM();
        }
        else
            bgmSource.Time = 0;
        bgmSource.loop = bgmISLOOP;
        bgmSource.Play();
    }
}
