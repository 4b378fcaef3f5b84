using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Asks the server of the battles who has the most cups, and how far the player is from them.</summary>
internal sealed class CupBoard
{
    private GetPlayerRankResponse own = new();

    /// <summary>Both questions have to be answered: either failure counts for both.</summary>
    public void Load(Action<SongLeaderboardPlayer[]> onLoaded, Action onFailed)
    {
        if (ApplicationMonoServer.Instance?.Server is not { } server)
        {
            onFailed();
            return;
        }
        server.GetLeaderBoard(
            new(),
            answer =>
                server.GetPlayerRank(
                    new() { playerId = BattleGameConfiguration.Instance.Player.Id },
                    rank =>
                    {
                        own = rank;
                        var best = answer.topRank.OrderByDescending(player => player.trophy);
                        onLoaded([.. best.Select(player => new CupPlayer(player))]);
                    },
                    onFailed
                ),
            onFailed
        );
    }

    public void ShowOwnRank(RankedList list) =>
        list.ShowRank(new(own.rank, CupPlayer.Own), own.message);
}
