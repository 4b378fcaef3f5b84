/*
 * Takes an accepted invitation all the way into the battle scene. OnAcceptMatch finds the song and
 * downloads it if need be, then AcceptMatch tells the service and waits. The start comes from the
 * GameStarting event or, after MostPatience seconds, from CheckGameStarted; both lead to
 * StartGameProcess, which fills the battle configuration and enters. While acceptedMatch is set, a
 * match is still waiting; the start and the expiry both clear it.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>From an accepted invitation into the battle.</summary>
internal sealed partial class NotificationController
{
    /// <summary>Without the service's word, the game begins after this many seconds.</summary>
    private const float MostPatience = 15;
    private const string Accepting = "NotificationController.OnAcceptMatch: ";
    private const string Starting = "NotificationController.StartGameProcess: ";

    private MatchInvitationNotification? acceptedMatch;

    /// <summary>An accepted match is about to start.</summary>
    public event Action? OnStartingGameEvent;

    private static LevelController Level => LevelController.ins!;

    /// <summary>Opens the board when a friend has asked for a battle himself, so that the player sees for which one.</summary>
    /// <returns>Whether he has.</returns>
    public bool ShowInvitationFrom(string friendId)
    {
        // Cards on a closed board count too, hence the inactive ones. One whose Accept is off, for
        // its version or a missing song, is no offer the player could take.
        bool hasAsked = notificationsContainer
            .AllInChildren<MatchInvitationNotificationController>(includeInactive: true)
            .Exists(card => card.IsFrom(friendId) && card.btnAcceptInvitation.IsUsable);
        if (hasAsked)
            ShowBoard();
        return hasAsked;
    }

    [Promised]
    public void ClearEvent() => OnStartingGameEvent = null;

    public void OnAcceptMatch(MatchInvitationNotification match)
    {
        DebugLog.Log(
            $"{Accepting}Accepting match with Week: {match.week}, SongIndex: {match.songIndex}, GameId: {match.gameId}"
        );
        // Nothing has been kept or sent yet, so an unknown song can be dropped by returning.
        if (Level.Songs.At(match.week, match.songIndex) is not { } song)
        {
            DebugLog.LogError(
                $"{Accepting}Failed to get song for Week: {match.week}, SongIndex: {match.songIndex}"
            );
            return;
        }
        DebugLog.Log(
            $"{Accepting}Resolved song - ID: {song.id}, Name: {song.songName}, Week: {song.week}"
        );
        // Must be set before the match is accepted, since StartGameProcess gives up without it.
        acceptedMatch = match;
        // A failed download is logged and leads to AcceptMatch as well, so what follows cannot
        // count on the song's assets being there.
        if (song.NeedToDownloadAsset)
            song.DownloadServerMap(
                this,
                () => AcceptMatch(match),
                () =>
                {
                    DebugLog.LogError(Accepting + "Failed to download song assets");
                    AcceptMatch(match);
                }
            );
        else
            AcceptMatch(match);
    }

    public void RegisterEvent()
    {
        // Taking the handler off first keeps it subscribed once, however often this is called;
        // twice would run the start twice for one event.
        UnregisterEvent();
        matchMaking?.GameStarting += OnStartingGame;
    }

    public void UnregisterEvent() => matchMaking?.GameStarting -= OnStartingGame;

    public void StartGameDirectly()
    {
        DebugLog.Log("NotificationController.StartGameDirectly: Starting game directly (fallback)");
        StartGameProcess();
    }

    private void AcceptMatch(MatchInvitationNotification match)
    {
        DebugLog.Log(Accepting + "Accept: Setting up match");
        // Listens before the service is told below, so that a quick start is not missed.
        RegisterEvent();
        goingToMatch.SetActive(true);
        Forget(match);
        // The timer carries the match itself, so OnMatchExpired knows which one has run out even
        // if acceptedMatch has changed since.
        var expiry = new PayloadTimer<MatchInvitationNotification>(
            GameConfig.Online.MATCH_INVITATION_EXPIRATION_TIMEOUT_SECONDS,
            match
        );
        expiry.onPayloadTimeOut += OnMatchExpired;
        timerController.AddTimer(expiry);
        expiry.Run();
        matchMaking?.AcceptInvitation(
            match.gameId,
            match.invitorId,
            Battle.Player.playerId,
            LocalStoreHub.Instance.GetPlayerDataStorage().GetInUseBoyfriend()
        );
        DebugLog.Log(Accepting + "Accept: Match accepted, waiting for game to start");
        StartRoutine(CheckGameStarted());
    }

    private IEnumerator CheckGameStarted()
    {
        yield return Wait.Seconds(MostPatience);
        // By now the game may have begun, which clears acceptedMatch, or the invitation may have
        // expired, which also hides the notice. In both cases nothing is left to start.
        if (!goingToMatch.IsActive || acceptedMatch == null)
            yield break;
        DebugLog.Log(
            "NotificationController.CheckGameStarted: Game didn't start within timeout, starting directly"
        );
        StartGameDirectly();
    }

    private void OnStartingGame()
    {
        DebugLog.Log("NotificationController.OnStartingGame: Starting game from event");
        StartGameProcess();
    }

    private void StartGameProcess()
    {
        if (acceptedMatch is not { } match)
        {
            DebugLog.LogError(Starting + "acceptedMatch is null, cannot start game");
            return;
        }
        // Cleared at once, so that the event and the fallback cannot both start the battle:
        // whichever comes second finds null and gives up.
        acceptedMatch = null;
        UnregisterEvent();
        // The invitation names its song by week and index, while the battle wants an id, so the
        // song is looked up again.
        var songId = Level.Songs.At(match.week, match.songIndex)?.id ?? "";
        DebugLog.Log(
            $"{Starting}Invitation details - Week: {match.week}, SongIndex: {match.songIndex}, Resolved SongId: {songId}"
        );
        var difficulty = match.difficulty.OrNormal();
        // The invitor becomes the foe. His details come from the invitation, the song's id and the
        // difficulty from the steps above.
        Battle.Foe = new FoundMatchInfo
        {
            id = match.invitorId,
            avatarId = match.avatarId,
            level = match.level,
            name = match.invitorName,
            totalTrophy = match.totalTrophy,
            character = match.character,
            songId = songId,
            difficulty = difficulty,
            favoriteCharacter = match.favoriteCharacter,
        };
        Battle.Room = new MatchRoom { gameId = match.gameId };
        // The configuration is shared, so the value of an earlier match could otherwise remain.
        Battle.IsTrophyMatch = false;
        // The invitation's character is the foe's side. If he sings Boyfriend, the player has to
        // take the other one, so the sides are swapped and ForSong gets 1; otherwise it gets 0.
        bool isSwapped = match.character == (int)CharacterSide.Boyfriend;
        DebugLog.Log(
            $"{Starting}Starting game with SongId: {songId}, IsSwapCharacter: {isSwapped}, Difficulty: {(int)difficulty}"
        );
        Battle.Settings = MatchSettings.ForSong(songId, match.week, difficulty, isSwapped ? 1 : 0);
        StartRoutine(StartGame(songId, isSwapped, difficulty));
    }

    private IEnumerator StartGame(string songId, bool isSwapCharacter, GameDifficulty difficulty)
    {
        DebugLog.Log("NotificationController.StartGame: Starting game with songId: " + songId);
        // Begin comes first, so that listeners to the event already find the battle begun.
        Battle.Begin(songId, isSwapCharacter, difficulty);
        OnStartingGameEvent?.Invoke();
        yield return BattleEntrance.Enter(seconds: 2);
    }

    private void OnMatchExpired(MatchInvitationNotification match)
    {
        // Stops listening first, so that a late GameStarting finds no handler for the expired
        // match.
        UnregisterEvent();
        acceptedMatch = null;
        goingToMatch.SetActive(false);
        animMatchExpiredAnimator.SetActive(true);
        // The service drops the invitation too, not just this board.
        matchMaking?.RemoveInvitation(match.invitorId, Battle.Player.playerId);
        Forget(match);
    }
}
