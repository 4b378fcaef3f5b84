using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>A hint that is seen until the player has tapped it once.</summary>
public sealed class OneTimeClick : Component
{
    /// <summary>What is remembered under; empty for the object's name.</summary>
    public string key = "";

    public void Click()
    {
        World.Preferences.SetInt(key, 0);
        GameObject.SetActive(false);
    }

    /// <summary>Lets it be seen again from the next time on.</summary>
    public void ResetClick() => World.Preferences.Delete(key);

    protected override void OnFirstFrame()
    {
        if (key == "")
            key = GameObject.Name;
        GameObject.SetActive(World.Preferences.GetInt(key, 1) > 0);
    }
}
