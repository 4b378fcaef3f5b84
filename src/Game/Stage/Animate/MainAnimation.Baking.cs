/*
 * Walks the layers of the main timeline once and writes down, per object and root frame, which
 * sprite, place, depth and colour it has, so that showing a frame only needs lookups. Bake handles
 * one picture and hands symbols to ProcessSymbolInstance, which comes back to Bake for the
 * symbol's own layers. Objects are found again by key in LayerStateObjDICT. A symbol's colours
 * must be noted before its contents are baked, because sprites copy them. Documents that go over
 * the limits end in an InvalidDataException.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Makes an object for everything that the timelines show, and notes what each does in every frame.</summary>
public sealed partial class MainAnimation
{
    private const int MostObjects = 20_000;
    private const int MostInEachOther = 64;

    /// <summary>Of all objects together.</summary>
    private const int MostFrames = 4_000_000;

    /// <summary>Where each symbol that runs on by itself has stopped.</summary>
    private readonly Dictionary<string, int> clipResumeFrames = [];
    /// <summary>
    /// Goes up when BakeSymbol enters a timeline and down when it leaves, so it is the present
    /// nesting and not a total.
    /// </summary>
    private int symbolsInEachOther;
    private long frameCount;

    /// <summary>
    /// The document field must be set before this runs, as symbols are looked up there.
    /// </summary>
    private void AnimationPreprocessor(AnimationDocument read)
    {
        var root = Make(read.RootName, MakePixelSpace());
        PlaceRoot(root.sceneObject.Transform, read);
        int depth = 1;
        foreach (var layer in read.Timeline.Layers)
            depth = ProcessMainLayer(layer, root, depth) + 1;
    }

    /// <returns>The depth behind the layer.</returns>
    private int ProcessMainLayer(Layer layer, LayerStateObject root, int depth)
    {
        var state = LayerInitialize(layer, root, colorSource: root);
        foreach (var frame in layer.Frames)
        {
            if (frame.Label != null)
                labelFrames[frame.Label] = frame.Index;
            Bake(frame, frame.Index, frame.Duration, state, depth);
            // Each picture starts behind the one before: with 2 and then 3 elements from depth 1,
            // they start at 1 and 3, and the layer returns 6.
            depth += frame.Elements.Count;
        }
        return depth;
    }

    private LayerStateObject LayerInitialize(
        Layer layer,
        LayerStateObject parent,
        LayerStateObject colorSource
    )
    {
        // The parent's name is part of the key, so layers of the same name in different symbols
        // stay apart.
        var state = Take(parent.name + layer.KeyName, parent);
        state.colorSource = colorSource;
        state.isMask = parent.isMask || layer.IsMask;
        return state;
    }

    /// <summary>Lets a picture stand from one frame on. Equal things in it are told apart by a number.</summary>
    private void Bake(Frame frame, int start, int length, LayerStateObject layer, int depth)
    {
        // Widened to long before multiplying, so that a huge length can't overflow past the limit.
        frameCount += (long)length * frame.Elements.Count;
        if (start < 0 || length < 0 || frameCount > MostFrames)
            throw new InvalidDataException("The animation is too long");
        // New for each picture: names are unique within one, while a later picture that yields the
        // same name gets the same object again.
        var used = new HashSet<string>();
        int number = 1;
        // The last element is in front and so must get the smallest depth.
        foreach (var (sprite, instance) in Enumerable.Reverse(frame.Elements))
        {
            if (sprite != null)
                AtlasSpriteInitialize(sprite, start, length, Name(sprite.Name), layer, depth);
            else if (instance != null)
                depth = ProcessSymbolInstance(
                    instance,
                    start,
                    length,
                    Name(instance.SymbolName + instance.InstanceName),
                    layer,
                    depth
                );
            depth++;
        }

        string Name(string what)
        {
            // The number is not set back between names: the sprites A, A, B become A1, A2, B2.
            while (!used.Add($"{layer.name}_{what}{number}"))
                number++;
            return $"{layer.name}_{what}{number}";
        }
    }

    private void AtlasSpriteInitialize(
        AtlasSprite sprite,
        int start,
        int length,
        string name,
        LayerStateObject parent,
        int depth
    )
    {
        if (parent.isMask)
            return;
        var state = Take(name, parent);
        // Stays off until Show finds a sprite for the frame.
        state.renderer ??= state.sceneObject.Add(new SpriteRenderer { IsEnabled = false });
        var placement = new DecomposedMatrix(sprite.Position, default, Vector3.One);
        for (int frame = start; frame < start + length; frame++)
        {
            state.spriteByFrame[frame] = sprite.Name;
            state.transformByFrame[frame] = placement;
            state.depthByFrame[frame] = depth;
            // Copied now, not looked up when shown, so the source must already have its colours
            // for these frames.
            if (parent.colorSource?.colorByFrame.TryGetValue(frame, out var color) == true)
                state.colorByFrame[frame] = color;
        }
    }

    /// <summary>The object of this key, made when it is first needed.</summary>
    private LayerStateObject Take(string key, LayerStateObject parent)
    {
        if (LayerStateObjDICT.TryGetValue(key, out var known))
            return known;
        // Only a new object is entered here, so a key is not listed again when it is reused.
        parent.children.Add(key);
        return Make(key, parent.sceneObject);
    }

    private LayerStateObject Make(string key, GameObject parent)
    {
        if (LayerStateObjDICT.Count == MostObjects)
            throw new InvalidDataException($"The animation has over {MostObjects} objects");
        return LayerStateObjDICT[key] = new LayerStateObject(key, new GameObject(key, parent));
    }
}
