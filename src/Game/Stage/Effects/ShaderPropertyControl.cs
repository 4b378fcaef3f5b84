using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>A number of a material that a stage plays with.</summary>
public sealed class ShaderPropertyControl
{
    public string propertyName = "";

    /// <summary>What it comes back to, if it does.</summary>
    public float defaultValue;

    /// <summary>The share of the way back that it goes in a second.</summary>
    public float resetSpeed;
    public bool autoReset;

    /// <summary>Leads it to another value.</summary>
    internal Routine? runningTween;
}
