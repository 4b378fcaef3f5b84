/*
 * Shows a panel with a message, called either from code or by an animation clip through the table
 * of calls.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Settings;

/// <summary>A panel that appears with a warning.</summary>
public sealed class ApplicationWarningController : Component, IClipTarget
{
    /// <summary>
    /// One table serves all instances, so the call is handed the one it is meant for.
    /// </summary>
    private static readonly ClipCalls<ApplicationWarningController> Calls =
        new ClipCalls<ApplicationWarningController>().OnText(
            nameof(Show),
            static (one, message) => one.Show(message)
        );

    public Label? txtMessage;

    ClipCalls IClipTarget.ClipCalls => Calls;

    public void Show(string message)
    {
        // Without a label the panel still appears, only without the message.
        txtMessage?.Text = message;
        GameObject.SetActive(true);
    }
}
