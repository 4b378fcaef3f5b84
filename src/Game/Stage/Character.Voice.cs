using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Stage;

/// <summary>A voice made of samples, for songs that bring voice notes.</summary>
public partial class Character
{
    /// <summary>All samples, one after the other.</summary>
    public AudioClip? SoundFontClip;

    /// <summary>Tells which part of the clip is which note.</summary>
    public TextAsset? SoundFontTextAsset;
    public int soundFontSampleRate = 48000;

    /// <summary>The voice sounds even when the player has switched voices off for this character.</summary>
    public bool isVoiceForced;

    /// <summary>The samples in the order of their notes; there once a song with voice notes was prepared.</summary>
    public SoundFontData? SoundFontData { get; private set; }

    public bool HasVoiceData => SoundFontClip != null && SoundFontTextAsset != null;

    /// <summary>A font without any region counts as switched off.</summary>
    public bool IsVoiceEnabled =>
        HasVoiceData
        && (isVoiceForced || characterResource is { IsVoiceEnabled: true })
        && SoundFontData is not { Items.Count: 0 };

    /// <summary>Brings the voice into the range of a song, by whole octaves.</summary>
    public void InitSoundFont(LevelData chart, bool forceVoice)
    {
        isVoiceForced = forceVoice;
        if (!HasVoiceData)
            return;
        SoundFontData = new SoundFontData(SoundFontClip, SoundFontTextAsset)
        {
            soundSampleRate = soundFontSampleRate,
        };
        SoundFontData.offsetKey = (SoundFontData.averageKey - chart.averageBfMidi) / 12 * 12;
    }

    /// <summary>Sings a voice note.</summary>
    public void Sing(BoxBaseData note)
    {
        if (HasVoiceData)
            PianoSoundController.Instance.PlaySound(note, this, note.note_id % 4);
    }
}
