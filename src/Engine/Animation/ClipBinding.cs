/*
 * Resolves the paths of a clip to live objects once, in the constructor, so that Show only has to
 * evaluate the flipbook and the curves and write the results. A path or property that finds
 * nothing is logged and left out, and the rest of the clip still plays. Restore writes back the
 * numbers read at binding; the sprite is not among them.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Animation;

/// <summary>A clip tied to the objects that it moves.</summary>
internal sealed class ClipBinding
{
    private readonly Flipbook? flipbook;
    private readonly ISpriteHolder? holder;
    private readonly List<BoundCurve> curves = [];

    public ClipBinding(AnimationClip clip, GameObject root)
    {
        flipbook = clip.Flipbook;
        if (flipbook != null && (holder = At(root, flipbook.Path)?.Get<ISpriteHolder>()) == null)
            Missing(root, clip, flipbook.Path);
        foreach (var curve in clip.Curves)
            if (At(root, curve.Path) is { } moved && curve.Property.Holder(moved) is { } target)
                curves.Add(new BoundCurve(curve, target));
            else
                Missing(root, clip, curve.Path);
    }

    public void Show(float time)
    {
        // A holder is set only when the clip has a flipbook, so flipbook is not null here.
        if (holder.Exists())
            holder.Sprite = flipbook!.At(time);
        foreach (var curve in curves)
            curve.Write(curve.Curve.At(time));
    }

    /// <summary>Leaves everything that the curves moved as it was when the clip was tied to it.</summary>
    public void Restore()
    {
        foreach (var curve in curves)
            curve.Write(curve.Rest);
    }

    private static GameObject? At(GameObject root, string path) =>
        path == "" ? root : root.Find(path);

    private static void Missing(GameObject root, AnimationClip clip, string path) =>
        Log.Warning($"{root} has nothing at \"{path}\" for the clip {clip.Name} to move");

    private readonly record struct BoundCurve(Curve Curve, object Target)
    {
        /// <summary>
        /// Read once, when the curve is bound, so it is whatever value the target has at that
        /// moment.
        /// </summary>
        public float Rest { get; } = Curve.Property.Value.Read(Target).X;

        public void Write(float value)
        {
            // A target may be destroyed while the clip still runs; its curve then does nothing and
            // the others go on.
            if (Target is not IDestroyable { IsDestroyed: true })
                Curve.Property.Value.Write(Target, new Vector4(value, 0, 0, 0));
        }
    }
}
