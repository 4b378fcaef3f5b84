/*
 * Voice notes live in a chart of their own, which PrepareVoices fills once the song's chart is
 * read. While the music runs, BeatWithMusic has SingDueNotes fetch those that are due, and Sing
 * hands them to the characters.
 */
using Lanternfall.Game.Chart;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Lets characters with a voice of samples sing the stage's voice notes in place of the vocal track.</summary>
public partial class MusicController
{
    private const int VocalTrack = 1;

    /// <summary>The chart of the voice notes; only where somebody sings them.</summary>
    protected LevelData? voiceData;

    private void PrepareVoices(MapData stage, LevelData chart)
    {
        // Add, not GetOrAdd: the object already carries the song's chart, and the two must stay
        // apart.
        voiceData = GameObject.Add<LevelData>();
        voiceData.Init(stage.voiceData);
        voiceData.PrepareVoiceData(chart, stage);
        stage.myPlayer?.InitSoundFont(voiceData, forceVoice: false);
        stage.opPlayer?.InitSoundFont(voiceData, forceVoice: false);
        PianoSoundController.Instance.Init();
        PianoSoundController.Instance.minLength = chart.TimePerBeat / 3;
    }

    private void SingDueNotes(MapData stage, float beat)
    {
        foreach (var note in voiceData?.GetNextNote(currentTime) ?? [])
        {
            note.isGenerate = true;
            // In seconds: at 120 bpm a beat is 0.5, so a voiceBpmMaxTime of 3 allows 1.5.
            float longest = beat * stage.voiceBpmMaxTime;
            if (note.isBfVoice)
                Sing(stage.myPlayer, note, isAlone: !note.isOpVoice, longest);
            if (note.isOpVoice)
                Sing(stage.opPlayer, note, isAlone: !note.isBfVoice, longest);
        }
    }

    private void Sing(Character? singer, BoxBaseData note, bool isAlone, float longest)
    {
        if (singer is not { IsVoiceEnabled: true })
            return;
        // A note marked for both singers leaves the vocal track's volume as it is. OnFrame has
        // already ruled out a missing musicPlayer.
        if (isAlone)
            musicPlayer!.SetVolume(VocalTrack, 0);
        note.length = Math.Clamp(note.length, 0, longest);
        singer.Sing(note);
    }
}
