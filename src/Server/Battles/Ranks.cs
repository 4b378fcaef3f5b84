/*
 * Ranks the players who have trophies, mixed with fixed rivals if wanted. Top and Of both sort
 * afresh for each request, so they number alike and nothing has to be updated after a battle.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Serving.Players;
using Lanternfall.Serving.Routes;

namespace Lanternfall.Serving.Battles;

/// <summary>All by their trophies.</summary>
/// <param name="hasRivals">With those who were there before.</param>
internal sealed class Ranks(bool hasRivals)
{
    private const int Most = 100;
    /// <summary>
    /// Trophies of the first rival; the next ones get 1704 and 1363, cut to whole numbers.
    /// </summary>
    private const int BestRival = 2130;

    public LeaderBoardResponse Top(KnownPlayers players) =>
        new() { topRank = [.. Sort(players).Take(Most)] };

    /// <summary>
    /// Looks through the whole ranking, not just the top 100, so a rank of 250 is possible. Without
    /// trophies there is none.
    /// </summary>
    public GetPlayerRankResponse Of(KnownPlayers players, KnownPlayer player) =>
        Sort(players).FirstOrDefault(one => one.playerId == player.playerId) is { } own
            ? new() { rank = own.rank }
            : new() { message = "Win a battle to get a rank" };

    private TopPlayer[] Sort(KnownPlayers players)
    {
        TopPlayer[] sorted =
        [
            .. players
                .All.Where(one => one.totalTrophy > 0)
                .Select(one => new TopPlayer
                {
                    playerId = one.playerId,
                    name = one.card.name,
                    trophy = one.totalTrophy,
                    avatarId = one.card.avatarIdText,
                    frameId = one.card.frameId,
                })
                .Concat(hasRivals ? Rivals.Names.Select(Describe) : [])
                .OrderByDescending(one => one.trophy),
        ];
        // Equal trophies still give different ranks: the sort is stable, so players come before
        // rivals with the same number.
        for (int i = 0; i < sorted.Length; i++)
            sorted[i].rank = i + 1;
        return sorted;
    }

    /// <summary>Each has about four fifths of the one before.</summary>
    private static TopPlayer Describe(string name, int place) =>
        new()
        {
            playerId = Rivals.Ids[place],
            name = name,
            trophy = (int)(BestRival * Math.Pow(0.8, place)),
            avatarId = Rivals.Avatars[place],
        };
}
