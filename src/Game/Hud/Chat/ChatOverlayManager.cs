using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Hud;

/// <summary>Through it the chart's events write their lines of chat. It stays as long as its scene.</summary>
public sealed class ChatOverlayManager : Component
{
    private static ChatOverlayManager? instance;

    /// <summary>What it writes on; made when there is none.</summary>
    public ChatOverlay? chatSystem;

    static ChatOverlayManager() => ProcessState.OnReset(() => instance = null);

    public static ChatOverlayManager? Instance => instance.OrNone();

    [Promised]
    public static void ClearAllChats() => ChatOverlay.Instance?.ClearChatImmediately();

    public void ShowChat(string sender, string text) => chatSystem?.ShowChat(sender, text);

    [Promised]
    public void ClearChat() => chatSystem?.ClearChat();

    [Promised]
    public void ClearChatImmediately() => chatSystem?.ClearChatImmediately();

    protected override void OnWake()
    {
        if (Instance != null)
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        chatSystem ??=
            World.FindFirst<ChatOverlay>()
            ?? new GameObject(nameof(ChatOverlay), GameObject).Add<ChatOverlay>();
    }
}
