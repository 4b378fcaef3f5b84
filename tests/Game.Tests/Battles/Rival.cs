/*
 * Plays the other side of a battle and the server behind it, both moved by hand from a test. Rival
 * raises the match events when a test calls Meet, Score, Quit and the like, and writes calls that
 * come back from the game into Told and Scores. Referee hands out that Rival as its MatchMaking,
 * sorts songs into Won, Lost and Saved, and answers at once or through the Late queue. Nothing
 * runs by itself: an event is raised during the call that asks for it.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Tests.Battles;

using static OnlineDelegates;

/// <summary>Somebody on another device, who does what a test says. Keeps what the game tells him, a line each.</summary>
internal sealed class Rival : IMatchMakingService
{
    public event MatchNotificationHandler? MatchNotification;
#pragma warning disable CS0067 // These are for services that tell less at once.
    public event MatchInvitationHandler? MatchInvitation;
    public event OtherMatchInvitationHandler? OtherMatchInvitation;
    public event MatchInvitationDeclinedHandler? MatchInvitationDeclined;
#pragma warning restore CS0067
    public event FoeFoundHandler? FoeFound;
    public event GameStartingHandler? GameStarting;
    public event FoeScoreUpdatedHandler? FoeScoreUpdated;
    public event BattleFinishedHandler? BattleFinished;
    public event FoeQuitHandler? FoeQuit;
    public event ConnectionLostHandler? ConnectionLost;
    public event FoeEmojiHandler? FoeEmoji;
    public event FoePausedHandler? FoePaused;
    public event FoeResumedHandler? FoeResumed;
    public event FoeReadyHandler? FoeReady;

    /// <summary>
    /// Keeps the order of the calls, so a test can compare a whole sequence. ListenInGame("game",
    /// "rival") leaves "listen game rival".
    /// </summary>
    public List<string> Told { get; } = [];
    public List<UpdatingPlayerScoreRequest> Scores { get; } = [];
    /// <summary>
    /// Null until the game has sent its first score.
    /// </summary>
    public UpdatingPlayerScoreRequest? LastScore => Scores.LastOrDefault();
    public IMatchRequest? CurrentRequest => null;

    /// <summary>Somebody in the game still listens to him.</summary>
    public bool IsHeard =>
        (FoeScoreUpdated, BattleFinished, FoeQuit, FoeEmoji, FoePaused, FoeResumed, FoeReady)
        != (null, null, null, null, null, null, null);

    /// <summary>With a song of this week, and begins at once.</summary>
    public void Meet(int week)
    {
        // Raises FoeFound first, so that the game has its foe and week by the time GameStarting is
        // raised.
        Come(week);
        GameStarting?.Invoke();
    }

    /// <summary>And may never begin.</summary>
    public void Come(int week) =>
        FoeFound?.Invoke("game", new OnFoundFoeResponse { userId = "rival", week = week });

    /// <summary>
    /// The handlers take a list, so the one invitation is wrapped in one.
    /// </summary>
    public void Invite(MatchInvitationNotification invitation) =>
        MatchNotification?.Invoke([invitation]);

    public void BeReady() => FoeReady?.Invoke();

    public void Pause() => FoePaused?.Invoke();

    public void Resume() => FoeResumed?.Invoke();

    public void Quit() => FoeQuit?.Invoke();

    /// <summary>The server does not know the battle any more.</summary>
    public void Vanish() => ConnectionLost?.Invoke();

    public void Call(string emoji) => FoeEmoji?.Invoke(emoji);

    public void Finish() => BattleFinished?.Invoke();

    public void Score(UpdatingFoeScoreResponse score) => FoeScoreUpdated?.Invoke(score);

    /// <summary>
    /// Keeps the request and drops both ids, so scores of different games end up in the same list.
    /// </summary>
    public void UpdateScore(string gameId, string playerId, UpdatingPlayerScoreRequest score) =>
        Scores.Add(score);

    public void ListenInGame(string gameId, string foeId) => Told.Add($"listen {gameId} {foeId}");

    public void FinishGame(string gameId, string foeId, string playerId) =>
        Told.Add("finish " + gameId);

    public void QuitGame(string gameId, string playerId) => Told.Add("quit " + gameId);

    public void PauseGame(string gameId, string playerId) => Told.Add("pause " + gameId);

    public void ResumeGame(string gameId, string playerId) => Told.Add("resume " + gameId);

    /// <summary>
    /// Ends with the emoji and not with the game, unlike the lines around it.
    /// </summary>
    public void SendEmoji(string emojiName, string gameId, string playerId) =>
        Told.Add("emoji " + emojiName);

    public void SendReadyToStartGame(string gameId, string playerId) => Told.Add("ready " + gameId);

    /// <summary>
    /// From here on, searching and inviting do nothing and leave no line in Told. A foe turns up
    /// when the test calls Come or Meet.
    /// </summary>
    public void Find(IMatchRequest request) { }

    public void StopLiveFinding() { }

    public void ListenToInvitation(string playerId) { }

    public void CancelInvitation(string playerId, string foeId) { }

    public void AcceptInvitation(
        string gameId,
        string invitorId,
        string inviteeId,
        string characterId
    ) { }

    public void RemoveInvitation(string invitorId, string inviteeId) { }

    public void InviteOtherPlayer(InvitationMatchRequest invitation) { }

    public void Reset() { }
}

/// <summary>Keeps what the game tells about its battles. Answers with the trophies that a test gives it, or not at all.</summary>
internal sealed class Referee(Rival rival) : MockApplicationServer
{
    public List<SongTrophy> Won { get; } = [];
    public List<SongTrophy> Lost { get; } = [];
    public List<SongTrophy> Saved { get; } = [];

    /// <summary>None for a server that cannot be reached.</summary>
    public BattleResultResponse? Answer { get; set; } = new();

    /// <summary>What a slow server has yet to answer. None for one that answers at once.</summary>
    public Queue<Action>? Late { get; set; }

    public override IMatchMakingService MatchMaking => rival;

    public override void WinSong(
        SongTrophy song,
        Action<BattleResultResponse>? onSuccess,
        Action? onFailed
    ) => Take(Won, song, onSuccess, onFailed);

    public override void LoseSong(
        SongTrophy song,
        Action<BattleResultResponse>? onSuccess,
        Action? onFailed
    ) => Take(Lost, song, onSuccess, onFailed);

    /// <summary>
    /// Has no callbacks, so neither Answer nor Late matters here.
    /// </summary>
    public override void SaveSong(SongTrophy song) => Saved.Add(song);

    private void Take(
        List<SongTrophy> songs,
        SongTrophy song,
        Action<BattleResultResponse>? onSuccess,
        Action? onFailed
    )
    {
        // Noted before any answer, so the song counts even while its reply waits in Late or ends
        // in onFailed.
        songs.Add(song);
        if (Late != null)
            Late.Enqueue(Reply);
        else
            Reply();

        void Reply()
        {
            // Answer is read when the reply runs, not when the song came in. A test can queue a
            // reply, set Answer to null and then run it to get onFailed.
            if (Answer != null)
                onSuccess?.Invoke(Answer);
            else
                onFailed?.Invoke();
        }
    }
}
