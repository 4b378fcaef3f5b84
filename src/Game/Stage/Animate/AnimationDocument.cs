/*
 * Turns the JSON text of an animation into objects that hold timelines, layers, frames and
 * elements. Read parses the text and hands the tree to the private constructor, which first
 * settles which spelling the document uses and then walks down from the main timeline to each
 * symbol's own. The readers below call each other in that same nesting, and nearly all look their
 * members up through Get, so they depend on the spelling being settled first. Symbol instances
 * only carry the name of their symbol; its timeline is found in Symbols.
 */
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Stage;

/// <summary>
/// Reads what a drawing program writes of an animation. There are two spellings, one with long and one with short keys; a
/// document keeps to one of them.
/// </summary>
public sealed class AnimationDocument
{
    /// <summary>
    /// Set once, before anything else is read, because Get picks its key by it.
    /// </summary>
    private readonly bool useShortKeys;

    private AnimationDocument(JsonTree json)
    {
        // Only the long path ANIMATION, TIMELINE decides. A document with neither spelling
        // therefore counts as short, and fails later for want of layers.
        useShortKeys = !json["ANIMATION"]["TIMELINE"].Exists;
        var animation = Get(json, "ANIMATION", "AN");
        RootName = Get(animation, "SYMBOL_name", "SN").AsText();
        Framerate = Get(Get(json, "metadata", "MD"), "framerate", "FRT").AsFloat();
        var timeline = Get(animation, "TIMELINE", "TL");
        Timeline = ReadTimeLine(timeline);
        // The short spelling gives a matrix here, which has to be decomposed; the long one gives
        // position, rotation and scaling ready made. Either may be absent, which leaves null.
        MainTransform = useShortKeys ? ReadMainMatrix(timeline["M3D"]) : ReadParts(timeline);
        var stage = Get(Get(animation, "StageInstance", "STI"), "SYMBOL_Instance", "SI");
        if (stage.Exists)
            StageInstance = ReadInstance(stage);
        // When two symbols bear the same name, the later one replaces the earlier.
        foreach (var symbol in Get(Get(json, "SYMBOL_DICTIONARY", "SD"), "Symbols", "S").Items)
            Symbols[Get(symbol, "SYMBOL_name", "SN").AsText()] = ReadTimeLine(
                Get(symbol, "TIMELINE", "TL")
            );
    }

    public string RootName { get; }
    public float Framerate { get; }
    public TimeLine Timeline { get; }

    /// <summary>Of the whole timeline; none when it stands as it was drawn.</summary>
    public DecomposedMatrix? MainTransform { get; }

    /// <summary>How the animation was put on the stage.</summary>
    public InstanceProperties? StageInstance { get; }

    /// <summary>By their names.</summary>
    public Dictionary<string, TimeLine> Symbols { get; } = [];

    /// <exception cref="InvalidDataException">It is no such document.</exception>
    /// <exception cref="System.Text.Json.JsonException">It is no proper JSON.</exception>
    public static AnimationDocument Read(string text) => new(JsonTree.Parse(text));

    /// <summary>
    /// Keys that exist in one spelling only, or are looked up alike in both, bypass this and index
    /// the tree directly.
    /// </summary>
    private JsonTree Get(JsonTree from, string longKey, string shortKey) =>
        from[useShortKeys ? shortKey : longKey];

    /// <summary>
    /// Serves the main timeline and those of the symbols alike.
    /// </summary>
    private TimeLine ReadTimeLine(JsonTree json)
    {
        var layers = Get(json, "LAYERS", "L");
        // An empty list of layers passes; only a missing one, or something other than a list, is
        // refused.
        if (!layers.IsArray)
            throw new InvalidDataException("A timeline of the animation has no layers");
        var timeline = new TimeLine { Layers = [.. layers.Items.Select(ReadLayer)] };
        // The duration is never shorter than the longest layer: a written 10 with layers of 8 and
        // 24 gives 24. Without layers the longest counts as 0.
        int longest = timeline.Layers.Select(layer => layer.Duration).DefaultIfEmpty().Max();
        timeline.TimelineDuration = Math.Max(json["TimelineDuration"].AsInt(), longest);
        return timeline;
    }

    private Layer ReadLayer(JsonTree json)
    {
        var frames = Get(json, "Frames", "FR");
        // Read before the check, so that the exception can name the layer.
        var name = Get(json, "Layer_name", "LN").AsText();
        if (!frames.IsArray)
            throw new InvalidDataException($"Layer {name} of the animation has no frames");
        return new Layer
        {
            Name = name,
            IsMask = Get(json, "Layer_type", "LT").AsText() == (useShortKeys ? "Clp" : "Clipper"),
            Frames = [.. frames.Items.Select(ReadFrame)],
        };
    }

    private Frame ReadFrame(JsonTree json)
    {
        // A frame without a name gets null, which keeps it apart from one whose name is empty.
        var label = Get(json, "name", "N");
        return new Frame
        {
            Label = label.Exists ? label.AsText() : null,
            Index = Get(json, "index", "I").AsInt(),
            Duration = Get(json, "duration", "DU").AsInt(),
            Elements = [.. Get(json, "elements", "E").Items.Select(ReadElement)],
        };
    }

