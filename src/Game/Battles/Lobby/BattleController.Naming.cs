/*
 * Lets the player change his name and brings the name and avatar of this device into Battle.Player
 * when the lobby welcomes him. A new name is written into the player first, because SendName reads
 * it from there. If the server refuses, an edit puts the former name back, while SyncPlayerName
 * only logs it.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Battles;

/// <summary>What the player is called in battles, and his face. When the lobby opens, those on this device count.</summary>
internal sealed partial class BattleController
{
    public TextField inputPlayerName = null!;
    public GameObject playerInformationPopup = null!;

    public void ShowEditPlayerInformationPopup()
    {
        // Filled at each opening, so that an edit which was given up does not come back.
        inputPlayerName.Value = Battle.Player.name;
        playerInformationPopup.SetActive(true);
    }

    public void OnPlayerNameChanged(bool inBackground)
    {
        DebugLog.Log("OnPlayerNameChanged: " + inBackground);
        var (player, typed) = (Battle.Player, inputPlayerName.Value);
        DebugLog.Log($"Valid name: {IsName(typed)}, {typed}, player: {player.name}");
        if (!IsName(typed))
            return;
        // Nothing has changed, so the popup closes without a request.
        if (typed == player.name)
        {
            playerInformationPopup.SetActive(false);
            return;
        }
        var before = player.name;
        player.name = typed.Trim();
        SendName(
            answer =>
            {
                // The server has the last word on the name. It is stored even when the lobby is
                // gone; only the display needs the scene.
                player.name = answer.name;
                AnalyticsService.Instance.SendDesignEvent("BattleController:OnPlayerNameChanged");
                if (IsDestroyed)
                    return;
                playerUI.UpdateUI(player);
                playerInformationPopup.SetActive(false);
            },
            () =>
            {
                // The former name has to be back before another try, or the typed one would seem
                // unchanged and the popup would close without sending it.
                player.name = before;
                if (!inBackground && !IsDestroyed)
                    networkErrorController.Show(() => OnPlayerNameChanged(inBackground));
            }
        );
    }

    private void SyncPlayerName()
    {
        DebugLog.Log("SyncPlayerName");
        // Saves a request when both names agree already.
        if (Battle.Player.name == BaseUser.LocalName)
            return;
        Battle.Player.name = BaseUser.LocalName;
        SendName(null, () => DebugLog.Log("Failed to update player name"));
    }

    /// <summary>He may have chosen another one since the last time.</summary>
    private static void SyncPlayerAvatar()
    {
        // Changes only the player in memory, which is why Welcome calls it before it draws the
        // player.
        var card = PlayerCard.OfDevice();
        (Battle.Player.avatarId, Battle.Player.avatarIdText) = (card.avatarId, card.avatarIdText);
    }

    /// <summary>Friends see the face and the singer that he has chosen since, and invite him as these.</summary>
    private void TellLook() =>
        applicationServer!.SetPlayerInfo(
            new SetPlayerInfoRequest<PlayerCard> { info = PlayerCard.OfDevice() },
            null,
            null
        );

    private void SendName(Action<UpdatePlayerNameResponse>? onAnswer, Action onFailed) =>
        applicationServer!.UpdatePlayerName(
            new OnlineUpdatePlayerNameRequest
            {
                playerId = Battle.Player.playerId,
                name = Battle.Player.name,
            },
            onAnswer,
            onFailed
        );

    /// <summary>
    /// Blanks alone are no name: "  " is refused, " Ann " passes and is stored as "Ann".
    /// </summary>
    private static bool IsName(string text) => text.Trim().Length > 0;
}
