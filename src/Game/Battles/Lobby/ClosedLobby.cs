/*
 * Builds the notices that stand before the lobby when battles against others cannot be entered.
 * Build gives back a single notice without a remedy, while AddReasons hangs three more on the
 * version controller, which shows them according to how the server's check ends. They all come
 * from Add, which hands out its canvas inactive, so whoever holds one has to activate it.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Battles;

/// <summary>What players see of the lobby while they cannot come in. The computer is there all the same.</summary>
internal static class ClosedLobby
{
    private const string Teller = "nell";
    private const string Reason = "Battles against others are closed just now.";

    /// <summary>The game is not online.</summary>
    public static GameObject Build(BattleController lobby) =>
        Add(lobby, Teller, Icon.Mallets, "Nobody is here", Reason);

    /// <summary>The server is silent, takes the player for a stranger, or speaks only with newer games.</summary>
    public static void AddReasons(BattleController lobby, GameVersionController door)
    {
        door.offlinePopup = Add(
            lobby,
            Teller,
            Icon.Cloud,
            "No connection",
            Reason,
            ("Try again", lobby.Enter)
        );
        // Takes the place of the offline notice when the check fails at a BattleServer whose
        // IsStranger is set.
        door.strangerPopup = Add(
            lobby,
            "posy",
            Icon.Cloud,
            "On another device",
            "The server knows you from another device. Begin anew with others here: all but cups and friends stays yours.",
            ("Begin anew", lobby.BeginAnew)
        );
        // The store address is not known yet. The controller stores it just before it shows this
        // notice, and onUpdate reads it at the press.
        door.updatePopup = Add(
            lobby,
            "bellows",
            Icon.Gift,
            "New Version",
            "Old Bellows has brought new songs. Get them in the store.",
            ("Update", door.onUpdate)
        );
    }

    private static GameObject Add(
        BattleController lobby,
        string teller,
        Icon icon,
        string title,
        string text,
        (string English, Action Go)? remedy = null
    )
    {
        var canvas = Screens.AddCanvas("ClosedLobby", order: 2);
        canvas.SetActive(false);
        var notice = canvas.AddMoonNotice(teller, icon, Skin.Violet, title, text);
        if (remedy is var (english, go))
            notice.AddButton(english, Popups.Answer, Skin.Amber).Clicked.Bind(go);
        // Asked once, while the notice is built: a later change of CanTrain neither adds nor
        // removes the button.
        if (BattleController.CanTrain)
            notice
                .AddButton("Training", Popups.Answer, Skin.Leaf, Icon.Target)
                .Clicked.Bind(lobby.OnTrainingButtonClicked);
        // Stands on every notice, so that there is a way out even without remedy and training.
        var back = notice.AddButton("Back", Popups.Answer, Skin.Paper).TakesBackKey();
        back.Clicked.Bind(lobby.OnHomeButtonClicked);
        return canvas;
    }
}
