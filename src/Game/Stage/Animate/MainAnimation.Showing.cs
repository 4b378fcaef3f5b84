/*
 * UpdateTimeline calls Show for each object with the current frame, and Show looks up what baking
 * wrote down. Objects that carry others get their symbol's placement; sprites get their region,
 * order, colour and corner, or are switched off. MakePixelSpace and PlaceRoot run once, before the
 * layers are baked. Show leaves the root where it was put, since no frames are noted for it.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>
/// Puts the objects where a frame has them. The documents count in pixels and downwards, so everything hangs from an object
/// that is as small as that and turned over.
/// </summary>
public sealed partial class MainAnimation
{
    private const float PixelsPerUnit = Sprite.DefaultPixelsPerUnit;
    private const float ToDegrees = 180 / MathF.PI;
    private const string AddedColor = "Effect/AddedColor";

    private GameObject MakePixelSpace()
    {
        var space = new GameObject("pixels", GameObject);
        space.Transform.LocalScale = new Vector2(1, -1) / PixelsPerUnit;
        return space;
    }

    /// <summary>As it was put on the stage where it was drawn. A scaling of 0 is none.</summary>
    private static void PlaceRoot(Transform root, AnimationDocument read)
    {
        if (read.StageInstance is { } instance && instance.Matrix != default)
            Place(root, instance.Matrix);
        // Must follow Place, which sets the scale anew instead of multiplying it.
        if (read.MainTransform is { Scaling: var more })
            root.LocalScale *= new Vector2(more.X == 0 ? 1 : more.X, more.Y == 0 ? 1 : more.Y);
    }

    private void Show(LayerStateObject one, int frame)
    {
        // A matrix of zeros counts as missing, and the decomposed parts are used. Sprites skip
        // those, because their position is a corner and needs the size and pivot.
        if (one.matrixByFrame.TryGetValue(frame, out var matrix) && matrix != default)
            Place(one.sceneObject.Transform, matrix);
        else if (one.renderer == null && one.transformByFrame.TryGetValue(frame, out var parts))
            Place(one.sceneObject.Transform, parts);
        if (one.renderer is not { } renderer)
            return;
        // Without a sprite for this frame, or with a name that the atlas lacks, the renderer is
        // switched off.
        var entry = one.spriteByFrame.TryGetValue(frame, out var name)
            ? spriteTable.GetValueOrDefault(name)
            : null;
        renderer.IsEnabled = entry != null;
        if (entry == null)
            return;
        renderer.sprite = entry.cutSprite;
        // Depth grows towards the back, sorting order towards the front. The lookup by index
        // relies on baking, which notes depth and place wherever it notes a sprite.
        renderer.sortingOrder = maxSortingOrder - one.depthByFrame[frame];
        Dye(renderer, one.colorByFrame.GetValueOrDefault(frame) ?? ColorTransform.Identity);
        Place(renderer.Transform, entry, one.transformByFrame[frame].Position);
    }

    private static void Dye(SpriteRenderer renderer, ColorTransform color)
    {
        renderer.color = color.Multiplier;
        if (color.Offset == ColorTransform.Identity.Offset)
        {
            renderer.material = Material.Plain;
            return;
        }
        // A copy is made only on leaving the plain material; further coloured frames set their
        // colour on that same copy.
        if (renderer.material == Material.Plain)
            renderer.material = World.Current.Resources.Load<Material>(AddedColor)!.Copy();
        renderer.material.SetColor(color.Offset);
    }

    /// <summary>By its upper left corner, upright again if it lies in the atlas.</summary>
    private static void Place(Transform sprite, SpriteEntry entry, Vector3 corner)
    {
        var size = entry.cutSprite.Bounds.Size * PixelsPerUnit;
        var pivot = (entry.cutSprite.Pivot - new Vector2(0.5f)) * size;
        // The region's size is as it lies in the atlas, so the sides change places and the pivot
        // takes the same quarter turn as the sprite.
        if (entry.rotated)
            (size, pivot) = (new(size.Y, size.X), new(-pivot.Y, pivot.X));
        // From corner to centre, then to the pivot, whose y points up: corner (10, 20), size 30 by
        // 40 and pivot (0, 0) give (10, 60), the lower left.
        sprite.LocalPosition =
            new Vector2(corner.X, corner.Y) + size / 2 + new Vector2(pivot.X, -pivot.Y);
        // Undoes the scale and the flip of the pixel space, so the sprite is upright and of its
        // own size.
        sprite.LocalScale = new Vector2(1, -1) * PixelsPerUnit;
        sprite.LocalRotation = entry.rotated ? -90 : 0;
    }

    /// <summary>Points are rows: the first two rows say where the axes go.</summary>
    private static void Place(Transform place, in Matrix4x4 matrix)
    {
        var (across, down) = (
            new Vector2(matrix.M11, matrix.M12),
            new Vector2(matrix.M21, matrix.M22)
        );
        float width = across.Length();
        float area = across.X * down.Y - across.Y * down.X;
        place.LocalPosition = new(matrix.M41, matrix.M42);
        place.LocalRotation = MathF.Atan2(across.Y, across.X) * ToDegrees;
        // The signed area keeps a mirroring: across (0, 2) and down (-3, 0) give 90 degrees and
        // scale (2, 3), down (3, 0) gives (2, -3). A slant is dropped, and a width of 0 avoids the
        // division.
        place.LocalScale = new(width, width == 0 ? 0 : area / width);
    }

    private static void Place(Transform place, DecomposedMatrix parts)
    {
        place.LocalPosition = new(parts.Position.X, parts.Position.Y);
        place.LocalRotation = parts.Rotation.Z * ToDegrees;
        place.LocalScale = new(parts.Scaling.X, parts.Scaling.Y);
    }
}
