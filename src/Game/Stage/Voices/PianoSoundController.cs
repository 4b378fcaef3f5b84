using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Plays notes on sampled instruments: the voices of characters, an instrument for each lane, and a piano.</summary>
public sealed class PianoSoundController : SingletonComponent<PianoSoundController>
{
    /// <summary>The piano's lowest and highest note, as MIDI numbers.</summary>
    public const int START_INDEX_NOTE = 21;

    /// <inheritdoc cref="START_INDEX_NOTE"/>
    public const int END_INDEX_NOTE = 108;

    private const int Octave = 12;
    private const int VoicesMadeAhead = 4;

    /// <summary>How far above <see cref="baseNote"/> <see cref="Instrument1"/> was recorded.</summary>
    private const int AboveBase = 45;

    /// <summary>Plays what the piano has no note for.</summary>
    public AudioClip? Instrument1;

    /// <summary>By lane.</summary>
    public List<AudioClip?> customInstruments = [];
    public int baseNote = 60;

    /// <summary>The note at which the instrument of each lane sounds as it was recorded.</summary>
    public List<int> InstOffsets = [48, 50, 52, 54];

    /// <summary>The shortest note and the time in which every note fades, in seconds.</summary>
    public float minLength = 0.2f;

    private ObjectPool? voicePool;
    private float pianoVolume;

    /// <summary>Gets some voices ready, so that none has to be made while a song plays.</summary>
    public void Init()
    {
        if (voicePool != null)
            return;
        voicePool = new ObjectPool();
        var template = GameObject.Build("voice", GameObject, voice => voice.Add<SampledVoice>());
        template.SetActive(false);
        voicePool.templateObject = template;
        StartRoutine(voicePool.Prewarm(template, GameObject, VoicesMadeAhead));
    }

    /// <summary>Anything but four numbers brings back the usual ones.</summary>
    public void SetInstOffsets(List<int> offsets) =>
        InstOffsets = offsets.Count == 4 ? [.. offsets] : [60, 62, 64, 66];

    /// <summary>With the character's voice if it has one, else on the instrument of the lane.</summary>
    public void PlaySound(BoxBaseData note, Character? character, int lane)
    {
        if (character is { IsVoiceEnabled: true, SoundFontData: { } font })
            PlaySoundFont(note, font);
        else
            PlayInstrument(note, lane);
    }

    public void PlaySoundFont(BoxBaseData note, SoundFontData font)
    {
        int key = note.midi + font.offsetKey;
        if (font.FindRegion(key) is not { } region)
            return;
        float length = note.length <= 0.01f ? minLength : note.length;
        float pitch = PitchOf(WithinAnOctave((long)key - region.GetRootKey()));
        TakeVoice().Play(font, region, pitch, length, minLength);
    }

    public void PlayInstrument(BoxBaseData note, int lane) =>
        TakeVoice()
            .Play(
                customInstruments.ElementAtOrDefault(lane),
                PitchOf(note.midi - InstOffsets[lane]),
                1,
                note.length,
                minLength
            );

    [Promised]
    public void playSound(int noteNumber, float length, float volume)
    {
        pianoVolume = volume;
        PlayPianoNote(noteNumber, length, softer: false);
    }

    public void PlayPianoNote(int noteNumber, float length, bool softer)
    {
        bool isOnPiano = noteNumber is >= START_INDEX_NOTE and <= END_INDEX_NOTE;
        if (!isOnPiano)
            Log.Warning("PLAY UNWANT NOTE ID " + noteNumber);
        TakeVoice()
            .Play(
                isOnPiano ? Find("piano/" + noteNumber) : Instrument1,
                isOnPiano ? 1 : PitchOf(noteNumber - baseNote - AboveBase),
                softer ? pianoVolume - 0.4f : pianoVolume,
                length,
                minLength
            );
    }

    public void StopSound()
    {
        foreach (var voice in voicePool?.usedObjects.ToArray() ?? [])
            voice.Get<SampledVoice>()!.Stop();
    }

    protected override void OnWake()
    {
        if (!CheckInstance())
            return;
        Instrument1 = Find("piano/" + (baseNote + AboveBase));
        customInstruments = [.. InstOffsets.Select((_, lane) => Find("lanes/" + lane))];
        Init();
    }

    /// <summary>Moves an interval by octaves until it is none too wide for the samples.</summary>
    private static long WithinAnOctave(long semitones) =>
        Math.Abs(semitones) <= Octave
            ? semitones
            : Math.Sign(semitones) * ((Math.Abs(semitones) - 1) % Octave + 1);

    private static float PitchOf(long semitones) => MathF.Pow(2, semitones / (float)Octave);

    private AudioClip? Find(string name) => World.Resources.Load<AudioClip>("Audio/" + name);

    private SampledVoice TakeVoice() => voicePool!.Get(true)!.Get<SampledVoice>()!;
}
