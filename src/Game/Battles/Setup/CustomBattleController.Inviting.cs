/*
 * Handles a match against one chosen friend instead of a search. The invitation is put together
 * from the current selection, the song is fetched, and only then are the match state and the
 * waiting panel set up and the invitation sent. If the friend accepts, OnStartingGame takes over;
 * a refusal, a cancellation or a crossed invitation goes through EndInvitation. The foe field
 * keeps the friend throughout, while Battle.Foe holds the match's view of them.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>Asks a friend, and waits for the answer as long as the player wants to.</summary>
public sealed partial class CustomBattleController
{
    /// <summary>Two friends who invite each other would both wait: the later of them answers instead.</summary>
    public void OnInviteClicked()
    {
        if (!notificationController.ShowInvitationFrom(foe.Id))
            OnFindBattle_WithFriend();
    }

    public void OnFindBattle_WithFriend()
    {
        closeButton.SetActive(false);
        btnInviteBattle.IsUsable = false;
        animMatchDeclined.SetActive(false);
        var song = customBattleSongController.GetSelectedSong()!;
        // Week and songIndex are read together later, when IdAt turns them back into an id. An
        // index means something only within its week, so the selected song has to belong to the
        // current week.
        var request = new InvitationMatchRequest
        {
            avatarId = Battle.Player.avatarId,
            level = Battle.Player.level,
            character = (int)customBattleCharacterController.GetSelectedCharacter(),
            difficulty = (int)customBattleDifficultyController.GetSelectedDifficulty(),
            songIndex = Level.Songs.IndexInWeek(song.week, song.id),
            gameId = Guid.NewGuid().ToString(),
            week = customBattleWeekController.GetCurrentWeek(),
            totalTrophy = Battle.Player.TotalTrophy,
            invitorId = Battle.Player.playerId,
            invitorName = Battle.Player.name,
            inviteeId = foe.Id,
            favoriteCharacter = LocalStoreHub.Instance.GetPlayerDataStorage().GetInUseBoyfriend(),
        };
        CanChangeSetting(false);
        Fetch(
            song,
            () => InviteFriendToMatch(request),
            () =>
            {
                // Fetching failed before anything was subscribed or sent, so there is no
                // invitation to take back.
                Reopen();
                ToastManager.Instance.Refuse("Load asset fail, please try again!".Translated());
            }
        );
    }

    public void OnCancelInvitationMatch() => EndInvitation(nameof(OnCancelInvitationMatch));

    private void InviteFriendToMatch(InvitationMatchRequest request)
    {
        SubscribeMatchEvents();
        (Battle.IsTrophyMatch, Battle.IsInvitationMatch) = (foe is FoundMatchInfo or FakeFoe, true);
        // An invitation has no time limit. OnFoundFoe does not reset the timer either, since
        // Battle.Foe is already a FoundMatchInfo by then.
        findFoeTimer?.Pause();
        DebugLog.Log(
            "OnFindBattle_WithFriend: Paused matchMakingTimer to prevent BOT fallback during invitation match"
        );
        var (week, difficulty) = (request.week, (GameDifficulty)request.difficulty);
        var songId = Level.Songs.IdAt(week, request.songIndex) ?? "";
        Battle.Foe = new FoundMatchInfo
        {
            id = foe.Id,
            avatarId = foe.avatarId,
            level = foe.level,
            name = foe.name,
            totalTrophy = foe.TotalTrophy,
            favoriteCharacter = foe.favoriteCharacter,
            character = (int)customBattleCharacterController.GetFoeCharacter(),
            difficulty = difficulty,
            songId = songId,
        };
        Battle.Room = new MatchRoom { gameId = request.gameId };
        Battle.Settings = MatchSettings.ForSong(songId, week, difficulty, request.character);
        waitingForAcceptation.Show("Waiting for your friend", OnCancelInvitationMatch);
        // Last: the answer may come at once.
        Server.MatchMaking.InviteOtherPlayer(request);
    }

    /// <summary>Both have invited in the same moment. Only one of them may take it back.</summary>
    private void OnMatchNotification(MatchInvitationNotification[] invitations)
    {
        // Both devices compare the same two ids the other way round, so only one gets a negative
        // result. With "a1" and "b1", the player "a1" drops their own invitation and sees the
        // friend's, while "b1" keeps waiting.
        bool isMine = string.CompareOrdinal(Battle.Player.playerId, foe.Id) < 0;
        if (isMine && notificationController.ShowInvitationFrom(foe.Id))
            OnCancelInvitationMatch();
    }

    private void OnDeclinedMatchInvitaion(InvitationMatchRequest request)
    {
        EndInvitation(nameof(OnDeclinedMatchInvitaion));
        animMatchDeclined.SetActive(true);
    }

    /// <summary>The friend stays the foe, so that they can be asked again.</summary>
    private void EndInvitation(string reason)
    {
        // Listening and timer stop before IsInvitationMatch is cleared below, because without that
        // flag a timeout would bring in the computer.
        UnsubscribeMatchEvents();
        findFoeTimer?.Pause();
        DebugLog.Log($"{reason}: Paused matchMakingTimer to prevent BOT fallback");
        Server.MatchMaking.CancelInvitation(Battle.Player.playerId, foe.Id);
        waitingForAcceptation.Hide();
        Reopen();
        Battle.IsInvitationMatch = false;
    }
}
