/*
 * Holds the folders, preference keys and default levels that the audio classes share.
 */
namespace Lanternfall.Game.Audio;

/// <summary>Where the clips lie and what the player's levels are kept under.</summary>
public static class AudioSettingKeys
{
    /// <summary>
    /// The closing slash is needed, as clip names are appended directly.
    /// </summary>
    public const string BGM_FOLDER = "Audio/";
    public const string SFX_FOLDER = "Audio/";
    public const string VOICE_FOLDER = "Audio/";

    public const string MUSIC_VOLUME_KEY = "MUSIC_VOLUME_KEY";
    public const string SFX_VOLUME_KEY = "SFX_VOLUME_KEY";
    public const string VOICES_VOLUME_KEY = "VOICES_VOLUME_KEY";
    public const string BGM_ISLOOP_KEY = "BGM_ISLOOP_KEY";
    public const string ALL_SOUND_KEY = "ALL_SOUND_KEY";

    /// <summary>
    /// Used while no level is stored, and by MusicOn.
    /// </summary>
    public const float DEFAULT_MUSIC_VALUE = 0.3f;
    public const float DEFAULT_VOLUME_VALUE = 0.5f;
}
