/*
 * Writes the state of a connected game pad into a label, anew in every frame. OnFrame shows the
 * well only while some pad has a name, then takes the text from Read. Read lists every button but
 * only those axes that are moved, so a player can find out which name belongs to which control.
 */
using System.Globalization;
using System.Text;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>Every button and axis, for pads that nobody knows.</summary>
public sealed class ControllerInputTest : Component
{
    /// <summary>
    /// Buttons 0 to 14 are listed.
    /// </summary>
    private const int Buttons = 15;
    /// <summary>
    /// An axis must be beyond this either way to be listed, which keeps the small drift of a
    /// resting stick out.
    /// </summary>
    private const float Noticed = 0.1f;

    private static readonly string[] axisNames =
    [
        "Horizontal",
        "Vertical",
        "3rd axis",
        "4th axis",
        "5th axis",
        "6th axis",
        "7th axis",
        "8th axis",
    ];

    internal Label debugText = null!;

    /// <summary>Has the text. Without a pad there is nothing to test.</summary>
    internal GameObject well = null!;

    private static GamePads Pads => World.Current.Input.Pads;

    protected override void OnFrame()
    {
        // Names can hold empty entries, so their number does not tell whether a pad is there.
        well.SetActive(Pads.Names.Any(name => name != ""));
        debugText.Text = Read();
    }

    private static string Read()
    {
        var text = new StringBuilder("Controller Status:\n".Translated());
        if (Pads.Names.FirstOrDefault(name => name != "") is not { } pad)
            return text.Append("No controller connected\n".Translated()).ToString();
        text.AppendFormat("Connected: {0}\n".Translated(), pad).Append("\nButtons:\n".Translated());
        foreach (var button in Enumerable.Range(0, Buttons).Select(GamePads.ButtonName))
            Line(button, (Pads.IsHeld(button) ? "PRESSED" : "Released").Translated());
        text.Append("\nAxes:\n".Translated());
        // The sign is kept: an axis at -0.5 is listed as -0.50, with the decimal sign of the
        // current culture.
        foreach (var axis in axisNames)
            if (MathF.Abs(Pads.Axis(axis)) > Noticed)
                Line(axis, Pads.Axis(axis).ToString("0.00", CultureInfo.CurrentCulture));
        return text.ToString();

        void Line(string name, string value) =>
            text.Append(name).Append(": ").Append(value).Append('\n');
    }
}
