/*
 * Shows one match invitation on its card and carries the answer to the matchmaking service. Show
 * keeps the invitation, writes its lines and decides whether it can be accepted. The two button
 * handlers use the kept invitation, tell the service and raise their event, while Identifier,
 * CreatedAt and IsFrom let other code tell cards apart.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>Somebody wants to play. Only players of the same version can meet.</summary>
internal sealed class MatchInvitationNotificationController : Component
{
    public required Label txtPlayerName;
    public required Label txtSong;
    public required Label txtDifficulty;
    public required Label txtCharacter;
    public required GameObject gGameVersionWarning;
    public required Button btnAcceptInvitation;
    public required Image cover;
    public required PlayerUI avatar;

    /// <summary>
    /// Stands in until Show is called, so that Identifier and IsFrom can be asked before.
    /// </summary>
    private MatchInvitationNotification notification = MatchInvitationNotification.Default;

    public event Action<MatchInvitationNotification>? AcceptMatchEvent;
    public event Action<MatchInvitationNotification>? DeclineMatchEvent;

    [Promised]
    public string Identifier => notification.Identifier;

    [Promised]
    public DateTime CreatedAt => notification.CreatedAt;

    private static IMatchMakingService? MatchMaking =>
        ApplicationMonoServer.Instance?.Server?.MatchMaking;

    private static string PlayerId => BattleGameConfiguration.Instance.Player.playerId;

    public bool IsFrom(string playerId) => notification.invitorId == playerId;

    public void Show(MatchInvitationNotification invitation)
    {
        notification = invitation;
        // The week and index may lead to no song here; then the title stays out, the cover is
        // hidden and Accept is off.
        var song = LevelController.ins!.Songs.At(invitation.week, invitation.songIndex);
        var difficulty = invitation.difficulty.OrNormal().ToString();
        // The cast checks nothing: a number outside the enum would be written as digits.
        var side = ((CharacterSide)invitation.character).ToString();
        txtPlayerName.Say(() => "- From player: ".Translated() + invitation.invitorName);
        txtSong.Say(() => "- Song: ".Translated() + song?.songName);
        txtDifficulty.Say(() => "- Difficulty: ".Translated() + difficulty.Translated());
        txtCharacter.Say(() => "- Foe Character: ".Translated() + side.Translated());
        cover.GameObject.SetActive(song != null);
        cover.Sprite = song == null ? null : SongPictures.CoverOf(song);
        avatar.UpdateAvatar(invitation.avatarId);
        bool isSameVersion = invitation.clientVersion == ClientVersion.Text;
        gGameVersionWarning.SetActive(!isSameVersion);
        // The warning speaks of the version alone, so a missing song turns Accept off without it.
        btnAcceptInvitation.IsUsable = isSameVersion && song != null;
    }

    public void OnAcceptButtonClicked()
    {
        // Switched off before anything is sent, so that a second press does not accept again.
        btnAcceptInvitation.IsUsable = false;
        MatchMaking?.AcceptInvitation(
            notification.gameId,
            notification.invitorId,
            PlayerId,
            LocalStoreHub.Instance.GetPlayerDataStorage().GetInUseBoyfriend()
        );
        AcceptMatchEvent?.Invoke(notification);
        // Set once the handlers have run. BattleGameUI chooses its exit warning by this flag.
        BattleGameConfiguration.Instance.IsInvitationMatch = true;
    }

    public void OnDeclineButtonClicked()
    {
        // To the service, declining is just the removal of the invitation.
        MatchMaking?.RemoveInvitation(notification.invitorId, PlayerId);
        DeclineMatchEvent?.Invoke(notification);
    }
}