    private Element ReadElement(JsonTree json)
    {
        // An atlas sprite wins over a symbol instance. An element with neither is kept with both
        // parts null, so the list matches the document's in length and order.
        if (ReadSprite(Get(json, "ATLAS_SPRITE_instance", "ASI")) is { } sprite)
            return new(sprite, null);
        var instance = Get(json, "SYMBOL_Instance", "SI");
        // The symbol's name decides whether there is an instance at all.
        return new(null, Get(instance, "SYMBOL_name", "SN").Exists ? ReadInstance(instance) : null);
    }

    private AtlasSprite? ReadSprite(JsonTree json)
    {
        var name = Get(json, "name", "N");
        return name.Exists ? new(name.AsText(), Point(Get(json, "Position", "POS"))) : null;
    }

    private InstanceProperties ReadInstance(JsonTree json)
    {
        var name = Get(json, "Instance_Name", "IN").AsText();
        // The short spelling lists sixteen numbers here, unlike the M3D of the main timeline,
        // which has named cells.
        var matrix = useShortKeys ? ReadMatrix(json["M3D"]) : ReadCells(json["Matrix3D"]);
        // FirstFrame is one less than what is written, so 1 becomes 0. Transform is worked out
        // from the matrix in the short spelling; in the long one it is read from its parts, with a
        // default DecomposedMatrix when they are absent.
        return new InstanceProperties
        {
            SymbolName = Get(json, "SYMBOL_name", "SN").AsText(),
            InstanceName = name,
            Bitmap = ReadSprite(Get(json, "bitmap", "BM")),
            Playback = ReadPlayback(json),
            FirstFrame = Get(json, "firstFrame", "FF").AsInt() - 1,
            Matrix = matrix,
            Transform = useShortKeys
                ? DecomposedMatrix.ComputeDecomposedMat(matrix, name)
                : ReadParts(json) ?? new DecomposedMatrix(),
            Color = ReadColor(json["color"]),
        };
    }

    /// <summary>
    /// Values of both spellings are accepted whichever keys are in use. A movie clip ignores its
    /// loop value, while a graphic with an unknown one ends as None.
    /// </summary>
    private SymbolPlayback ReadPlayback(JsonTree json) =>
        (Get(json, "symbolType", "ST").AsText(), Get(json, "loop", "LP").AsText()) switch
        {
            ("movieclip" or "MC", _) => SymbolPlayback.MovieClip,
            ("graphic" or "G", "loop" or "LP") => SymbolPlayback.Loop,
            ("graphic" or "G", "playonce" or "PO") => SymbolPlayback.PlayOnce,
            ("graphic" or "G", "singleframe" or "SF") => SymbolPlayback.SingleFrame,
            _ => SymbolPlayback.None,
        };

    private ColorTransform? ReadColor(JsonTree json)
    {
        // No mode means no colour change of its own, given as null; an unknown mode gives
        // ColorTransform.Zero instead.
        var mode = Get(json, "mode", "M");
        if (!mode.Exists)
            return null;
        return mode.AsText() switch
        {
            "Alpha" or "CA" => ColorTransform.AlphaToAdvanced(Number("alphaMultiplier", "AM")),
            "Advanced" or "AD" => ColorTransform.Advanced(
                new(
                    Number("RedMultiplier", "RM"),
                    Number("greenMultiplier", "GM"),
                    Number("blueMultiplier", "BM"),
                    Number("alphaMultiplier", "AM")
                ),
                new(
                    Number("redOffset", "RO"),
                    Number("greenOffset", "GO"),
                    Number("blueOffset", "BO"),
                    Number("AlphaOffset", "AO")
                )
            ),
            "Tint" or "T" => ColorTransform.TintToAdvanced(
                Get(json, "tintColor", "TC").AsText(),
                Number("tintMultiplier", "TM")
            ),
            "Brightness" or "CBRT" => ColorTransform.BrightnessToAdvanced(
                Number("brightness", "BRT")
            ),
            _ => ColorTransform.Zero,
        };

        float Number(string longKey, string shortKey) => Get(json, longKey, shortKey).AsFloat();
    }

    private static DecomposedMatrix? ReadMainMatrix(JsonTree json) =>
        json.Exists ? DecomposedMatrix.ComputeDecomposedMat(ReadCells(json), "") : null;

    private static DecomposedMatrix? ReadParts(JsonTree json)
    {
        var parts = json["DecomposedMatrix"];
        return parts.Exists
            ? new(Point(parts["Position"]), Point(parts["Rotation"]), Point(parts["Scaling"]))
            : null;
    }

    /// <summary>From sixteen numbers, row by row.</summary>
    private static Matrix4x4 ReadMatrix(JsonTree json)
    {
        if (json.Count < 16)
            throw new InvalidDataException("A matrix of the animation has less than 16 numbers");
        var matrix = new Matrix4x4();
        // The place in the list gives the cell: index 6 goes to row 1, column 2. Numbers after the
        // sixteenth are ignored.
        foreach (var (i, number) in json.Items.Take(16).Index())
            matrix[i / 4, i % 4] = number.AsFloat();
        return matrix;
    }

    /// <summary>From members that are named by row and column.</summary>
    private static Matrix4x4 ReadCells(JsonTree json)
    {
        var matrix = new Matrix4x4();
        // The names count from 0, so m03 is the last cell of the first row.
        for (int row = 0; row < 4; row++)
        for (int column = 0; column < 4; column++)
            matrix[row, column] = json[$"m{row}{column}"].AsFloat();
        return matrix;
    }

    private static Vector3 Point(JsonTree json) =>
        new(json["x"].AsFloat(), json["y"].AsFloat(), json["z"].AsFloat());
}
