/*
 * Declares the shapes of the callbacks with which the online services report to the game.
 * OnlineMatchMaking and OnlineFriendship use them as the types of their events and raise those
 * when the line brings a matching message. They return nothing, so a listener cannot answer
 * through them, and an exception in one listener keeps those after it from being called.
 */
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

/// <summary>Who wants to hear from the application server and its services is called in one of these ways.</summary>
public static class OnlineDelegates
{
    public delegate void AuthenticatedHandler(string playerId);

    public delegate void AuthenticationFailedHandler();

    public delegate void FoeFoundHandler(string gameId, OnFoundFoeResponse foe);

    public delegate void GameStartingHandler();

    public delegate void FoeScoreUpdatedHandler(UpdatingFoeScoreResponse score);

    public delegate void BattleFinishedHandler();

    public delegate void FoeQuitHandler();

    public delegate void ConnectionLostHandler();

    public delegate void FoeEmojiHandler(string emojiName);

    public delegate void MatchNotificationHandler(MatchInvitationNotification[] invitations);

    public delegate void MatchInvitationHandler(MatchInvitationNotification invitation);

    public delegate void OtherMatchInvitationHandler(MatchInvitationNotification invitation);

    public delegate void MatchInvitationDeclinedHandler(InvitationMatchRequest invitation);

    public delegate void FriendNotificationHandler(FriendInvitationNotification[] invitations);

    public delegate void FoePausedHandler();

    public delegate void FoeResumedHandler();

    public delegate void FriendConnectionChangedHandler(string friendId, bool isOnline);

    public delegate void FoeReadyHandler();

    /// <summary>
    /// The answer carries success and message beside remainCoin, so a listener has to read success
    /// before it treats the coins as spent.
    /// </summary>
    public delegate void CoinSpentHandler(SpendCoinResponse answer);

    /// <summary>
    /// An empty message in the answer means that coins were given; availableCoinAds may be below 0.
    /// </summary>
    public delegate void CoinAdsWatchedHandler(OnWatchedCoinAdsResponse answer);

    public delegate void PlayerChangedHandler(Player player);
}
