using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Gameplay;

/// <summary>What beat, step and section the music has come to, through all changes of tempo.</summary>
public partial class MusicController
{
    /// <summary>Before it, and at the very end of the music, beats follow the time of the scene.</summary>
    private const float FirstMusicalMoment = 0.1f;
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

    /// <summary>When the present tempo began, in seconds of the music. Its beats are counted from there.</summary>
    private float tempoStart;

    /// <summary>
    /// How long after its moment in the music a beat shows, and a note crosses its line. The sum must be 0 where the time
    /// of the music is that of what is heard, as it is here. Devices that only tell what they have mixed need more.
    /// </summary>
    internal static float Delay =>
        GameConfig.DELAY_TIME_PLAY_MUSIC + GameConfig.DELAY_TIME_CUSTOM_DEFAULT;

    /// <summary>Below 1 nothing changes.</summary>
    public void ChangeBPM(int newBpm)
    {
        if (newBpm < 1 || newBpm == bpm)
            return;
        DebugLog.Log($">>>> Change BPM from {bpm} to {newBpm} at time {GetCurrentTimePlay()}");
        beatIndex = 0;
        bpm = newBpm;
    }

    protected override void OnFrame()
    {
        if (musicPlayer == null)
            return;
        currentTime = musicPlayer.GetTime();
        ApplyTempoChangeAt(currentTime);
        bool isMusical =
            currentTime >= FirstMusicalMoment
            && currentTime < musicPlayer.GetLength() - GameConfig.DELAY_TIME_PLAY_MUSIC;
        if (!isMusical)
            BeatWithScene();
        else if (canStartGame)
            BeatWithMusic();
        UpdateStepBeatSection();
    }

    private void BeatWithMusic()
    {
        float beat = 60f / bpm;
        if (preMusicBeatIndex >= 1)
            beatIndex = preMusicBeatIndex = 0;
        float time = currentTime - tempoStart;
        if (time - Delay > beat * beatIndex)
        {
            beatIndex = (int)(time / beat) + 1;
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
            if (info.startTime <= time && time < info.endTime)
            {
                ChangeBPM(info.toBpm);
                if (tempoStart != info.startTime)
                    (tempoStart, beatIndex) = (info.startTime, 0);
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
