/*
 * Turns what happens in the player's own battle into RoomNews for the server, and incoming news
 * back into events. The outgoing calls wrap the game id in a message and pass it through Tell,
 * which drops it when the id is empty. For the other direction ListenInGame has to be called
 * first: it sets currentGame, and Hear hands HearOfFoe only news whose id equals it.
 */
namespace Lanternfall.Game.Backend;

/// <summary>What the two players of a battle do to each other. A battle against the computer has no id and is nobody's business.</summary>
internal sealed partial class OnlineMatchMaking
{
    public void ListenInGame(string gameId, string foeId)
    {
        // Set before the message goes out, because Hear compares whatever comes back with it. An
        // empty id is stored too, though Tell then sends nothing.
        currentGame = gameId;
        Tell(new RoomEntered { gameId = gameId });
    }

    public void UpdateScore(string gameId, string playerId, UpdatingPlayerScoreRequest score) =>
        Tell(new ScoreChanged { gameId = gameId, score = score.ToFoe() });

    public void FinishGame(string gameId, string foeId, string playerId) =>
        Tell(new SongFinished { gameId = gameId });

    public void QuitGame(string gameId, string playerId) =>
        Tell(new PlayerQuit { gameId = gameId });

    public void PauseGame(string gameId, string playerId) =>
        Tell(new PlayerPaused { gameId = gameId });

    public void ResumeGame(string gameId, string playerId) =>
        Tell(new PlayerResumed { gameId = gameId });

    public void SendEmoji(string emojiName, string gameId, string playerId) =>
        Tell(new EmojiSent { gameId = gameId, name = emojiName });

    public void SendReadyToStartGame(string gameId, string playerId) =>
        Tell(new PlayerReady { gameId = gameId });

    private void Tell(RoomNews news)
    {
        // ServerLine.Say opens the line when it is closed, so stopping here also keeps a battle
        // without an id from opening it.
        if (news.gameId.Length > 0)
            line.Say(news);
    }

    /// <summary>
    /// Picks the event by the type of the news. Kinds without a case, such as a MatchFound that
    /// comes again for the current game, do nothing.
    /// </summary>
    private void HearOfFoe(RoomNews news)
    {
        switch (news)
        {
            case PlayerReady:
                FoeReady?.Invoke();
                break;
            case ScoreChanged changed:
                FoeScoreUpdated?.Invoke(changed.score);
                break;
            case EmojiSent emoji:
                FoeEmoji?.Invoke(emoji.name);
                break;
            case PlayerPaused:
                FoePaused?.Invoke();
                break;
            case PlayerResumed:
                FoeResumed?.Invoke();
                break;
            case SongFinished:
                BattleFinished?.Invoke();
                break;
            case PlayerQuit:
                FoeQuit?.Invoke();
                break;
            // Named with its namespace, since the plain name means the event ConnectionLost inside
            // this class.
            case Backend.ConnectionLost:
                ConnectionLost?.Invoke();
                break;
        }
    }
}
