using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Animation;

/// <summary>The kinds of argument that a clip event can bring. Together with its name it chooses the operation.</summary>
public enum ClipArgument
{
    None,
    Text,
    Number,
    Integer,

    /// <summary>An object, found by its path.</summary>
    Object,

    /// <summary>Something loaded by its path.</summary>
    Asset,
}

/// <summary>A call that a clip makes when it passes a moment.</summary>
/// <param name="Text">The text itself, or the path of the object or asset.</param>
public sealed record ClipEvent(
    float Time,
    string Name,
    ClipArgument Argument,
    string Text = "",
    double Number = 0
)
{
    private static readonly Dictionary<string, ClipArgument> Kinds = new()
    {
        ["text"] = ClipArgument.Text,
        ["number"] = ClipArgument.Number,
        ["integer"] = ClipArgument.Integer,
        ["object"] = ClipArgument.Object,
        ["asset"] = ClipArgument.Asset,
    };

    /// <param name="latest">In seconds.</param>
    internal static ClipEvent Read(JsonTree json, float latest = 0)
    {
        var kind = Kinds.FirstOrDefault(kind => json[kind.Key].Exists);
        var argument = kind.Key == null ? default : json[kind.Key];
        return new ClipEvent(
            Math.Clamp(json["time"].AsFloat(), 0, latest),
            json["name"].AsText(),
            kind.Value,
            argument.AsText(),
            argument.AsDouble()
        );
    }

    /// <summary>Makes the call on every component of an object that knows it. False when none does.</summary>
    internal bool CallOn(GameObject one)
    {
        bool isKnown = false;
        for (int i = 0; i < one.Components.Count; i++)
            if (one.Components[i] is IClipTarget target)
                isKnown |= CallOn(target);
        return isKnown;
    }

    private bool CallOn(IClipTarget target)
    {
        try
        {
            return target.ClipCalls.Call(target, this);
        }
        catch (Exception error)
        {
            Log.Error($"The clip event {Name}", error);
            return true;
        }
    }
}
