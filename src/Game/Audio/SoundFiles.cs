/*
 * Hands component types of sound, beat and video to ComponentTypes as type arguments, one call for
 * each. Nothing here scans for types: a new component that stages are to use needs its own line,
 * and Pulse, for one, is not listed.
 */
using Lanternfall.Engine.Scenes.Files;

namespace Lanternfall.Game.Audio;

/// <summary>What stages may use of the sound and of the beat.</summary>
public static class SoundFiles
{
    public static void Register()
    {
        ComponentTypes.Register<AnimationTick>();
        ComponentTypes.Register<AnimationTrigger>();
        ComponentTypes.Register<ImageScaleTick>();
        ComponentTypes.Register<PlaySoundOnEnable>();
        ComponentTypes.Register<PlaySoundOnDisable>();
        ComponentTypes.Register<PlaySoundTrigger>();
        ComponentTypes.Register<AudioProcessor>();
        ComponentTypes.Register<SpectrumEffects>();
        ComponentTypes.Register<QualityTrigger>();
        ComponentTypes.Register<VideoPlayerListener>();
        ComponentTypes.Register<YoutubeVideoPlayer>();
        ComponentTypes.Register<MusicTimeBar>();
    }
}
