using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;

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

    public bool HasVoiceData => SoundFontClip != null && SoundFontTextAsset != null;
    public bool IsVoiceEnabled => HasVoiceData && isVoiceForced;
}
