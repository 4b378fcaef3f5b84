using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Hud;

/// <summary>Tries the lines of chat by keyboard: T writes one, C takes all away.</summary>
public sealed class ChatOverlayExample : Component
{
    public ChatOverlay? chatSystem;

    public void ShowExampleMessage() => chatSystem?.ShowChat("Nell", "Hello world!");

    public void ClearAllMessages() => chatSystem?.ClearChat();

    protected override void OnFrame()
    {
        if (World.Input.Keys.WasPressed(Key.T))
            ShowExampleMessage();
        if (World.Input.Keys.WasPressed(Key.C))
            ClearAllMessages();
    }
}
