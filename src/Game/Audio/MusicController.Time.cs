using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Audio;

/// <summary>The place in the music and what beat, step and section that is.</summary>
public partial class MusicController
{
    /// <summary>The music starts late and stops early for the beats: outside, they follow the time of the scene.</summary>
    private const float FirstMusicalMoment = 0.1f;

    /// <summary>In seconds. One that takes longer is a stall and says nothing about the next ones.</summary>
    private const float LongestFrame = 0.05f;
    private const int StepsABeat = 4;
    private const int BeatsASection = 4;

    /// <summary>As of the last frame, in seconds.</summary>
    protected float currentTime;

    protected internal int currentBeat;

    /// <summary>A step is a quarter of a beat.</summary>
    protected internal int currentStep;

    /// <summary>A section is four beats.</summary>
    protected internal int currentSection;

    private int preMusicBeatIndex;

    /// <summary>
    /// How long after its moment in the music something shows. The sum must be 0 where the time of the music is that of
    /// what is heard, as it is here; phones that only know what they have mixed need more.
    /// </summary>
    private static float Delay =>
        GameConfig.DELAY_TIME_PLAY_MUSIC + GameConfig.DELAY_TIME_CUSTOM_DEFAULT;

    /// <summary>In seconds; the same all through a frame.</summary>
    public virtual float GetCurrentTimePlay() => musicPlayer?.GetTime() ?? 0;

    public virtual float GetTotalTimePlay() => totalTimePlay;

    /// <summary>Of the part that is played, in seconds.</summary>
    public float PlayedLength => End - currentSong.startTime;

    private float End =>
        currentSong.endTime > 0 ? currentSong.endTime : musicPlayer?.GetLength() ?? 0;

    public virtual void SetTimePlayMusic(float time)
    {
        musicPlayer?.ChangeTime(time);
        // Else the beats would stand still after a jump back.
        beatIndex = 0;
    }

    public virtual void PlayMusic() => musicPlayer?.Play();

    public virtual void PauseMusic() => musicPlayer?.Pause();

    public virtual bool IsOnlineSong() => false;

    /// <summary>Below 1 nothing changes.</summary>
    public void ChangeBPM(int newBpm)
    {
        if (newBpm < 1 || newBpm == bpm)
            return;
        DebugLog.Log(
            $">>>> Change BPM from {bpm} to {newBpm} at time {musicPlayer?.GetTime() ?? 0}"
        );
        beatIndex = 0;
        bpm = newBpm;
    }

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

    protected override void OnFrame()
    {
        if (musicPlayer == null)
            return;
        currentTime = musicPlayer.GetTime();
        bool isMusical =
            currentTime >= FirstMusicalMoment
            && currentTime < musicPlayer.GetLength() - GameConfig.DELAY_TIME_PLAY_MUSIC;
        if (!isMusical)
            BeatWithScene();
        else if (canStartGame)
            BeatWithMusic();
        ApplyTempoChangeAt(currentTime);
        UpdateStepBeatSection();
    }

    private void BeatWithMusic()
    {
        float beat = 60f / bpm;
        if (preMusicBeatIndex >= 1)
            beatIndex = preMusicBeatIndex = 0;
        if (currentTime - Delay > beat * beatIndex)
        {
            beatIndex = (int)(currentTime / beat) + 1;
            FireTick(bpm);
        }
        if (gameController?.mapData is { HasVoicePlayer: true } stage)
            SingDueNotes(stage, beat);
    }

    private void BeatWithScene()
    {
        float beat = 60f / bpm;
        float time = (float)Clock.TimeInScene;
        if (time - Delay > beat * preMusicBeatIndex)
        {
            beatIndex = preMusicBeatIndex = (int)(time / beat) + 1;
            FireTick(bpm);
        }
    }

    private void ApplyTempoChangeAt(float time)
    {
        foreach (var info in levelData?.listBPMChanged ?? [])
            if (info.startTime <= time && time <= info.endTime)
            {
                ChangeBPM(info.toBpm);
                return;
            }
    }

    private int GetStepAtTime(float time)
    {
        foreach (var info in levelData!.listBPMChanged)
            if (info.startTime <= time && time < info.endTime)
                return info.curStepAtStartTime + (int)((time - info.startTime) * bpm / 15);
        return (int)(time * bpm / 15);
    }

    private void UpdateStepBeatSection()
    {
        if (levelData == null)
            return;
        currentStep = GetStepAtTime(GetCurrentTimePlay());
        currentBeat = currentStep / StepsABeat;
        currentSection = currentBeat / BeatsASection;
    }
}
