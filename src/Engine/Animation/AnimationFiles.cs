/*
 * Registers two readers for the same ending: one gives the whole AnimationSet, the other loads
 * that set by the path before the "#" and picks one clip, or null if there is none.
 */
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Animation;

/// <summary>Which files hold animations.</summary>
internal static class AnimationFiles
{
    private const string Ending = ".animation.json";

    public static void Register(Resources resources)
    {
        resources.Register([Ending], file => AnimationReader.Read(file, resources));
        resources.Register([Ending], file => FindClip(resources, file));
    }

    /// <summary>"PATH#CLIP" is one clip of the file.</summary>
    private static AnimationClip? FindClip(Resources resources, ResourceFile file) =>
        resources.Load<AnimationSet>(file.Path.Split('#')[0])?.Clip(file.Part);
}
