using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>A hint that is seen until the player has tapped it once.</summary>
public sealed class OneTimeClick : Component, IClipTarget
{
    private static readonly ClipCalls<OneTimeClick> Calls = new ClipCalls<OneTimeClick>()
        .On(nameof(Click), static one => one.Click())
        .On(nameof(ResetClick), static one => one.ResetClick());

    /// <summary>What is remembered under; empty for the object's name.</summary>
    public string key = "";

    ClipCalls IClipTarget.ClipCalls => Calls;

    private string Preference => RememberedName.Of(nameof(OneTimeClick), key);

    public void Click()
    {
        World.Preferences.SetInt(Preference, 0);
        GameObject.SetActive(false);
    }

    /// <summary>Lets it be seen again from the next time on.</summary>
    public void ResetClick() => World.Preferences.Delete(Preference);

    protected override void OnFirstFrame()
    {
        if (key == "")
            key = GameObject.Name;
        GameObject.SetActive(World.Preferences.GetInt(Preference, 1) > 0);
    }
}
