using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Whatever hid it, it stays away until somebody shows it again.</summary>
public sealed class HideOnDisable : Component
{
    protected override void OnDisabled() => GameObject.SetActive(false);
}
