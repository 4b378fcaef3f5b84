/*
 * Turns a symbol on a layer into an object and bakes the symbol's own timeline below it, in frames
 * of the root. ProcessSymbolInstance notes place, depth and colour first, then bakes either the
 * bitmap or, through BakeSymbol, the layers. Runs works out which pictures are seen and for how
 * long, and Bake takes each of them, which may lead back here for symbols inside symbols. How far
 * movie clips have run is kept in clipResumeFrames, so pictures must be baked in the order of
 * their time.
 */
using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Stage;

/// <summary>A symbol has a timeline of its own. Which of its frames are seen depends on how it was put there.</summary>
public sealed partial class MainAnimation
{
    /// <returns>The depth behind all that it shows.</returns>
    private int ProcessSymbolInstance(
        InstanceProperties instance,
        int start,
        int length,
        string name,
        LayerStateObject layer,
        int depth
    )
    {
        var state = Take(name, layer);
        state.colorSource = layer.colorSource;
        state.isMask = layer.isMask;
        // Has to come before the contents are baked, since they read these colours through
        // colorSource.
        for (int frame = start; frame < start + length; frame++)
        {
            state.transformByFrame[frame] = instance.Transform;
            state.matrixByFrame[frame] = instance.Matrix;
            state.depthByFrame[frame] = depth;
            if (ColorOf(instance, layer.colorSource, frame) is { } color)
                state.colorByFrame[frame] = color;
        }
        if (instance.Bitmap is { } sprite)
        {
            // It takes the colours of the symbol that it stands for.
            state.colorSource = state;
            AtlasSpriteInitialize(sprite, start, length, name + sprite.Name, state, depth);
            return depth;
        }
        // Looked up even for an instance that shows nothing, so its symbol must exist too.
        if (!document!.Symbols.TryGetValue(instance.SymbolName, out var symbol))
            throw new InvalidDataException($"The animation has no symbol {instance.SymbolName}");
        return BakeSymbol(instance, symbol, start, length, state, depth);
    }

    private static ColorTransform? ColorOf(
        InstanceProperties instance,
        LayerStateObject? around,
        int frame
    )
    {
        // Nothing around it has colours, as directly on the main timeline, so only its own count.
        if (around is not { colorByFrame: { Count: > 0 } outer })
            return instance.Color ?? ColorTransform.Identity;
        var there = outer.GetValueOrDefault(frame);
        // What is noted already includes all outer levels, so one step outwards is enough: alpha
        // 0.5 inside alpha 0.5 gives 0.25.
        return instance.Color?.BlendColor(there ?? ColorTransform.Identity) ?? there;
    }

    private int BakeSymbol(
        InstanceProperties instance,
        TimeLine symbol,
        int start,
        int length,
        LayerStateObject state,
        int depth
    )
    {
        // A length of 0 must not get further, because the frames are taken modulo it.
        if (symbol.TimelineDuration <= 0 || instance.Playback == SymbolPlayback.None)
            return depth;
        if (++symbolsInEachOther > MostInEachOther)
            throw new InvalidDataException($"Symbol {instance.SymbolName} contains itself");
        int first = instance.FirstFrame;
        if (instance.Playback == SymbolPlayback.MovieClip)
        {
            // Movie clips ignore FirstFrame. With 10 frames, a clip first seen for 12 starts its
            // next picture at frame 2, if the object has the same name.
            first = clipResumeFrames.GetValueOrDefault(state.name);
            clipResumeFrames[state.name] = (first + length) % symbol.TimelineDuration;
        }
        // Kept from layer to layer: with 3 elements and then 1, both layers move the depth by 3.
        int mostElements = 0;
        foreach (var layer in symbol.Layers)
        {
            var layerState = LayerInitialize(layer, state, colorSource: state);
            foreach (
                var (frame, from, run) in Runs(layer, symbol, instance.Playback, first, length)
            )
            {
                mostElements = Math.Max(mostElements, frame.Elements.Count);
                // Runs counts from the start of the instance, so its start is added to get root
                // frames.
                Bake(frame, start + from, run, layerState, depth);
            }
            depth += mostElements;
        }
        symbolsInEachOther--;
        return depth;
    }

    /// <summary>The pictures of a layer in the order in which they are seen, each with its start and its length.</summary>
    private static IEnumerable<(Frame Frame, int Start, int Length)> Runs(
        Layer layer,
        TimeLine symbol,
        SymbolPlayback playback,
        int first,
        int length
    )
    {
        for (int at = 0, run; at < length; at += run)
        {
            // Movie clips and loops wrap round: from frame 8 of 10, five steps show 8, 9, 0, 1, 2.
            int shown = playback switch
            {
                SymbolPlayback.SingleFrame => first,
                SymbolPlayback.PlayOnce => first + at,
                _ => (first + at) % symbol.TimelineDuration,
            };
            bool isStill = playback == SymbolPlayback.SingleFrame;
            // Null in a gap between pictures; a still instance then takes the layer's first
            // picture, if it has one.
            var frame = layer.Frames.Find(one => one.Contains(shown));
            if (isStill)
                frame ??= layer.Frames.FirstOrDefault();
            // A gap is passed one frame at a time. Otherwise the run ends with the picture or the
            // instance: frame 7 of a picture from 4 to 9 leaves 3. A picture that was found
            // contains the frame, so the run is at least 1 and the loop moves on.
            run =
                frame == null && !isStill ? 1
                : isStill ? length - at
                : Math.Min(length - at, frame!.Index + frame.Duration - shown);
            if (frame != null)
                yield return (frame, at, run);
        }
    }
}

/// <summary>A region of the atlas.</summary>
/// <param name="rotated">It lies there turned clockwise by a quarter.</param>
public sealed record SpriteEntry(Sprite cutSprite, bool rotated);
