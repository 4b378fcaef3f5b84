/*
 * Gives each kind of game a call of its own, because some carry a tab, a number or an opponent's
 * type.
 */
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Settings;

/// <summary>Which kinds of games players begin.</summary>
public interface IMatchEvent
{
    void OnCloudMatch(string songId, CloudSongHeaderType tab);
    void OnTrainingMatch(int number);
    void OnFreePlayMatch(string songId);
    void OnLiveGame(string songId, string opponentType);
    void OnFakeFoeGame(string songId);
}
