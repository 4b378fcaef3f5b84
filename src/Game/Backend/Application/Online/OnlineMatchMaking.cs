/*
 * Runs the search for a foe and sorts what the line hears into events. Find sends a FoeSearch,
 * MatchFound is answered with RoomEntered and raises FoeFound, and MatchStarting ends the search
 * and raises GameStarting. Once ListenInGame has set currentGame, other news of that battle goes
 * on to HearOfFoe. Two fields steer this: isSearching decides whether a found match still counts
 * and whether there is a search to take back, and currentGame decides whose news is heard.
 */
namespace Lanternfall.Game.Backend;

using static OnlineDelegates;

/// <summary>
/// Searches, invitations and battles over the open line. A battle goes on without the line: only the other player's news are
/// missing then.
/// </summary>
internal sealed partial class OnlineMatchMaking : IMatchMakingService
{
    private readonly ServerLine line;
    /// <summary>
    /// True from Find until MatchStarting or StopLiveFinding, and so still true between MatchFound
    /// and MatchStarting.
    /// </summary>
    private bool isSearching;

    /// <summary>The battle that the player is in. News of another one come too late.</summary>
    private string currentGame = "";

    public OnlineMatchMaking(ServerLine line)
    {
        this.line = line;
        // Nothing unsubscribes, so the line holds this object from here on. A second instance on
        // the same line would hear and answer the same messages again.
        line.Heard += Hear;
    }

    public event FoeFoundHandler? FoeFound;
    public event GameStartingHandler? GameStarting;
    public event FoeScoreUpdatedHandler? FoeScoreUpdated;
    public event BattleFinishedHandler? BattleFinished;
    public event FoeQuitHandler? FoeQuit;
    public event ConnectionLostHandler? ConnectionLost;
    public event FoeEmojiHandler? FoeEmoji;
    public event MatchNotificationHandler? MatchNotification;
#pragma warning disable CS0067 // One invitation alone is never told: the whole list comes each time.
    public event MatchInvitationHandler? MatchInvitation;
    public event OtherMatchInvitationHandler? OtherMatchInvitation;
#pragma warning restore CS0067
    public event MatchInvitationDeclinedHandler? MatchInvitationDeclined;
    public event FoePausedHandler? FoePaused;
    public event FoeResumedHandler? FoeResumed;
    public event FoeReadyHandler? FoeReady;

    /// <summary>
    /// Outlives the search: MatchStarting and StopLiveFinding leave it set, a new Find replaces it
    /// and Reset clears it.
    /// </summary>
    public IMatchRequest? CurrentRequest { get; private set; }

    public void Find(IMatchRequest request)
    {
        CurrentRequest = request;
        isSearching = true;
        line.Say(DescribeSearch(request));
    }

    /// <summary>Should the battle have begun in this moment, the other player is told that nobody comes.</summary>
    public void StopLiveFinding()
    {
        // MatchStarting has already cleared the flag when a battle is under way, so this call, and
        // Reset with it, does not leave that battle.
        if (isSearching)
            line.Say(new MatchLeft());
        isSearching = false;
    }

    public void Reset()
    {
        StopLiveFinding();
        CurrentRequest = null;
    }

    private static FoeSearch DescribeSearch(IMatchRequest request)
    {
        var search = new FoeSearch
        {
            list = request.Child,
            week = request.Week,
            difficulty = request.Difficulty,
            clientVersion = ClientVersion.Text,
        };
        // Separate checks rather than a chain, so a request that fits several types fills the
        // fields of each. What no check fills keeps its default: a request that is only a
        // FreeMatchRequest with avatarId 3 sends 3, with songIndex and character at 0.
        if (request is MatchFindingRequest match)
            (search.avatarId, search.favoriteCharacter) = (match.avatarId, match.favoriteCharacter);
        if (request is CustomMatchFindingRequest custom)
            (search.songIndex, search.character) = (custom.songIndex, custom.character);
        if (request is FreeMatchRequest free)
            (search.avatarId, search.favoriteCharacter) = (free.avatarId, free.favoriteCharacter);
        return search;
    }

    private void Hear(LiveMessage message)
    {
        switch (message)
        {
            // A match that arrives after the search was stopped is neither entered nor reported.
            // The search stays on here, so that StopLiveFinding can still send MatchLeft before
            // the battle starts.
            case MatchFound found when isSearching:
                line.Say(new RoomEntered { gameId = found.gameId });
                FoeFound?.Invoke(found.gameId, found.foe);
                break;
            // Has to stand before the RoomNews case: MatchStarting is RoomNews as well, and with
            // the id of the current game it would end in HearOfFoe, which has no case for it. Its
            // own id is not compared.
            case MatchStarting:
                isSearching = false;
                GameStarting?.Invoke();
                break;
            case InvitationsChanged changed:
                MatchNotification?.Invoke(changed.invitations);
                break;
            case InvitationDeclined declined:
                MatchInvitationDeclined?.Invoke(declined.invitation);
                break;
            // With currentGame "a", a ScoreChanged for "b" is dropped. Finding a match does not
            // set currentGame; only ListenInGame does.
            case RoomNews news when news.gameId == currentGame:
                HearOfFoe(news);
                break;
        }
    }
}

/// <summary>Battles between friends.</summary>
internal sealed partial class OnlineMatchMaking
{
    public void ListenToInvitation(string playerId) => line.Say(new InvitationsWanted());

    public void InviteOtherPlayer(InvitationMatchRequest invitation) =>
        line.Say(new MatchInvited { invitation = invitation });

    public void CancelInvitation(string playerId, string foeId) =>
        RemoveInvitation(playerId, foeId);

    /// <summary>
    /// Goes through Tell, unlike the other invitation calls, because it belongs to a game: with an
    /// empty gameId nothing is sent. The other ids stay out of the message.
    /// </summary>
    public void AcceptInvitation(
        string gameId,
        string invitorId,
        string inviteeId,
        string characterId
    ) => Tell(new InvitationAccepted { gameId = gameId });

    /// <summary>
    /// Names both players, since either side may be the one who speaks: CancelInvitation comes here
    /// with the player as invitor.
    /// </summary>
    public void RemoveInvitation(string invitorId, string inviteeId) =>
        line.Say(new InvitationRemoved { invitorId = invitorId, inviteeId = inviteeId });
}
