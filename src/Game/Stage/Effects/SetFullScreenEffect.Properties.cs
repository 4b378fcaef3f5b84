using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>
/// Leads the numbers of the material to other values. A text has the number's name, and then what else the operation wants.
/// </summary>
public sealed partial class SetFullScreenEffect
{
    /// <summary>One for each name.</summary>
    public List<ShaderPropertyControl> propertyControls = [];

    /// <summary>Name, seconds and the new value.</summary>
    public void SetShaderProperty(string text) => Lead(text, static (_, value) => value);

    /// <summary>Name, seconds and what is added.</summary>
    public void AddShaderPropertyValue(string text) =>
        Lead(text, static (present, amount) => present + amount);

    /// <summary>Name, the value that it comes back to by itself, how fast, and whether at all.</summary>
    public void SetShaderPropertyAutoResetValueToDefaultData(string text)
    {
        var fields = new TextFields(text);
        if (fields.Count < 4)
        {
            Log.Info("SetShaderPropertyAutoResetValueToDefaultData :: paramStr must has 4 params");
            return;
        }
        var control = ControlOf(fields[0]);
        control.defaultValue = fields.Number(1, 0);
        control.resetSpeed = fields.Number(2, 0.5f);
        control.autoReset = !fields.TryInteger(3, out int flag) || flag > 0;
    }

    protected override void OnFrame()
    {
        if (!shaderEffect.Exists() || material == null)
            return;
        foreach (var control in propertyControls)
        {
            if (!control.autoReset)
                continue;
            float value = material.GetNumber(control.propertyName);
            float share = Math.Clamp(control.resetSpeed * Clock.FrameTime, 0, 1);
            material.SetNumber(
                control.propertyName,
                value + (control.defaultValue - value) * share
            );
        }
    }

    private void Lead(string text, Func<float, float, float> end)
    {
        var fields = new TextFields(text);
        if (fields.Count < 3)
        {
            Log.Info("SetShaderProperty :: paramStr need has 3 params");
            return;
        }
        var control = ControlOf(fields[0]);
        if (!shaderEffect.Exists() || material == null)
            return;
        float start = material.GetNumber(control.propertyName);
        control.runningTween?.Stop();
        control.runningTween = StartRoutine(
            Lead(
                shaderEffect.material ?? material,
                control.propertyName,
                start,
                end(start, fields.Number(2, 0)),
                fields.Number(1, 0)
            )
        );
    }

    private IEnumerator Lead(Material changed, string name, float start, float end, float seconds)
    {
        for (float time = Clock.FrameTime; time < seconds; time += Clock.FrameTime)
        {
            changed.SetNumber(name, start + (end - start) * time / seconds);
            yield return null;
        }
        changed.SetNumber(name, end);
    }

    private ShaderPropertyControl ControlOf(string name)
    {
        var control = propertyControls.Find(one => one.propertyName == name);
        if (control == null)
            propertyControls.Add(control = new ShaderPropertyControl { propertyName = name });
        return control;
    }
}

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
