/*
 * Sends the start of a game as a design event. The public methods build the part that names the
 * kind of game, and Send puts the common prefix before it.
 */
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Settings;

public sealed class MatchEvents : IMatchEvent
{
    public void OnCloudMatch(string songId, CloudSongHeaderType tab) =>
        Send($"Cloud:{tab}:{songId}");

    public void OnTrainingMatch(int number) => Send($"Training:{number}");

    public void OnFreePlayMatch(string songId) => Send($"FreePlay:{songId}");

    public void OnLiveGame(string songId, string opponentType) =>
        Send($"LiveGame:{opponentType}:{songId}");

    /// <summary>
    /// Takes the opponent's place in the id of OnLiveGame, giving "IMatchEvent:LiveGame:FakeFoe:s1"
    /// for song "s1".
    /// </summary>
    public void OnFakeFoeGame(string songId) => Send($"LiveGame:FakeFoe:{songId}");

    private static void Send(string game) =>
        AnalyticsService.Instance.SendDesignEvent("IMatchEvent:" + game);
}
